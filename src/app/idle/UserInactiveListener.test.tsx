/*
 * Renders the idle listener inside the app and drives it from outside: store dispatches log in and
 * move the video call along, while fake timers and app state changes play the passing of time. The
 * checks look at what the customer would see and at the token.
 */
import { act, screen } from '@testing-library/react-native';
import { config } from '#/core/config/config';
import { AuthLevel } from '#/core/state/AuthLevel';
import { setAuthAfterLogin } from '#/core/state/authSlice';
import { setScreenStatus, VideoCallScreenStatus } from '#/domain/service/videoCall/videoCallSlice';
import { comeToFront, goToBackground } from '#testing/appState';
import { passTime } from '#testing/passTime';
import { renderWithApp } from '#testing/renderWithApp';
import { UserInactiveListener } from './UserInactiveListener';

// Must be in place before the listener mounts, because the idle timer reads its clocks and arms
// its timeout at once.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const warning = () => screen.queryByText('Are you still there?');

test('waiting for a call and talking are not idleness, which starts when the call ends', async () => {
  const { store } = await renderWithApp(<UserInactiveListener />);
  await act(() => store.dispatch(setAuthAfterLogin({ accessToken: 'token', authLevel: AuthLevel.Acr1 })));

  for (const status of [VideoCallScreenStatus.Calling, VideoCallScreenStatus.Incall]) {
    await act(() => store.dispatch(setScreenStatus(status)));
    await passTime(2 * config.loggedOutIdleTime);
  }
  // Error is not an on-call status, so IdleGuard mounts here and the full idle time starts from
  // this moment.
  await act(() => store.dispatch(setScreenStatus(VideoCallScreenStatus.Error)));
  // Stops one second short of the alert; the two seconds passed further down then land one second
  // inside the count-down.
  await passTime(config.loggedOutIdleTime - config.sessionTimeoutAlertTime - 1000);
  expect(store.getState().auth.token).toBe('token');
  expect(warning()).toBeNull();

  await passTime(2000);
  expect(warning()).not.toBeNull();
});

test('after a call that ends in the background, nothing shows on return before the time away is counted', async () => {
  const { store } = await renderWithApp(<UserInactiveListener />);
  await act(() => store.dispatch(setAuthAfterLogin({ accessToken: 'token', authLevel: AuthLevel.Acr1 })));
  await act(() => store.dispatch(setScreenStatus(VideoCallScreenStatus.Incall)));
  await goToBackground();
  // IdleGuard mounts while the app is already in the background, so no change event tells it so.
  // It has to read the current state itself to raise the cover.
  await act(() => store.dispatch(setScreenStatus(null)));
  expect(screen.getByTestId('SplashScreen')).toBeTruthy();

  await comeToFront();
  expect(screen.queryByTestId('SplashScreen')).toBeNull();
});
