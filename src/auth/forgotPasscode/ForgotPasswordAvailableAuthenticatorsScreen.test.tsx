import { act, screen } from '@testing-library/react-native';
import type { AvailableAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { renderWithApp } from '#testing/renderWithApp';
import { ForgotPasswordAvailableAuthenticatorsScreen } from './ForgotPasswordAvailableAuthenticatorsScreen';

// A new application makes the phone forget its customer.
test.each<[AvailableAuthenticatorChoice[], number]>([
  [['CsVideo'], 1],
  [['ADoSFace', 'CsVideo'], 0],
])('an applicant who can be recognised by %j finds %d offers to begin again', async (choices, count) => {
  await setItem(AsyncStorageKeys.ONBOARDING, { currentState: 'OCCUPATION', isInConfirmation: false });
  await renderWithApp(
    <ForgotPasswordAvailableAuthenticatorsScreen
      presentableAuthenticatorChoices={choices}
      onAuthenticatorSelected={() => {}}
    />,
  );
  await act(async () => {});
  expect(screen.queryAllByRole('button', { name: 'Start a new application' })).toHaveLength(count);
});
