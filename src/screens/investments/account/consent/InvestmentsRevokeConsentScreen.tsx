import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Spacings } from '#/designKit/theme/Spacings';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useGetCustomerInvestmentAccountQuery } from '#/domain/investments/investmentAccount.generated';
import { InvestmentInfoBlock } from '../offboarding/InvestmentInfoBlock';
import { useRevokeConsent } from './useRevokeConsent';
import './texts';

export const InvestmentsRevokeConsentStep = { INTRO: 'INTRO', DETAILS: 'DETAILS', SUCCESS: 'SUCCESS' } as const;
export type InvestmentsRevokeConsentStep =
  (typeof InvestmentsRevokeConsentStep)[keyof typeof InvestmentsRevokeConsentStep];

function Intro({ onPressNext }: { onPressNext: () => void }) {
  const t = useTranslation();
  return (
    <UserInputTemplate
      centerVertically
      imageComponent={<Illustration imageType="idDocumentHk" imageSize="FULL_PAGE" style={styles.centred} />}
      subtitle={t('investments.revokeConsentFlow.intro.title')}
      description={t('investments.revokeConsentFlow.intro.description')}
      primaryBtn={{ label: t('common.cta.continue'), onPress: onPressNext }}
    />
  );
}

function Details({ onPressRevoke, isLoading }: { onPressRevoke: () => void; isLoading: boolean }) {
  const t = useTranslation();
  return (
    <UserInputTemplate
      subtitle={t('investments.revokeConsentFlow.details.title')}
      primaryBtn={{ label: t('investments.revokeConsentFlow.details.cta'), onPress: onPressRevoke, isLoading }}
    >
      <View style={styles.rows}>
        <InvestmentInfoBlock
          iconName="lockOn"
          title={t('investments.revokeConsentFlow.details.buy.title')}
          description={t('investments.revokeConsentFlow.details.buy.description')}
        />
        <InvestmentInfoBlock
          iconName="tickCircle"
          title={t('investments.revokeConsentFlow.details.sell.title')}
          description={t('investments.revokeConsentFlow.details.sell.description')}
        />
        <InvestmentInfoBlock
          iconName="moreInfo"
          title={t('investments.revokeConsentFlow.details.return.title')}
          description={t('investments.revokeConsentFlow.details.return.description')}
        />
      </View>
    </UserInputTemplate>
  );
}

function Success() {
  const t = useTranslation();
  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('investments.revokeConsentFlow.success.title'),
        description: t('investments.revokeConsentFlow.success.description'),
      }}
      isFooterBlurred={false}
      primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
    />
  );
}

function Revoked() {
  const t = useTranslation();
  return (
    <UserInputTemplate
      centerVertically
      primaryBtn={{ label: t('common.cta.close'), onPress: NavigationService.goBack }}
    >
      <ErrorBlock
        imageSize="FULL_PAGE"
        titleWhenOnline={t('investments.revokeConsentFlow.revoked.title')}
        descriptionWhenOnline={t('investments.revokeConsentFlow.revoked.description')}
      />
    </UserInputTemplate>
  );
}

function RevokeConsentSteps() {
  const t = useTranslation();
  const [step, setStep] = useState<InvestmentsRevokeConsentStep>(InvestmentsRevokeConsentStep.INTRO);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { confirmationModalManager, confirmationModal, isLoading } = useRevokeConsent(
    () => setStep(InvestmentsRevokeConsentStep.SUCCESS),
    (error) => openErrorAlert({ errorCodeToTranslate: ErrorService.getErrorCode(error) }),
  );

  function goBack() {
    if (isLoading) return;
    if (step === InvestmentsRevokeConsentStep.DETAILS) setStep(InvestmentsRevokeConsentStep.INTRO);
    else NavigationService.goBack();
  }
  useBackHandler({ backHandler: goBack });

  if (step === InvestmentsRevokeConsentStep.SUCCESS) return <Success />;
  const isIntro = step === InvestmentsRevokeConsentStep.INTRO;
  return (
    <View style={styles.page}>
      <TopNavBar
        centerComponent={t('investments.revokeConsentFlow.navBar')}
        leftComponent={{ icon: isIntro ? 'close' : 'chevronBack', onPress: goBack, isDisabled: isLoading }}
      />
      {isIntro ? (
        <Intro onPressNext={() => setStep(InvestmentsRevokeConsentStep.DETAILS)} />
      ) : (
        <Details onPressRevoke={confirmationModalManager.show} isLoading={isLoading} />
      )}
      {confirmationModal}
      {errorAlert}
    </View>
  );
}

export function InvestmentsRevokeConsentScreen() {
  const { data, isLoading, refetch } = useQueryState(
    useGetCustomerInvestmentAccountQuery({ fetchPolicy: 'network-only' }),
    ({ customer }) => ({ isRevoked: customer.investmentAccount?.hkidrConsentRevoked ?? false }),
  );
  // Decided on entry: the account is read again before the success page, and must not take its place.
  const [wasRevoked, setWasRevoked] = useState<boolean>();
  if (wasRevoked === undefined && data && !isLoading) setWasRevoked(data.isRevoked);

  if (wasRevoked !== undefined) return wasRevoked ? <Revoked /> : <RevokeConsentSteps />;
  return isLoading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  centred: { alignSelf: 'center' },
  rows: { gap: Spacings.L, marginTop: Spacings.L, marginHorizontal: Spacings.L },
});
