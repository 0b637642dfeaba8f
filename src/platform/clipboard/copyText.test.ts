import { AppState } from 'react-native';
import { passTime } from '#testing/passTime';
import { forgetCopied } from './copyText';

const mockPhone = { clipboard: '', isInFront: true };

jest.mock('expo-clipboard', () => ({
  getStringAsync: async () => (mockPhone.isInFront ? mockPhone.clipboard : ''),
  setStringAsync: async (text: string) => Boolean(Object.assign(mockPhone, { clipboard: text })),
}));

test.each([
  ['is gone after a minute', { isInFront: true, copiedMeanwhile: '' }, ['4000', '', '']],
  ['is gone at the return of an app that was away', { isInFront: false, copiedMeanwhile: '' }, ['4000', '4000', '']],
  ['leaves alone what was copied since', { isInFront: false, copiedMeanwhile: 'Wing' }, ['Wing', 'Wing', 'Wing']],
])('a copied secret %s', async (_, { isInFront, copiedMeanwhile }, expected) => {
  jest.useFakeTimers();
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });
  Object.assign(mockPhone, { clipboard: '4000', isInFront });
  forgetCopied('4000');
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
