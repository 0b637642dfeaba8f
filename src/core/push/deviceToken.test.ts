/*
 * Checks that both token calls answer `undefined` when the push service hangs or rejects.
 */
import { pushMessaging } from '#/platform/push/pushMessaging';
import { deleteDeviceToken, getDeviceToken } from './deviceToken';

test.each([
  ['getToken', getDeviceToken],
  ['deleteToken', deleteDeviceToken],
] as const)('a push service that fails or never answers %s holds nobody up', async (call, ask) => {
  jest.useFakeTimers();
  const service = jest.spyOn(pushMessaging, call);
  // The first `ask` gets a promise that never settles, the second a rejection.
  service.mockReturnValueOnce(new Promise<never>(() => {})).mockRejectedValueOnce(new Error('SERVICE_NOT_AVAILABLE'));
  const answers = Promise.all([ask(), ask()]);
  await jest.advanceTimersByTimeAsync(10_000);
  // Were an answer still pending, the race would give 'waiting'.
  expect(await Promise.race([answers, 'waiting'])).toEqual([undefined, undefined]);
});
