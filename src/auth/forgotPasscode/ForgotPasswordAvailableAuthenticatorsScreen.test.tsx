import { act, screen } from '@testing-library/react-native';
import type { AvailableAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { renderWithApp } from '#testing/renderWithApp';
import { ForgotPasswordAvailableAuthenticatorsScreen } from './ForgotPasswordAvailableAuthenticatorsScreen';

// Whoever can be recognised goes on with their application, also after somebody else has used the phone.
test.each<[AvailableAuthenticatorChoice[], string]>([
  [['CsVideo'], 'Start a new application'],
  [['ADoSFace', 'CsVideo'], 'Log in to another account'],
])('where an applicant can be recognised by %j, the phone offers: %s', async (choices, name) => {
  await setItem(AsyncStorageKeys.ONBOARDING, { currentState: 'OCCUPATION', isInConfirmation: false });
  await renderWithApp(
    <ForgotPasswordAvailableAuthenticatorsScreen
      presentableAuthenticatorChoices={choices}
      onAuthenticatorSelected={() => {}}
    />,
  );
  await act(async () => {});
  screen.getByRole('button', { name });
});
