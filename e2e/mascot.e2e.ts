import assert from 'node:assert/strict';
import { flow } from './app';

/** React reports each render to this hook, which is there for its developer tools. */
const COUNT_RENDERS = `
  const nothing = () => undefined;
  window.renders = 0;
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true, renderers: new Map(), inject: () => 1, checkDCE: nothing,
    onCommitFiberRoot: () => { renders++ }, onPostCommitFiberRoot: nothing, onCommitFiberUnmount: nothing,
  };`;

flow(
  'a scene moves without being rendered again, and stands still when the system asks for it',
  async (app) => {
    await app.page.addInitScript({ content: COUNT_RENDERS });
    await app.open('/no/such/page');
    const moving = app.page.locator('svg[viewBox="0 0 400 220"] g[transform^="matrix"]').filter({ visible: true });
    const pose = () => moving.first().getAttribute('transform');
    const renders = () => app.page.evaluate<number>('renders');

    await moving.first().waitFor();
    await app.page.waitForLoadState('networkidle');
    const before = await renders();
    const poses = new Set<string | null>();
    for (let look = 0; look < 20; look++) {
      poses.add(await pose());
      await app.page.waitForTimeout(100);
    }
    assert.ok(before > 0 && poses.size > 3, `renders ${before}, poses ${[...poses]}`);
    assert.equal(await renders(), before);

    await app.page.emulateMedia({ reducedMotion: 'reduce' });
    await moving.first().waitFor({ state: 'detached' });
  },
  { reducedMotion: 'no-preference' },
);
