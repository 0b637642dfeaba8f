/*
 * Drives the global alert through the rejection tracker, which is mocked so that each test can
 * take the callback registered on mount and report failures by hand. The tests then read the
 * popup's texts and press its button, covering the queue's order, its clearing at logout and the
 * wording for a lost connection.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { noteReach } from '#/core/graphql/reach';
import { SwitchRoutes } from '#/core/navigation/routes';
import { resetStateAfterLogout } from '#/core/state/actionHelpers';
import { setCurrentSwitchRoute } from '#/core/state/appSlice';
import { whenUninterrupted } from '#/designKit/modal/dismissModals';
import { enablePromiseRejectionTracker } from '#/platform/rejections/enablePromiseRejectionTracker';
import { renderWithApp } from '#testing/renderWithApp';
import { GlobalErrorAlert } from './GlobalErrorAlert';

jest.mock('#/platform/rejections/enablePromiseRejectionTracker');

test('alerts wait for each other, those that say nothing new are left out, and questions wait for them all', async () => {
  await renderWithApp(<GlobalErrorAlert />);
  // The first call is this test's own mount; the later tests take the last call instead, as
  // earlier mounts may still be on record.
  const report = jest.mocked(enablePromiseRejectionTracker).mock.calls[0]?.[0];
  const fail = (code: string) => act(async () => report?.(new AppError(code)));

  await fail(FrontendErrorCodes.RequestNetworkError);
  await screen.findByText('We couldn’t reach Kiv');
  // Of these four only the first BoundToAnotherDevice is queued. The network error and the unknown
  // code are echoes while an alert is showing, and the last is equal to one already waiting. So
  // two alerts are left, and two presses of OK empty the queue.
  for (const code of [
    FrontendErrorCodes.RequestNetworkError,
    OAuthErrorCodes.BoundToAnotherDevice,
    'ERR_NOBODY_KNOWS',
    OAuthErrorCodes.BoundToAnotherDevice,
  ]) {
    await fail(code);
  }
  const question = jest.fn();
  whenUninterrupted(question);

  await fireEvent.press(screen.getByText('OK'));
  await screen.findByText('Your account moved to another phone');
  expect(question).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('OK'));
  await waitFor(() => expect(question).toHaveBeenCalledTimes(1));
  expect(screen.queryByText('OK')).toBeNull();
}, 60_000);

test('a logout takes the alerts of the customer’s pages with it, and those that come late', async () => {
  const { store } = await renderWithApp(<GlobalErrorAlert />);
  const report = jest.mocked(enablePromiseRejectionTracker).mock.lastCall?.[0];
  // The order's name makes the alerts differ, so that they aren't dropped as duplicates.
  const refused = (order: string) => new AppError(FrontendErrorCodes.RefusedAfterLeaving, { textParams: { order } });
  await act(async () => store.dispatch(setCurrentSwitchRoute(SwitchRoutes.LoggedInStack)));
  for (const order of ['Transfer of 100 HKD', 'Transfer of 200 HKD']) await act(async () => report?.(refused(order)));
  await screen.findByText(/Transfer of 100 HKD/);

  // The third failure notes its login at once, but its alert is ready only after the logout, when
  // that login is over.
  await act(async () => {
    report?.(refused('Transfer of 300 HKD'));
    store.dispatch(resetStateAfterLogout());
    store.dispatch(setCurrentSwitchRoute(SwitchRoutes.LoginStack));
  });
  await waitFor(() => expect(screen.queryByText(/Transfer of/)).toBeNull());

  await act(async () => report?.(new AppError(OAuthErrorCodes.BoundToAnotherDevice)));
  await screen.findByText('Your account moved to another phone');
  expect(screen.queryByText(/Transfer of/)).toBeNull();
}, 60_000);

test('what fails without a reason while nobody answers, such as an upload, has lost its connection', async () => {
  await renderWithApp(<GlobalErrorAlert />);
  const report = jest.mocked(enablePromiseRejectionTracker).mock.lastCall?.[0];
  // Must come before the report, since the reach is read as soon as a failure comes in.
  noteReach(false);
  await act(async () => report?.(new Error('XHR request failed with status: 0')));
  await screen.findByText('We couldn’t reach Kiv');
});
