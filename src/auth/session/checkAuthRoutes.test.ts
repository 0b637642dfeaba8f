import { AuthLevel } from '#/core/state/AuthLevel';
import { setAuthAfterLogin, setCustomerId, setExtendedStatus } from '#/core/state/authSlice';
import { setMainAccountCreated } from '#/domain/accounts/depositsSlice';
import { setIdvRetry, setIsPreparingNewAccount, setSubmittedAt } from '#/domain/onboarding/onboardingSlice';
import { createTestStore } from '#testing/createTestStore';
import { checkAuthRoutes } from './checkAuthRoutes';

test('a new account shows no home screen before its data are there', () => {
  const store = createTestStore();
  const routeWhile = (isPreparing: boolean) => {
    store.dispatch(setIsPreparingNewAccount(isPreparing));
    store.dispatch(checkAuthRoutes());
    return store.getState().app.currentSwitchRoute;
  };
  store.dispatch(setCustomerId('new'));
  store.dispatch(
    setAuthAfterLogin({ accessToken: 'access', idToken: 'id', refreshToken: 'refresh', authLevel: AuthLevel.Acr1 }),
  );
  store.dispatch(setExtendedStatus('ACTIVE'));
  store.dispatch(setMainAccountCreated(true));
  expect([routeWhile(true), routeWhile(false)]).toEqual(['OnboardingWaitingScreen', 'LoggedInStack']);
});

test('a repeated identity check is looked at automatically, however old the application is', () => {
  const store = createTestStore();
  const [yesterday, now] = [new Date(Date.now() - 86_400_000).toISOString(), new Date().toISOString()];
  const check = { id: 'retry', identityVerificationId: 'check', rejectionReasons: [], createdAt: yesterday };
  const route = () => {
    store.dispatch(checkAuthRoutes());
    return store.getState().app.currentSwitchRoute;
  };
  store.dispatch(setCustomerId('iris'));
  store.dispatch(
    setAuthAfterLogin({ accessToken: 'access', idToken: 'id', refreshToken: 'refresh', authLevel: AuthLevel.Acr1 }),
  );
  store.dispatch(setExtendedStatus('SUBMITTED'));
  store.dispatch(setSubmittedAt(yesterday));
  expect(route()).toBe('OnboardingUnderReviewScreen');
  store.dispatch(setIdvRetry({ ...check, status: 'COMPLETED', updatedAt: now }));
  expect(route()).toBe('OnboardingWaitingScreen');
});
