import { StyleSheet, View } from 'react-native';
import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { resetOffboardingState } from '../../state/offboardingState';
import { useGetInvestmentOffboardingChecklistQuery } from '../account.generated';
import { InvestmentInfoBlock } from './InvestmentInfoBlock';
import {
  confirmOffboarding,
  continueOffboardingToNextStateWithoutSideEffects,
  finishOffboardingNavigateToMain,
  offboardingValidation,
  quitOffboarding,
} from './offboardingActions';
import './texts';

/** A request of the flow, with an alert for its failure. */
function useOffboardingRequest(request: () => AppThunk<Promise<void>>) {
  const dispatch = useTypedDispatch();
  const isLoading = useTypedSelector((state) => state.investments.offboarding.isLoading);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const run = () => dispatch(request()).catch((error) => openErrorAlert({ errorCodeToTranslate: errorCodeOf(error) }));
  return { run, isLoading, errorAlert };
}

export function InvestmentsOffboardingStartScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  return (
    <UserInputTemplate
      centerVertically
      imageComponent={<Illustration imageType="generalGoodbye" imageSize="FULL_PAGE" style={styles.centred} />}
      subtitle={t('investments.offboarding.start.subtitle')}
      description={t('investments.offboarding.start.description')}
      primaryBtn={{
        label: t('investments.offboarding.start.primaryButton'),
        onPress: () => dispatch(continueOffboardingToNextStateWithoutSideEffects()),
      }}
      tertiaryBtn={{ label: t('investments.offboarding.keepOpen'), onPress: () => dispatch(quitOffboarding()) }}
    />
  );
}

export function InvestmentsOffboardingInfoScreen() {
  const t = useTranslation();
  const { run, isLoading, errorAlert } = useOffboardingRequest(offboardingValidation);
  return (
    <>
      <UserInputTemplate
        imageComponent={<Illustration imageType="investmentsInvestments" imageSize="MODULE" style={styles.centred} />}
        subtitle={t('investments.offboarding.info.title')}
        primaryBtn={{ label: t('investments.offboarding.info.cta'), onPress: run, isLoading }}
      >
        <View style={styles.rows}>
          <InvestmentInfoBlock
            iconName="statement"
            title={t('investments.offboarding.info.holdings.title')}
            description={t('investments.offboarding.info.holdings.description')}
          />
          <InvestmentInfoBlock
            iconName="lockOn"
            title={t('investments.offboarding.info.permissions.title')}
            description={t('investments.offboarding.info.permissions.description')}
          />
          <InvestmentInfoBlock
            iconName="file"
            title={t('investments.offboarding.info.documents.title')}
            description={t('investments.offboarding.info.documents.description')}
          />
        </View>
      </UserInputTemplate>
      {errorAlert}
    </>
  );
}

export function InvestmentsOffboardingValidationSuccessScreen() {
  const t = useTranslation();
  const question = useIsVisible();
  const { run, isLoading, errorAlert } = useOffboardingRequest(confirmOffboarding);
  return (
    <>
      <UserInputTemplate
        centerVertically
        imageComponent={<Illustration imageType="success" imageSize="FULL_PAGE" style={styles.centred} />}
        subtitle={t('investments.offboarding.success.title')}
        description={t('investments.offboarding.success.description')}
        primaryBtn={{ label: t('investments.offboarding.success.cta'), onPress: question.show }}
      />
      <PopupAlert
        isVisible={question.isVisible}
        isLoading={isLoading}
        title={t('investments.offboarding.confirm.title')}
        description={t('investments.offboarding.confirm.description')}
        primaryButton={{
          label: t('investments.offboarding.success.cta'),
          onPress: () => void run().finally(question.hide),
        }}
        secondaryButton={{ label: t('investments.offboarding.keepOpen'), onPress: question.hide }}
        onCancel={question.hide}
      />
      {errorAlert}
    </>
  );
}

export function InvestmentsOffboardingValidationFailureScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { run, isLoading, errorAlert } = useOffboardingRequest(offboardingValidation);
  // The check that led here has just filled the cache.
  const checklist = useGetInvestmentOffboardingChecklistQuery().data?.investmentOffboardingChecklist;
  return (
    <>
      <UserInputTemplate
        imageComponent={<Illustration imageType="extraFees" imageSize="MODULE" style={styles.centred} />}
        subtitle={t('investments.offboarding.failure.title')}
        description={t('investments.offboarding.failure.description')}
        primaryBtn={{ label: t('investments.offboarding.failure.cta'), onPress: run, isLoading }}
        tertiaryBtn={{ label: t('investments.offboarding.keepOpen'), onPress: () => dispatch(quitOffboarding()) }}
      >
        <View style={styles.rows}>
          {checklist?.hasInvestments && (
            <InvestmentInfoBlock
              iconName="Stocks"
              title={t('investments.offboarding.failure.holdings.title')}
              description={t('investments.offboarding.failure.holdings.description')}
            />
          )}
          {checklist?.hasOpenOrders && (
            <InvestmentInfoBlock
              iconName="timer"
              title={t('investments.offboarding.failure.orders.title')}
              description={t('investments.offboarding.failure.orders.description')}
            />
          )}
          {checklist?.hasCash && (
            <InvestmentInfoBlock
              iconName="balanceTransfer"
              title={t('investments.offboarding.failure.cash.title')}
              description={t('investments.offboarding.failure.cash.description')}
            />
          )}
        </View>
      </UserInputTemplate>
      {errorAlert}
    </>
  );
}

export function InvestmentsOffboardingProcessingScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('investments.offboarding.process.title'),
        description: t('investments.offboarding.process.description'),
      }}
      isFooterBlurred={false}
      primaryBtn={{ label: t('common.cta.gotIt'), onPress: () => dispatch(finishOffboardingNavigateToMain()) }}
    />
  );
}

/** What the investments open on once the account is closed. */
export function InvestmentsOffboardingSubmittedScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  return (
    <View style={styles.page}>
      <TopNavBar leftComponent={BackButtonProps} />
      <UserInputTemplate
        centerVertically
        imageComponent={<Illustration imageType="generalGoodbye" imageSize="FULL_PAGE" style={styles.centred} />}
        subtitle={t('investments.offboarding.submitted.title')}
        description={t('investments.offboarding.submitted.description')}
        primaryBtn={{
          label: t('investments.offboarding.submitted.apply'),
          onPress: () => dispatch(resetOffboardingState()),
        }}
        tertiaryBtn={{
          label: t('investments.offboarding.submitted.documents'),
          onPress: () => NavigationService.navigateWithParams(Routes.InvestmentsDocumentHubScreen),
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  centred: { alignSelf: 'center' },
  rows: { gap: Spacings.L, marginTop: Spacings.L, marginHorizontal: Spacings.L },
});
