import { render } from '@testing-library/react-native';
import { TRPCClientError } from '@trpc/client';
import i18n from '@/i18n/i18n';
import { shownText } from '../../../test/shownText';
import { Loaded } from './Loaded';

jest.mock('expo-router', () => ({ useRouter: () => ({}) }));
const mockScene = jest.fn();
jest.mock('@/mascot/MascotScene', () => ({ MascotScene: ({ name }: { name: string }) => mockScene(name) }));

const data = { code: 'NOT_FOUND', httpStatus: 404 };
const gone = new TRPCClientError('It does not exist.', { result: { error: { message: '', code: -32004, data } } });

test.each([
  [{ data: null, error: null }, 'This tag does not exist', 'This tag does not exist'],
  [{ data: undefined, error: gone }, undefined, 'It does not exist.'],
  [{ data: undefined, error: gone }, '', 'No results found | Try searching with different keywords'],
])('what is not there says so (%#)', async (query, missing, said) => {
  await i18n.changeLanguage('en');
  await render(
    <Loaded query={query} skeleton={<></>} missing={missing}>
      {() => null}
    </Loaded>,
  );
  expect(mockScene).toHaveBeenLastCalledWith('lost');
  expect(shownText()).toBe(`${said} | [Back]`);
});
