/*
 * Checks that the tracking hook reads the permission again when the app becomes active, using
 * spies in place of the device.
 */
import { act, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import * as permissions from '#/core/device/permissions';
import { PermissionStatus } from '#/platform/permissions/types';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useAdTrackingStatus } from './useAdTrackingStatus';

test('tracking that was switched off in the phone’s settings shows as off on the return', async () => {
  // Spied on before the hook renders, so that its subscriptions are recorded; remove is there for
  // the clean-up.
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });
  const check = jest.spyOn(permissions, 'checkPermission').mockResolvedValue(PermissionStatus.GRANTED);
  jest.spyOn(permissions, 'canRequestTracking').mockResolvedValue(false);
  jest.spyOn(permissions, 'openSettingsOf').mockResolvedValue();
  const { result } = await renderHookWithApp(useAdTrackingStatus);
  await waitFor(() => expect(result.current.isEnabled).toBe(true));
  // No popup can be shown, so this takes the settings branch, and its closing check still reads
  // GRANTED.
  await act(() => result.current.onPressAllowOrEditTracking());

  check.mockResolvedValue(PermissionStatus.BLOCKED);
  await act(async () => {
    // Replays leaving and returning to each recorded listener.
    for (const state of ['background', 'active'] as const) for (const [, report] of listen.mock.calls) report(state);
  });
  expect(result.current.isEnabled).toBe(false);
});
