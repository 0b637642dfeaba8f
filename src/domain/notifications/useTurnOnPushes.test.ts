import { act } from '@testing-library/react-native';
import { Alert, AppState } from 'react-native';
import * as pushPreferences from '#/domain/customer/pushPreferences';
import { permissions } from '#/platform/permissions/permissions';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useTurnOnPushes } from './useTurnOnPushes';

test('the bank hears of pushes that were allowed only in the phone’s settings', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });
  const check = jest.spyOn(permissions, 'check').mockResolvedValue('BLOCKED');
  jest.spyOn(permissions, 'openSettings').mockResolvedValue();
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => buttons?.at(-1)?.onPress?.());
  const tellBank = jest
    .spyOn(pushPreferences, 'updateCustomerPushNotificationsPreference')
    .mockReturnValue(async () => {});
  const { result } = await renderHookWithApp(useTurnOnPushes);
  const comeBack = () =>
    act(async () => {
      for (const state of ['background', 'active'] as const) for (const [, hear] of listen.mock.calls) hear(state);
    });

  await act(() => result.current.turnOn());
  expect(tellBank).not.toHaveBeenCalled();

  check.mockResolvedValue('GRANTED');
  await comeBack();
  expect(tellBank.mock.calls).toEqual([['ENABLE_PUSH']]);
  await comeBack();
  expect(tellBank).toHaveBeenCalledTimes(1);
});
