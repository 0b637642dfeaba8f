import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import * as permissions from '#/core/device/permissions';
import { useNotificationPermission } from './useNotificationPermission';

test('a permission that was given in the phone’s settings counts on the return', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });
  const read = jest.spyOn(permissions, 'isPushNotificationEnabled').mockResolvedValue(false);
  const { result } = await renderHook(useNotificationPermission);
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.isNotificationPermissionEnabled).toBe(false);

  read.mockResolvedValue(true);
  await act(async () => {
    for (const state of ['background', 'active'] as const) listen.mock.lastCall?.[1](state);
  });
  expect(result.current.isNotificationPermissionEnabled).toBe(true);
});
