import { AvailableAuthenticatorsScreen } from '#/auth/factorPages/AvailableAuthenticatorsScreen';
import type { AvailableAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';

type Props = {
  presentableAuthenticatorChoices: readonly AvailableAuthenticatorChoice[];
  onAuthenticatorSelected: (choice: AvailableAuthenticatorChoice) => void;
};

export function ForgotPasswordAvailableAuthenticatorsScreen(props: Props) {
  return (
    <AvailableAuthenticatorsScreen
      authenticators={props.presentableAuthenticatorChoices}
      onSelected={props.onAuthenticatorSelected}
    />
  );
}
