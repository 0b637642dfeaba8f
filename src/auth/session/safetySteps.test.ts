import { AuthAppErrorCodes } from '#/core/errors/codes/AuthAppErrors';
import { createTestStore } from '#testing/createTestStore';
import { holdSessionsUntil, repeatBeforeSession, waitForSafetySteps } from './safetySteps';

test('a scan that never answers lets nobody in, and the next try runs it again', async () => {
  jest.useFakeTimers();
  const scan = jest.fn().mockReturnValueOnce(new Promise(() => {}));
  holdSessionsUntil(new Promise(() => {}), () => scan());
  for (const scans of [0, 1]) {
    const login = expect(createTestStore().dispatch(waitForSafetySteps())).rejects.toMatchObject({
      errorCode: AuthAppErrorCodes.generic,
    });
    await jest.advanceTimersByTimeAsync(20_000);
    await login;
    expect(scan).toHaveBeenCalledTimes(scans);
  }

  scan.mockImplementation(async () => repeatBeforeSession(undefined));
  await createTestStore().dispatch(waitForSafetySteps());
  expect(scan).toHaveBeenCalledTimes(2);
});
