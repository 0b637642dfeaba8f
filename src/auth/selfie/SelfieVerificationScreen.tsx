import './texts';
import { useState } from 'react';
import { ExplanationPage } from '#/auth/factorPages/ExplanationPage';
import { useHotline } from '#/core/device/useHotline';
import { useTypedDispatch } from '#/core/state/hooks';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { SelfieAuthenticationManager } from './SelfieAuthenticationManager';
import { describeSelfieFailure, type SelfieErrorButton, type SelfieFailure } from './selfieFailure';
import { startSelfieVerification } from './startSelfieVerification';
import type { VerificationPurpose } from './VerificationPurpose';

const BUTTON_LABELS: Record<SelfieErrorButton, TextKey> = {
  CANCEL: 'iam.selfie.verification.unsuccessful.popup.close.button',
  CONTACTCS: 'iam.selfie.verification.unsuccessful.popup.cscontact.button',
  TRYAGAIN: 'iam.selfie.verification.popup.tryAgain.button',
  TRY_OTHER_METHOD: 'iam.selfie.verification.popup.tryAnotherMethod.button',
  GOT_IT: 'common.cta.gotIt',
};

type Props = {
  purpose: VerificationPurpose;
  onVerified?: () => void;
  /** Goes back to the choice of factors, where there is one. */
  onTryOtherMethod?: () => void;
  /** The camera itself offers another method, and was closed by that button. */
  hasOtherMethodInCamera?: boolean;
  /** Starts the video call with customer service, where the journey has one. */
  onContactService?: () => void;
  /** True for a failure that the caller shows itself. */
  takeFailure?: (error: unknown) => boolean;
};

export function SelfieVerificationScreen({
  purpose,
  onVerified,
  onTryOtherMethod,
  hasOtherMethodInCamera = false,
  onContactService,
  takeFailure,
}: Props) {
  const t = useTranslation();
  const hotline = useHotline();
  const dispatch = useTypedDispatch();
  const [isVerifying, setIsVerifying] = useState(false);
  const [failure, setFailure] = useState<SelfieFailure>();

  function showFailure(error: unknown) {
    if (takeFailure?.(error)) return;
    const known = describeSelfieFailure(error, {
      hasOtherMethod: Boolean(onTryOtherMethod),
      canContactService: Boolean(onContactService),
    });
    if (!known) throw error;
    setFailure(known);
  }

  function verify() {
    setIsVerifying(true);
    void dispatch(startSelfieVerification(t, purpose))
      .then((hasPassed) => {
        if (hasPassed) onVerified?.();
        else if (hasOtherMethodInCamera) onTryOtherMethod?.();
      }, showFailure)
      .finally(() => setIsVerifying(false));
  }

  function tryOtherMethod() {
    void SelfieAuthenticationManager.forgetAttempt();
    onTryOtherMethod?.();
  }

  const getButtonTranslation = (button: SelfieErrorButton) => t(BUTTON_LABELS[button]);

  const getErrorButtonActionFn = (button: SelfieErrorButton) => () => {
    if (button === 'CONTACTCS') onContactService?.();
    if (button === 'TRYAGAIN') verify();
    if (button === 'TRY_OTHER_METHOD') tryOtherMethod();
    setFailure(undefined);
  };

  const toButton = (button?: SelfieErrorButton) =>
    button && { label: getButtonTranslation(button), onPress: getErrorButtonActionFn(button) };

  return (
    <>
      <ExplanationPage
        picture="selfieGuideWhiteBackground"
        title={t('iam.selfie.verification.capture.title')}
        description={t('iam.selfie.verification.capture.subtitle')}
        tips={[
          { icon: 'insight', text: t('iam.selfie.verification.tip.light') },
          { icon: 'faceID', text: t('iam.selfie.verification.tip.face') },
          { icon: 'mobile', text: t('iam.selfie.verification.tip.phone') },
        ]}
        primaryBtn={{ label: t('iam.selfie.verification.start.button'), isLoading: isVerifying, onPress: verify }}
        tertiaryBtn={
          onTryOtherMethod && {
            label: getButtonTranslation('TRY_OTHER_METHOD'),
            isDisabled: isVerifying,
            onPress: tryOtherMethod,
          }
        }
      />
      <PopupAlert
        isVisible={failure !== undefined}
        title={t('iam.selfie.verification.unsuccessful.popup.title')}
        description={failure && t(failure.descriptionKey, { retries: failure.retries ?? 0 })}
        primaryButton={toButton(failure?.primary)}
        secondaryButton={toButton(failure?.secondary) ?? (failure?.primary === 'GOT_IT' ? hotline?.button : undefined)}
        onCancel={getErrorButtonActionFn('CANCEL')}
      />
    </>
  );
}
