import './texts';
import { useState } from 'react';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import { ErrorService } from '#/core/errors/ErrorService';
import { isCancellation } from '#/core/errors/errorHandler';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { AnimatedBottomUpModal } from '#/designKit/modal/AnimatedBottomUpModal';
import { VideoCallErrorCodes } from '#/domain/service/videoCall/VideoCallErrors';
import { VideoVerificationScreen } from './VideoVerificationScreen';
import type { CallSubject } from './videoCallViews';

type Options = {
  subject: CallSubject;
  /** What has to hold before the call is placed. */
  prepare: () => Promise<unknown>;
  submitCode: (code: string) => Promise<unknown>;
  onNext: () => void;
  onCancel: () => void;
  /** True for a failure that the caller shows itself. */
  takeFailure?: (error: unknown) => boolean;
};

/** This page is about to go with the binding, so the global alert has to say why. */
const ENDS_THE_BINDING: readonly string[] = [OAuthErrorCodes.DeviceAlreadyUnbound, OAuthErrorCodes.AccountClosed];

const ENDS_THE_CALL: readonly string[] = [
  OAuthErrorCodes.AuthenticationSessionExpired,
  OAuthErrorCodes.VerificationSessionExpired,
  OAuthErrorCodes.NoAvailableAuthenticators,
  OAuthErrorCodes.SuspectedScam,
];

/** A video call as a factor. A mistyped code or a lost connection does not cost the customer their place in the call. */
export function useVerificationCall({ subject, prepare, submitCode, onNext, onCancel, takeFailure }: Options) {
  const t = useTranslation();
  const [stage, setStage] = useState<'idle' | 'preparing' | 'calling'>('idle');
  const [failure, setFailure] = useState<string>();
  const [codeProblem, setCodeProblem] = useState<TextKey>();

  function fail(error: unknown) {
    const code = ErrorService.getErrorCode(error);
    setStage('idle');
    if (!takeFailure?.(error) && !isCancellation(code)) setFailure(code);
  }

  function makeCall() {
    if (stage !== 'idle') return;
    setStage('preparing');
    setCodeProblem(undefined);
    prepare().then(() => setStage('calling'), fail);
  }

  function refuseCode(error: unknown) {
    const code = ErrorService.getErrorCode(error);
    if (ENDS_THE_BINDING.includes(code)) throw error;
    if (ENDS_THE_CALL.includes(code) || isCancellation(code)) fail(error);
    else setCodeProblem(ErrorService.getInlineErrorTransKey(code));
  }

  function sendCode(code: string) {
    setCodeProblem(undefined);
    return submitCode(code).then(onNext, refuseCode);
  }

  const callModal = (
    <AnimatedBottomUpModal isVisible={stage === 'calling'} aria-label={t('iam.videoVerification.title')}>
      <VideoVerificationScreen
        subject={subject}
        errorMessage={codeProblem && t(codeProblem)}
        onSubmitCode={sendCode}
        onLeave={onCancel}
      />
    </AnimatedBottomUpModal>
  );

  return {
    makeCall,
    callModal,
    isLoading: stage === 'preparing',
    /** Nobody is on duty, which is no error. */
    isClosed: failure === VideoCallErrorCodes.OutOfServiceHour,
    errorMessage: failure ? t(ErrorService.getInlineErrorTransKey(failure)) : '',
    clearError: () => setFailure(undefined),
  };
}
