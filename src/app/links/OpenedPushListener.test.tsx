/*
 * Follows one pressed push through three logouts and checks whether the listener puts it back into
 * the emptied slice.
 */
import { act } from '@testing-library/react-native';
import { resetStateAfterLogout } from '#/core/state/actionHelpers';
import { setCustomerId } from '#/core/state/authSlice';
import { registerNotificationHandler } from '#/screens/notifications/push/waitingNotification';
import { renderWithApp } from '#testing/renderWithApp';
import { OpenedPushListener } from './OpenedPushListener';

test('a pressed push outlasts a login that fails half-way, but not the binding', async () => {
  const { store } = await renderWithApp(<OpenedPushListener />);
  const record = { messageCode: 'CREDIT_STATEMENT_READY', notificationId: '1' };
  async function logOut(customerId: string | null) {
    await act(() => {
      store.dispatch(resetStateAfterLogout());
      store.dispatch(setCustomerId(customerId));
    });
    // Read after act, once the listener's effect has had its chance to register the record again.
    return store.getState().notifications.notificationAfterAuth;
  }

  await act(() => {
    store.dispatch(setCustomerId('ada'));
    store.dispatch(registerNotificationHandler(record));
  });
  // With ada still bound the record returns. The logout without a customer makes the listener
  // forget it, so ben finds nothing, although he is bound.
  expect([await logOut('ada'), await logOut(null), await logOut('ben')]).toEqual([record, null, null]);
});
