/*
 * Tests the share step with a mocked mutation and a mocked Linking. One test follows repeated
 * failures to open the other bank, the other checks that a late reply opens nothing.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { IADS_TIMEOUT } from '../constants';
import { answersPendingShare } from '../pendingShare';
import { useShareStep } from './useShareStep';

const input = { bankId: 'harbour-bank', permissions: [], expirationDate: '2027-01-01T00:00:00Z' };
const reply = { data: { createConsumerAccountConsent: { consentId: 'c', redirectUri: 'https://h.example/?state=s' } } };

const start = () =>
  renderHook(({ isShown }: { isShown: boolean }) => useShareStep({ isShown, onError: jest.fn() }), {
    initialProps: { isShown: true },
  });

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('the third failure to open the other bank offers help, and the share is remembered all the same', async () => {
  jest.spyOn(apolloClient, 'mutate').mockResolvedValue(reply);
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No app'));
  const { result } = await start();

  // The count carries over between attempts: it stands at 0 and 1 for the first two failures and
  // at 2, the maximum, for the third.
  for (const status of ['RedirectionFailed', 'RedirectionFailed', 'RedirectionFailedMax']) {
    await act(() => result.current.share(input));
    expect(result.current.status).toBe(status);
  }
  // The state 's' comes from the reply's redirectUri, so this shows that it was stored although
  // the bank never opened.
  expect(await answersPendingShare('s')).toBe(true);
  expect(await answersPendingShare('forged')).toBe(false);
});

test.each(['TimeOut', 'None'])('a reply that comes after the wait has ended in %s opens nothing', async (status) => {
  jest.useFakeTimers();
  let answer = () => {};
  jest.spyOn(apolloClient, 'mutate').mockReturnValue(
    new Promise((resolve) => {
      // Keeps the reply back until the test calls answer, after the wait has ended.
      answer = () => resolve(reply);
    }),
  );
  const openURL = jest.spyOn(Linking, 'openURL').mockClear();
  const { result, rerender } = await start();

  // The share's promise is deliberately not awaited. It cannot settle before the reply, so
  // awaiting it here would hang the test.
  await act(async () => void result.current.share(input));
  // 30 × 1000 ms runs the countdown to its end. In the other case the screen is hidden, which
  // abandons the attempt.
  if (status === 'TimeOut') await act(() => jest.advanceTimersByTimeAsync(IADS_TIMEOUT * 1000));
  else await rerender({ isShown: false });
  await act(async () => answer());
  await act(() => jest.advanceTimersByTimeAsync(1000));

  expect(result.current.status).toBe(status);
  expect(openURL).not.toHaveBeenCalled();
});
