import './texts';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNewPasscodeOutcome } from '#/auth/factorPages/useNewPasscodeOutcome';
import { SelfieVerificationScreen } from '#/auth/selfie/SelfieVerificationScreen';
import { VerificationPurpose } from '#/auth/selfie/VerificationPurpose';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import type { AvailableAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { resetForgotPasscodeData } from '#/core/state/authSlice';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { FullScreenLoadingOverlay } from '#/designKit/loadingOverlay/FullScreenLoadingOverlay';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { ForgotPasswordAvailableAuthenticatorsScreen } from './ForgotPasswordAvailableAuthenticatorsScreen';
import { ForgotPasswordCsVideoScreen } from './ForgotPasswordCsVideoScreen';
import { ForgotPasswordInputScreen } from './ForgotPasswordInputScreen';
import { useFetchPresentableFactors } from './useFetchPresentableFactors';

type Page = 'choices' | AvailableAuthenticatorChoice | 'newPasscode' | 'done' | 'unsure';

export function ForgotPasscodeScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const doneDescription = useNewPasscodeOutcome(t('iam.forgotPasscode.done.description'));
  const isBusy = useTypedSelector((state) => state.auth.isLoadingApi);
  const [page, setPage] = useState<Page>('choices');
  const { fetchPresentableFactors, isFetchingAvailableFactors, isFirstFetching, presentableAuthenticatorChoices } =
    useFetchPresentableFactors();

  useEffectOnce(fetchPresentableFactors);
  // A verification that has passed must not wait there for whoever takes the phone next.
  useEffect(() => () => void dispatch(resetForgotPasscodeData()), [dispatch]);

  /** A factor that was given up may have changed what is on offer, or outlasted the journey. */
  function startAgain() {
    setPage('choices');
    void fetchPresentableFactors();
  }

  const askForPasscode = () => setPage('newPasscode');
  const isOnFactor = page === 'ADoSFace' || page === 'CsVideo';
  useBackHandler({
    isDisabled: !isOnFactor && page !== 'newPasscode',
    backHandler: isOnFactor && !isBusy ? startAgain : undefined,
  });

  if (page === 'done' || page === 'unsure') {
    return (
      <ConfirmationTemplate
        headerDisplay={{
          iconName: page === 'done' ? 'tick' : 'moreInfo',
          title: t(`iam.forgotPasscode.${page}.title`),
          description: page === 'done' ? doneDescription : t('iam.forgotPasscode.unsure.description'),
        }}
        primaryBtn={{ label: t('iam.forgotPasscode.done.logIn'), onPress: NavigationService.goBack }}
      />
    );
  }

  return (
    <View style={styles.screen}>
      <TopNavBar
        centerComponent={t('iam.forgotPasscode.title')}
        leftComponent={{ icon: 'chevronBack', isHidden: !isOnFactor, isDisabled: isBusy, onPress: startAgain }}
        rightComponent={{ icon: 'close', isDisabled: isBusy, onPress: NavigationService.goBack }}
      />
      {isFirstFetching && <CenteredLoadingWheel />}
      {page === 'choices' && !isFirstFetching && (
        <ForgotPasswordAvailableAuthenticatorsScreen
          presentableAuthenticatorChoices={presentableAuthenticatorChoices}
          onAuthenticatorSelected={setPage}
        />
      )}
      {page === 'ADoSFace' && (
        <SelfieVerificationScreen
          purpose={VerificationPurpose.FORGOT_PASSCODE}
          onVerified={askForPasscode}
          onTryOtherMethod={startAgain}
          hasOtherMethodInCamera
        />
      )}
      {page === 'CsVideo' && <ForgotPasswordCsVideoScreen onNextStep={askForPasscode} onCancel={startAgain} />}
      {page === 'newPasscode' && (
        <ForgotPasswordInputScreen
          onDone={() => setPage('done')}
          onUnsure={() => setPage('unsure')}
          onExpired={startAgain}
        />
      )}
      <FullScreenLoadingOverlay isVisible={isFetchingAvailableFactors && !isFirstFetching} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.Primary.white } });
