import './texts';
import { useState } from 'react';
import { SelfieVerificationScreen } from '#/auth/selfie/SelfieVerificationScreen';
import { VerificationPurpose } from '#/auth/selfie/VerificationPurpose';
import type { AvailableAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';
import { closeStepUp, type StepUpAdditionalData } from '#/core/state/authSlice';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { completeStepUp } from './actions';
import { StepUpAuthenticationScreen } from './StepUpAuthenticationScreen';
import { StepUpAvailableAuthenticatorsScreen } from './StepUpAvailableAuthenticatorsScreen';
import { StepUpCsVideoScreen } from './StepUpCsVideoScreen';
import { StepUpOtpScreen } from './StepUpOtpScreen';

type Page = 'introduction' | 'factors' | AvailableAuthenticatorChoice;

export function StepUpAuthentication({ request }: { request: StepUpAdditionalData }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isBusy = useTypedSelector((state) => state.auth.isLoadingApi);
  const [page, setPage] = useState<Page>('introduction');

  const showFactors = () => setPage('factors');
  const complete = () => dispatch(completeStepUp(request));
  const isOnFactor = page !== 'introduction' && page !== 'factors';

  return (
    <>
      <TopNavBar
        centerComponent={t('iam.stepUp.title')}
        leftComponent={{ icon: 'chevronBack', isHidden: !isOnFactor, isDisabled: isBusy, onPress: showFactors }}
        rightComponent={{ icon: 'close', isDisabled: isBusy, onPress: () => dispatch(closeStepUp()) }}
      />
      {page === 'introduction' && <StepUpAuthenticationScreen onNext={showFactors} />}
      {page === 'factors' && <StepUpAvailableAuthenticatorsScreen onFactorSelect={setPage} />}
      {page === 'ADoSFace' && (
        <SelfieVerificationScreen
          purpose={VerificationPurpose.STEPUP}
          onVerified={complete}
          onTryOtherMethod={showFactors}
        />
      )}
      {page === 'CsVideo' && <StepUpCsVideoScreen onNext={complete} onCancel={showFactors} />}
      {page === 'SmsOtp' && <StepUpOtpScreen onNext={complete} onCancel={showFactors} />}
    </>
  );
}
