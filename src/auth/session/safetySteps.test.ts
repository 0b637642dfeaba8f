import { AuthAppErrorCodes } from '#/core/errors/codes/AuthAppErrors';
import { createTestStore } from '#testing/createTestStore';
import { holdSessionsUntil, waitForSafetySteps } from './safetySteps';

test('a scan that never answers lets nobody in, and says so in place of an endless wait', async () => {
  jest.useFakeTimers();
  holdSessionsUntil(new Promise(() => {}));
  const login = expect(createTestStore().dispatch(waitForSafetySteps())).rejects.toMatchObject({
    errorCode: AuthAppErrorCodes.generic,
  });
  await jest.advanceTimersByTimeAsync(20_000);
  await login;
});
