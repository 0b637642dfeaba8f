import { NewPasscodeScreen } from '#/auth/factorPages/NewPasscodeScreen';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import { ErrorService } from '#/core/errors/ErrorService';
import { useTypedDispatch } from '#/core/state/hooks';
import { setNewPassword } from './actions';

type Props = {
  onDone: () => void;
  /** The verification no longer counts, so no passcode can be set without another. */
  onExpired: () => void;
};

export function ForgotPasswordInputScreen({ onDone, onExpired }: Props) {
  const dispatch = useTypedDispatch();

  function fail(error: unknown): never {
    if (ErrorService.getErrorCode(error) === OAuthErrorCodes.AuthenticationSessionExpired) onExpired();
    throw error;
  }

  return <NewPasscodeScreen onSubmit={(passcode) => dispatch(setNewPassword(passcode)).then(onDone, fail)} />;
}
