import { AvailableAuthenticatorsScreen } from '#/auth/factorPages/AvailableAuthenticatorsScreen';
import type { AvailableAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';
import { useNewApplication } from './useNewApplication';

type Props = {
  presentableAuthenticatorChoices: readonly AvailableAuthenticatorChoice[];
  onAuthenticatorSelected: (choice: AvailableAuthenticatorChoice) => void;
};

export function ForgotPasswordAvailableAuthenticatorsScreen(props: Props) {
  const newApplication = useNewApplication();
  // The bank offers the selfie to everybody whose photo it has, and they need not begin again.
  const isRecognisable = props.presentableAuthenticatorChoices.includes('ADoSFace');

  return (
    <>
      <AvailableAuthenticatorsScreen
        authenticators={props.presentableAuthenticatorChoices}
        onSelected={props.onAuthenticatorSelected}
        tertiaryBtn={isRecognisable ? undefined : newApplication.button}
      />
      {newApplication.alert}
    </>
  );
}
