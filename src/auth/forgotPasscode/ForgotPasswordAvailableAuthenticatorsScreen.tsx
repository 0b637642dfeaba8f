import { AvailableAuthenticatorsScreen } from '#/auth/factorPages/AvailableAuthenticatorsScreen';
import type { AvailableAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';
import { useNewStart } from './useNewStart';

type Props = {
  presentableAuthenticatorChoices: readonly AvailableAuthenticatorChoice[];
  onAuthenticatorSelected: (choice: AvailableAuthenticatorChoice) => void;
};

export function ForgotPasswordAvailableAuthenticatorsScreen(props: Props) {
  // The bank offers the selfie to everybody whose photo it has, and an applicant need not begin again then.
  const newStart = useNewStart(props.presentableAuthenticatorChoices.includes('ADoSFace'));

  return (
    <>
      <AvailableAuthenticatorsScreen
        authenticators={props.presentableAuthenticatorChoices}
        onSelected={props.onAuthenticatorSelected}
        tertiaryBtn={newStart.button}
      />
      {newStart.alert}
    </>
  );
}
