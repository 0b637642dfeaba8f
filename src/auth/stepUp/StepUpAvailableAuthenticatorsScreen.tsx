import '../selfie/setUp/texts';
import './texts';
import { useEffect } from 'react';
import { AvailableAuthenticatorsScreen } from '#/auth/factorPages/AvailableAuthenticatorsScreen';
import { ExplanationPage } from '#/auth/factorPages/ExplanationPage';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { useHotline } from '#/core/device/useHotline';
import { ErrorService } from '#/core/errors/ErrorService';
import type { AvailableAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { closeStepUp, setSecondFactorOAuthData } from '#/core/state/authSlice';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullScreenLoadingOverlay } from '#/designKit/loadingOverlay/FullScreenLoadingOverlay';
import { usePhoneEnding } from './usePhoneEnding';
import { usePresentableFactorOptions } from './usePresentableFactorOptions';

type Props = { onFactorSelect: (choice: AvailableAuthenticatorChoice) => void };

export function StepUpAvailableAuthenticatorsScreen({ onFactorSelect }: Props) {
  const t = useTranslation();
  const hotline = useHotline();
  const phoneEnding = usePhoneEnding();
  const dispatch = useTypedDispatch();
  const {
    isLoadingPresentableFactors,
    presentableFactorOptions,
    lacksSelfie,
    refreshPresentableFactorOptions,
    secondFactorOAuthData,
    errorCode,
  } = usePresentableFactorOptions();

  useEffectOnce(refreshPresentableFactorOptions);

  useEffect(() => {
    if (secondFactorOAuthData) dispatch(setSecondFactorOAuthData(secondFactorOAuthData));
  }, [secondFactorOAuthData, dispatch]);

  function setUpSelfie() {
    dispatch(closeStepUp());
    NavigationService.navigateWithParams(Routes.SelfieSetupScreen);
  }

  if (!isLoadingPresentableFactors && presentableFactorOptions.length === 0) {
    return (
      <ExplanationPage
        picture="error"
        title={t('iam.stepUp.unavailable.title')}
        description={t(errorCode ? ErrorService.getInlineErrorTransKey(errorCode) : 'iam.stepUp.unavailable.noFactor')}
        primaryBtn={{ label: t('common.tryAgain'), onPress: refreshPresentableFactorOptions }}
        tertiaryBtn={hotline?.button}
      />
    );
  }

  return (
    <>
      <AvailableAuthenticatorsScreen
        authenticators={presentableFactorOptions}
        phoneEnding={phoneEnding}
        onSelected={onFactorSelect}
        tertiaryBtn={lacksSelfie ? { label: t('settings.selfieSetup.start'), onPress: setUpSelfie } : undefined}
      />
      <FullScreenLoadingOverlay isVisible={isLoadingPresentableFactors} />
    </>
  );
}
