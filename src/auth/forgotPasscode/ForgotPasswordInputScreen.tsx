import { useState } from 'react';
import { NewPasscodeScreen } from '#/auth/factorPages/NewPasscodeScreen';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import { FrontendErrorCodes } from '#/core/errors/AppError';
import { ErrorService } from '#/core/errors/ErrorService';
import { useTypedDispatch } from '#/core/state/hooks';
import { setNewPassword } from './actions';

type Props = {
  onDone: () => void;
  /** An answer was lost, and the bank has since ended the journey: one of the passcodes may be in force. */
  onUnsure: () => void;
  /** The verification no longer counts, so no passcode can be set without another. */
  onExpired: () => void;
};

export function ForgotPasswordInputScreen({ onDone, onUnsure, onExpired }: Props) {
  const dispatch = useTypedDispatch();
  const [isAnswerLost, setIsAnswerLost] = useState(false);

  function fail(error: unknown) {
    const errorCode = ErrorService.getErrorCode(error);
    const isExpired = errorCode === OAuthErrorCodes.AuthenticationSessionExpired;
    if (errorCode === FrontendErrorCodes.RequestNetworkError) setIsAnswerLost(true);
    if (isExpired && isAnswerLost) onUnsure();
    else {
      if (isExpired) onExpired();
      throw error;
    }
  }

  return <NewPasscodeScreen onSubmit={(passcode) => dispatch(setNewPassword(passcode)).then(onDone, fail)} />;
}
