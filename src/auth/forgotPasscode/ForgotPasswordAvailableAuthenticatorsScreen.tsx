import { AvailableAuthenticatorsScreen } from '#/auth/factorPages/AvailableAuthenticatorsScreen';
import type { AvailableAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';
import { useNewApplication } from './useNewApplication';

type Props = {
  presentableAuthenticatorChoices: readonly AvailableAuthenticatorChoice[];
  onAuthenticatorSelected: (choice: AvailableAuthenticatorChoice) => void;
};

export function ForgotPasswordAvailableAuthenticatorsScreen(props: Props) {
  const newApplication = useNewApplication();

  return (
    <>
      <AvailableAuthenticatorsScreen
        authenticators={props.presentableAuthenticatorChoices}
        onSelected={props.onAuthenticatorSelected}
        tertiaryBtn={newApplication.button}
      />
      {newApplication.alert}
    </>
  );
}
