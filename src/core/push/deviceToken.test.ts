import { pushMessaging } from '#/platform/push/pushMessaging';
import { deleteDeviceToken, getDeviceToken } from './deviceToken';

test.each([
  ['getToken', getDeviceToken],
  ['deleteToken', deleteDeviceToken],
] as const)('a push service that never answers %s is not waited for', async (call, ask) => {
  jest.useFakeTimers();
  jest.spyOn(pushMessaging, call).mockReturnValue(new Promise<never>(() => {}));
  const answer = ask();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await Promise.race([answer, 'waiting'])).toBeUndefined();
});
