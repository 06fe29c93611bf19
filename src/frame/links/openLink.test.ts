import { openLink } from './openLink';

const mockGo = jest.fn();
jest.mock('expo-web-browser', () => ({ openBrowserAsync: async (page: string) => mockGo('page over the app', page) }));
jest.mock('expo-router', () => ({
  router: {
    push: (path: string) => mockGo('new page', path),
    dismissTo: (path: string) => mockGo('tab', path),
  },
}));

test.each([
  ['https://www.orvanel.example/en/forum/topic/7', 'new page', '/topic/7'],
  ['/scenario/1', 'new page', '/scenario/1'],
  ['https://www.orvanel.example', 'tab', '/'],
  ['/plaza', 'tab', '/plaza'],
  ['/scenario?system=coc', 'tab', expect.stringMatching(/^\/scenario\?system=coc&opened=\d+$/)],
  ['https://elsewhere.example/plaza', 'page over the app', 'https://elsewhere.example/plaza'],
])('%s opens as a %s', (link, way, target) => {
  openLink(link);
  expect(mockGo.mock.lastCall).toEqual([way, target]);
});
