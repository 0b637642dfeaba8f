import '../identity/alerts/texts';
import './texts';
import { useState } from 'react';
import { SelfieVerificationScreen } from '#/auth/selfie/SelfieVerificationScreen';
import { VerificationPurpose } from '#/auth/selfie/VerificationPurpose';
import { ErrorService } from '#/core/errors/ErrorService';
import type { AvailableAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';
import { closeStepUp, type StepUpAdditionalData } from '#/core/state/authSlice';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { completeStepUp } from './actions';
import { StepUpAuthenticationScreen } from './StepUpAuthenticationScreen';
import { StepUpAvailableAuthenticatorsScreen } from './StepUpAvailableAuthenticatorsScreen';
import { StepUpCsVideoScreen } from './StepUpCsVideoScreen';
import { StepUpOtpScreen } from './StepUpOtpScreen';
import { shouldShowAntiScamPopup } from './StepUpSmsOtpErrors';

type Page = 'introduction' | 'factors' | AvailableAuthenticatorChoice;

export function StepUpAuthentication({ request }: { request: StepUpAdditionalData }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isBusy = useTypedSelector((state) => state.auth.isLoadingApi);
  const [page, setPage] = useState<Page>('introduction');
  const [isScam, setIsScam] = useState(false);

  const showFactors = () => setPage('factors');
  const complete = () => dispatch(completeStepUp(request));
  const isOnFactor = page !== 'introduction' && page !== 'factors';

  function takeFailure(error: unknown) {
    const isWarning = shouldShowAntiScamPopup(ErrorService.getErrorCode(error));
    if (isWarning) setIsScam(true);
    return isWarning;
  }

  function leaveWarning(next: () => void) {
    setIsScam(false);
    next();
  }

  return (
    <>
      <TopNavBar
        centerComponent={t('iam.stepUp.title')}
        leftComponent={{ icon: 'chevronBack', isHidden: !isOnFactor, isDisabled: isBusy, onPress: showFactors }}
        rightComponent={{ icon: 'close', isDisabled: isBusy, onPress: () => dispatch(closeStepUp()) }}
      />
      {page === 'introduction' && <StepUpAuthenticationScreen summary={request.summary} onNext={showFactors} />}
      {page === 'factors' && <StepUpAvailableAuthenticatorsScreen onFactorSelect={setPage} />}
      {page === 'ADoSFace' && (
        <SelfieVerificationScreen
          purpose={VerificationPurpose.STEPUP}
          onVerified={complete}
          onTryOtherMethod={showFactors}
          takeFailure={takeFailure}
        />
      )}
      {page === 'CsVideo' && <StepUpCsVideoScreen takeFailure={takeFailure} onNext={complete} onCancel={showFactors} />}
      {page === 'SmsOtp' && <StepUpOtpScreen takeFailure={takeFailure} onNext={complete} onCancel={showFactors} />}
      <PopupAlert
        isVisible={isScam}
        title={t('errors.ERR_PAY_AUTH_003.title')}
        description={t('iam.stepUp.antiScam.description')}
        primaryButton={{
          label: t('iam.stepUp.antiScam.stop'),
          onPress: () => leaveWarning(() => dispatch(closeStepUp())),
        }}
        secondaryButton={{ label: t('iam.stepUp.antiScam.otherMethod'), onPress: () => leaveWarning(showFactors) }}
      />
    </>
  );
}
