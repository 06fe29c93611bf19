import assert from 'node:assert/strict';
import { createSample } from '../service/data/sample';
import { flow } from './app';
import { memberApi } from './memberApi';

const LOCALES = ['en-US', 'zh-CN', 'zh-TW', 'ja-JP', 'ko-KR'];
const LONG_SCREENS = [
  '/user/settings',
  '/rate/create?modId=df9e72830000000000000004',
  '/play/new?modId=df9e72830000000000000004',
];

for (const locale of LOCALES) {
  flow(
    `every text has room in ${locale}`,
    async (app) => {
      await app.signIn('reader');
      for (const path of LONG_SCREENS) {
        await app.open(path);
        await app.page.locator('[dir="auto"]').filter({ visible: true }).nth(12).waitFor();
        await app.page.waitForLoadState('networkidle');
        await app.picture(`${locale} ${path.split('?')[0]}`);
        assert.deepEqual(await app.page.evaluate(cutOffTexts), [], path);
      }
    },
    { locale, viewport: { width: 360, height: 2400 } },
  );
}

flow(
  'the smallest phones show how many scenarios were found and what sorts them, and break no word of a tag’s tabs',
  async (app) => {
    await app.open('/scenario?system=coc');
    await app.see('165 件の結果');
    const cut = await app.page.evaluate(cutOffTexts);
    assert.deepEqual(cut.filter((text) => text === '165 件の結果' || text === '最終評価時間'), []);
    await app.open('/tag/恐怖');
    const { height = 0 } = (await app.text('タイムライン').boundingBox()) ?? {};
    assert.ok(height > 0 && height < 30, `${height}`);
  },
  { locale: 'ja-JP', viewport: { width: 320, height: 700 } },
);

flow(
  'small phones show the whole time that somebody has played, and which help is wanted',
  async (app) => {
    const cut = () => app.page.evaluate(cutOffTexts);
    await app.signIn('reader');
    await app.open('/community/help/noReview');
    const title = '하고 싶은 사람은 있지만 리뷰가 없는 시나리오';
    await app.see(title);
    assert.ok(!(await cut()).includes(title));
    const { play } = await memberApi(app.origin, 'reader');
    const evening = { status: 'finished', role: 'kp', playedAt: new Date().toISOString() } as const;
    await play.create.mutate({ ...evening, scenarioName: 'The attic', durationMinutes: 30 });
    await app.open(`/user/${createSample('user', '').id(1)}?tab=play`);
    const time = await app.text(/^\d+시간 \d+분$/).innerText();
    assert.ok(!(await cut()).includes(time));
  },
  { locale: 'ko-KR', viewport: { width: 360, height: 740 } },
);

flow('small cards show how many reviews there are, however many', async (app) => {
  await app.page.route('**/trpc/**', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replace(/"rateCount":\d+/g, '"rateCount":12345') });
  });
  await app.open('/');
  const count = app.page.getByText('(12345)').first();
  assert.ok(await count.evaluate(({ scrollWidth, clientWidth }) => scrollWidth <= clientWidth));
});

flow('a name in Hebrew letters leaves the lines that it stands in as they were', async (app) => {
  const { status, user } = await memberApi(app.origin, 'reader');
  const { _id } = await user.profile.query();
  await user.updateProfile.mutate({ nickName: 'נועה' });
  const { id } = await status.publish.mutate({ content: 'Here I am' });
  await status.boost.mutate({ statusId: id });
  for (const [path, line, words] of [
    [`/user/${_id}?tab=collection`, /נועה.* · \d+ items/, ['נועה', '\\d', 'items']],
    [`/user/${_id}?tab=status`, /נועה.* boosted/, ['נועה', 'boosted']],
    [`/scenario/${createSample('mod', '').id(9)}`, /by .*נועה.* \d+\sweeks/, ['by', 'נועה', '\\d', 'weeks']],
  ] as const) {
    await app.open(path);
    const places = await app.text(line).evaluate(
      ({ firstChild: text }, sought) =>
        sought.map((word) => {
          const range = document.createRange();
          range.setStart(text!, text!.textContent!.search(word));
          range.setEnd(text!, range.startOffset + 1);
          return range.getBoundingClientRect().left;
        }),
      words,
    );
    assert.deepEqual(
      places,
      places.toSorted((a, b) => a - b),
      path,
    );
  }
});

/** Texts that end in an ellipsis, stick out of the screen, or are a key that no catalogue has. */
function cutOffTexts() {
  return [...document.querySelectorAll<HTMLElement>('[dir="auto"]')]
    .filter((element) => element.textContent && element.checkVisibility({ visibilityProperty: true }))
    .filter((element) => {
      const { left, right } = element.getBoundingClientRect();
      const isCut = element.scrollWidth > element.clientWidth + 1 || element.scrollHeight > element.clientHeight + 4;
      return isCut || left < 0 || right > innerWidth || /^[a-z]+[.:_][\w.]+$/i.test(element.textContent!);
    })
    .map((element) => element.textContent);
}
