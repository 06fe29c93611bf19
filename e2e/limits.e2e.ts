import assert from 'node:assert/strict';
import { createSample } from '../service/data/sample';
import { zh } from '../src/i18n/zh/zh';
import { flow, type App } from './app';

const { account, people, forum, scenario, social, translation } = zh;
const sample = (kind: string, number: number) => createSample(kind, '').id(number);
const PLAY = `/play/${sample('play', 0x96)}`;
const LONG = '长'.repeat(12_000);

interface Form {
  name: string;
  person?: 'admin';
  /** Up to the fields. */
  open: (app: App) => Promise<void>;
  save: string;
  done: string | RegExp;
}

const forms: Form[] = [
  {
    name: 'a play outside the catalogue',
    open: async (app) => {
      await app.open('/play/new');
      await app.write(people.play.search_scenario, '雾');
      await app.press(people.play.use_scenario_name.replace('{{name}}', '雾'));
    },
    save: people.play.save,
    done: people.play.log_saved,
  },
  {
    name: 'a session',
    open: async (app) => {
      await app.open(PLAY);
      await app.press(people.play.add_session);
    },
    save: people.play.save,
    done: people.play.session_added,
  },
  {
    name: 'a seat',
    open: async (app) => {
      await app.open(PLAY);
      await app.press(people.play.edit_seat);
    },
    save: people.play.common_save,
    done: /^长+$/,
  },
  {
    name: 'a topic',
    open: (app) => app.open('/topic/create'),
    save: forum.submit_now,
    done: forum.topic_created,
  },
  {
    name: 'feedback',
    open: (app) => app.open('/feedback/create'),
    save: translation.feedback.submit,
    done: translation.feedback.submitted,
  },
  {
    name: 'a profile',
    open: (app) => app.open('/user/edit-profile'),
    save: account.save,
    done: account.settings_profile_saved,
  },
  {
    name: 'a scenario',
    person: 'admin',
    open: async (app) => {
      await app.open(`/scenario/${sample('mod', 1)}/edit`);
      const { form, handout } = scenario.edit;
      await app.press(form.authors_add_name);
      await app.press(form.authors_role_custom);
      await app.press(handout.add_handout_row);
      await app.press(`${form.wizard_add_language} 한국어`);
    },
    save: scenario.edit.form.save,
    done: scenario.edit.scenario_save_success,
  },
];

/** Fields that search, and those for addresses. */
const SKIPPED = /搜索|链接/;

async function fillAll(app: App) {
  const fields = app.page
    .locator('input:not([type=date]):not([type=checkbox]):not([inputmode=url]), textarea')
    .filter({ visible: true });
  await fields.first().waitFor();
  for (const field of await fields.all()) {
    const name = `${await field.getAttribute('placeholder')} ${await field.getAttribute('aria-label')}`;
    if (SKIPPED.test(name) || !(await field.isEnabled())) continue;
    // As people type: what a script sets no limit holds.
    await field.focus();
    await app.page.keyboard.insertText(LONG);
  }
}

for (const { name, person = 'reader', open, save, done } of forms) {
  flow(
    `${name} takes the longest texts that its fields take`,
    async (app) => {
      await app.signIn(person);
      await open(app);
      await fillAll(app);
      await app.press(save);
      await app.see(done);
    },
    { locale: 'zh-CN' },
  );
}

flow(
  'what is too long all the same is refused in the reader’s language',
  async (app) => {
    await app.signIn('reader');
    await app.open('/status/compose');
    await app.write(social.status.composePlaceholder, '长');
    const message = 'Too big: expected string to have <=50000 characters';
    await app.rule({ procedure: 'v2.status.publish', error: { code: 'BAD_REQUEST', message } });
    await app.press(social.status.publish);
    await app.see('有一处文字过长，最多 50000 个字符');
    assert.equal(await app.field(social.status.composePlaceholder).inputValue(), '长');
  },
  { locale: 'zh-CN' },
);
