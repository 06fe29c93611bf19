import assert from 'node:assert/strict';
import { mkdir } from 'node:fs/promises';
import { expect, type Locator, type Page, type PlaywrightTestOptions } from '@playwright/test';
import type { ApiCall } from '../service/state';
import { withStage } from './withStage';

type Person = 'reader' | 'newcomer' | 'editor' | 'moderator' | 'admin' | 'deleted' | `player${number}`;

interface Rule {
  procedure: string;
  times?: number;
  delayMs?: number;
  error?: { code: string; message: string };
}

const test = withStage().extend<{ app: App }>({
  app: async ({ stage, page }, play) => {
    const app = new App(page, stage.origin);
    await page.addInitScript(hideWarnings);
    // Nobody taps a page before they have seen it. The runner would scroll about for a place that takes the tap. Of two
    // waits side by side, one may never end while a page opens: wait for one thing after the other.
    await page.addLocatorHandler(page.getByTestId('second-tap-shield').first(), async () => {});
    await app.control('reset', {});
    await play(app);
  },
});

/** What a person does with the app on a phone, from a fresh start of the service. */
export function flow(title: string, run: (app: App) => Promise<void>, options: Partial<PlaywrightTestOptions> = {}) {
  test.describe(() => {
    test.use(options);
    test(title, async ({ app }) => {
      await run(app);
      assert.deepEqual(app.errors, [], 'the page reported errors');
    });
  });
}

export class App {
  readonly errors: string[] = [];

  constructor(
    readonly page: Page,
    readonly origin: string,
  ) {
    page.on('pageerror', (error) => this.errors.push(error.stack ?? error.message));
  }

  async open(path: string) {
    await this.page.goto(path);
  }

  /** Signs in past the screens; the flows of the sign-in screens do it by hand. */
  async signIn(person: Person) {
    const answer = await this.page.request.post(`${this.origin}/api/auth/sign-in/email`, {
      headers: { origin: this.origin },
      data: { email: `${person}@example.com`, password: 'orvanel-demo' },
    });
    assert.ok(answer.ok(), await answer.text());
  }

  /** Covered screens and other tabs stay in the page: a person sees what is visible and can be reached. */
  private shown(candidates: Locator): Locator {
    return candidates.filter({ visible: true }).and(this.page.locator(':not([inert] *)'));
  }

  /** Not what stands in a field: that isn't on the page yet. */
  text(text: string | RegExp): Locator {
    return this.shown(this.page.getByText(text).and(this.page.locator(':not(textarea)'))).last();
  }

  button(name: string | RegExp): Locator {
    return this.shown(this.page.getByRole('button', { name })).last();
  }

  field(name: string | RegExp): Locator {
    return this.shown(this.page.getByRole('textbox', { name })).last();
  }

  async see(text: string | RegExp) {
    await this.text(text).waitFor();
  }

  async seeNot(text: string | RegExp) {
    await this.shown(this.page.getByText(text)).first().waitFor({ state: 'hidden' });
  }

  /** Until a draft holds these words on the device, where it is written once the typing pauses. */
  async kept(words: string) {
    const written = [words, JSON.stringify(words).slice(1, -1)];
    await expect(async () => {
      const drafts = await this.drafts();
      assert.ok(drafts.some((draft) => written.some((one) => draft.includes(one))), `no draft of “${words}”`);
    }).toPass();
  }

  /** What lies on the device, as it is written there. */
  drafts(): Promise<string[]> {
    return this.page.evaluate(readDrafts);
  }

  async press(name: string | RegExp) {
    await this.button(name).click();
  }

  async write(name: string | RegExp, text: string) {
    await this.field(name).fill(text);
  }

  /** Pulls the page down for news. */
  async pull() {
    const { mouse } = this.page;
    await mouse.move(195, 120);
    await mouse.down();
    await mouse.move(195, 300, { steps: 5 });
    await mouse.move(195, 420, { steps: 5 });
    await mouse.up();
  }

  async at(path: string | RegExp) {
    await this.page.waitForURL((url) =>
      typeof path === 'string' ? url.pathname + url.search === path : path.test(url.pathname + url.search),
    );
  }

  /** For looking at: `e2e/screens/<name>.png`. */
  async picture(name: string) {
    await mkdir('e2e/screens', { recursive: true });
    await this.page.screenshot({ path: `e2e/screens/${name.replace(/[^\w-]+/g, '-').slice(0, 80)}.png` });
  }

  /** The calls of the API since the start of the flow, of one procedure if named. */
  async requests(procedure?: string): Promise<ApiCall[]> {
    const calls: ApiCall[] = await this.control('requests');
    return procedure ? calls.filter((call) => call.procedure === procedure) : calls;
  }

  async rule(rule: Rule) {
    await this.control('rules', rule);
  }

  async mail(): Promise<{ to: string; subject: string; url: string }[]> {
    return this.control('mail');
  }

  async expireMail() {
    await this.control('expire', {});
  }

  async control(path: string, body?: object) {
    const answer = await fetch(`${this.origin}/control/${path}`, {
      method: body ? 'POST' : 'GET',
      headers: { 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
    });
    assert.ok(answer.ok, `${path}: ${answer.status}`);
    return answer.json();
  }
}

/** Runs in the page. Expo's server lays what React minds over the lower edge, where it would take the taps. */
function hideWarnings() {
  const style = new CSSStyleSheet();
  style.replaceSync('#error-toast { display: none }');
  document.adoptedStyleSheets.push(style);
}

/** Runs in the page. A database that isn't there yet is left for the app to create. */
async function readDrafts(): Promise<string[]> {
  const answer = <Result>(request: IDBRequest<Result>) =>
    new Promise<Result>((resolve, reject) => {
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
    });
  const name = 'orvanel_documents';
  if (!(await indexedDB.databases()).some((database) => database.name === name)) return [];
  const database = await answer(indexedDB.open(name));
  const drafts = await answer(database.transaction('files').objectStore('files').getAll());
  database.close();
  return drafts;
}
