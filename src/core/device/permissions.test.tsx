/*
 * Runs the permission helpers and the hook's dialogue against a phone with scripted answers. Spies
 * on the shared `permissions` object supply the status before and after asking, and the alerts are
 * answered by pressing a button in code. The tables then compare the outcome with how often the
 * system was asked or the settings opened. A last table checks which addresses are passed on to
 * the system.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert, Linking, Text } from 'react-native';
import { permissions } from '#/platform/permissions/permissions';
import { AllowedPermission, type PermissionStatus } from '#/platform/permissions/types';
import { renderWithApp } from '#testing/renderWithApp';
import { enablePushNotification } from './enablePushNotification';
import { enableWriteToStorage } from './enableWriteToStorage';
import { checkCameraPermission } from './mediaPermissions';
import { openUrlIfPossible } from './urls';
import { usePermission } from './usePermission';

// Fixed to Android, because on other systems `enableWriteToStorage` returns true without looking
// at the permission. Jest hoists this call above the imports.
jest.mock('#/platform/device/operatingSystem', () => ({ IS_ANDROID: true, IS_IOS: false }));

/** A phone whose customer agrees to every alert. */
function phoneWith(status: PermissionStatus, afterAsking: PermissionStatus) {
  // The check keeps giving the first status even after a request, so a helper has to use what the
  // request returns.
  jest.spyOn(permissions, 'check').mockResolvedValue(status);
  // Presses the last button at once, so the agreeing button has to be the last one in each alert.
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => buttons?.at(-1)?.onPress?.());
  return {
    request: jest.spyOn(permissions, 'request').mockResolvedValue(afterAsking),
    openSettings: jest.spyOn(permissions, 'openSettings').mockResolvedValue(),
  };
}

/**
 * The smallest screen for the hook. It has to render `requestModal`, or the question would not
 * appear and neither callback would follow.
 */
function Scanner({ report }: { report: (outcome: string) => void }) {
  const { requestIfNeeded, requestModal } = usePermission(AllowedPermission.Camera);
  return (
    <>
      <Text
        onPress={() =>
          requestIfNeeded(
            () => report('granted'),
            () => report('refused'),
          )
        }
      >
        Scan
      </Text>
      {requestModal}
    </>
  );
}

// Puts the real methods back, so that the next case starts with its own answers.
afterEach(() => jest.restoreAllMocks());

// In the first and the last row the second status must have no effect: what is granted or
// unavailable is not asked for, or the result would turn round.
test.each([
  ['GRANTED', 'BLOCKED', true, false],
  ['DENIED', 'GRANTED', true, false],
  ['DENIED', 'DENIED', false, false],
  ['DENIED', 'BLOCKED', false, true],
  ['UNAVAILABLE', 'GRANTED', false, false],
] as const)(
  '%s, then %s: allowed %s, the camera and pushes offer the settings %s',
  async (status, answer, isEnabled, hasOpenedSettings) => {
    const { openSettings } = phoneWith(status, answer);

    expect(await enableWriteToStorage()).toBe(isEnabled);
    // The translator returns the key itself, since the wording does not matter here.
    expect(await checkCameraPermission((key) => key)).toBe(isEnabled);
    expect(await enablePushNotification((key) => key)).toEqual({ isEnabled, hasOpenedSettings });
    // The camera and the pushes open the settings once each, which makes two; the storage check
    // offers none.
    expect(openSettings).toHaveBeenCalledTimes(hasOpenedSettings ? 2 : 0);
  },
);

// The app's own question comes before the system's, so "Not now" leaves the system unasked. A
// blocked camera is reported as refused even when the settings are chosen.
test.each([
  ['DENIED', 'Continue', 'granted', 1],
  ['DENIED', 'Not now', 'refused', 0],
  ['BLOCKED', 'Open settings', 'refused', 0],
] as const)('a camera that is %s, after "%s", is %s', async (status, button, outcome, timesAsked) => {
  const { request } = phoneWith(status, 'GRANTED');
  const report = jest.fn();
  await renderWithApp(<Scanner report={report} />);

  await fireEvent.press(screen.getByText('Scan'));
  // The button is waited for, since the status is read asynchronously before it shows.
  await fireEvent.press(await screen.findByRole('button', { name: button }));

  // Comparing the whole list of calls shows that one callback ran, once, and the other did not.
  await waitFor(() => expect(report.mock.calls).toEqual([[outcome]]));
  expect(request).toHaveBeenCalledTimes(timesAsked);
});

// The upper-case scheme shows that the refusal does not depend on the case of the letters.
test.each([
  ['tel:+85228888888', 1],
  ['javascript:alert(1)', 0],
  ['FILE:///data/kiv.db', 0],
])('%s is opened %i times', async (url, times) => {
  // The system claims to open anything, so a refusal can only come from the helper itself.
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue();
  // The answer is true in all three rows, so only the number of calls tells whether the address
  // was opened.
  expect(await openUrlIfPossible(url)).toBe(true);
  expect(open).toHaveBeenCalledTimes(times);
});
