import { AppState } from 'react-native';
import { passTime } from '#testing/passTime';
import { copySecret as copyOnIos } from './copySecret';
import { copySecret } from './copySecret.ts';

const mockPhone = { clipboard: '', isInFront: true, expiresAt: 0 };
const mockRead = jest.fn(async () => (mockPhone.isInFront ? mockPhone.clipboard : ''));

jest.mock('expo-clipboard', () => ({
  getStringAsync: () => mockRead(),
  setStringAsync: async (text: string, { ios }: { ios?: { expiresAt: Date } } = {}) =>
    Boolean(Object.assign(mockPhone, { clipboard: text, expiresAt: ios?.expiresAt.getTime() })),
}));

beforeEach(() => jest.useFakeTimers());

test.each([
  ['is gone after a minute', { isInFront: true, copiedMeanwhile: '' }, ['4000', '', '']],
  ['is gone at the return of an app that was away', { isInFront: false, copiedMeanwhile: '' }, ['4000', '4000', '']],
  ['leaves alone what was copied since', { isInFront: false, copiedMeanwhile: 'Wing' }, ['Wing', 'Wing', 'Wing']],
])('a copied secret %s', async (_, { isInFront, copiedMeanwhile }, expected) => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });
  Object.assign(mockPhone, { isInFront });
  await copySecret('4000');
  if (copiedMeanwhile) mockPhone.clipboard = copiedMeanwhile;

  await passTime(59_000);
  const seen = [mockPhone.clipboard];
  await passTime(1000);
  seen.push(mockPhone.clipboard);
  mockPhone.isInFront = true;
  for (const [event, listener] of listen.mock.calls) if (event === 'change') listener('active');
  await passTime(0);
  expect([...seen, mockPhone.clipboard]).toEqual(expected);
});

test('an iPhone itself forgets a copied secret after a minute, and the clipboard is never read', async () => {
  mockRead.mockClear();
  await copyOnIos('4000');
  expect(mockPhone).toMatchObject({ clipboard: '4000', expiresAt: Date.now() + 60_000 });
  await passTime(120_000);
  expect(mockRead).not.toHaveBeenCalled();
});
