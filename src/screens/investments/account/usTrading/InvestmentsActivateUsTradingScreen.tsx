import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { SuccessScreen } from '#/components/successScreen/SuccessScreen';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Spacings } from '#/designKit/theme/Spacings';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { getInvestmentAccount } from '../../state/accountState';
import { enableUSTradingInvestmentAccount } from '../enableUSTradingInvestmentAccount';
import { InvestmentInfoBlock } from '../offboarding/InvestmentInfoBlock';
import { ActivateUsTradingScreen, ActivateUsTradingStep, getStepProgress } from './activateUsTradingSteps';
import './texts';

function Overview({ onPressNext }: { onPressNext: () => void }) {
  const t = useTranslation();
  return (
    <UserInputTemplate
      centerVertically
      imageComponent={
        <Illustration imageType="investmentsUploadDocuments" imageSize="FULL_PAGE" style={styles.centred} />
      }
      title={t('investments.activateUsTrading.overview.title')}
      titleFontType="H3MediumBlack"
      description={t('investments.activateUsTrading.overview.description')}
      primaryBtn={{ label: t('common.cta.next'), onPress: onPressNext }}
    />
  );
}

function Confirmation({ onActivated }: { onActivated: () => void }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isLoading = useTypedSelector((state) => state.investments.signup.isLoading);
  const knownId = useTypedSelector((state) => state.investments.accountId);
  const [hasAgreed, setHasAgreed] = useState(false);
  const { errorAlert, openErrorAlert } = useErrorAlert();

  async function activate() {
    if (isLoading) return;
    try {
      // The account may not have been read yet when a link opened this screen.
      const accountId = knownId ?? (await dispatch(getInvestmentAccount()))?.investmentAccount?.id;
      if (!accountId) throw new Error('There is no investment account.');
      await dispatch(enableUSTradingInvestmentAccount({ accountId, onSuccess: onActivated }));
    } catch (error) {
      openErrorAlert({ errorCodeToTranslate: ErrorService.getErrorCode(error) });
    }
  }

  return (
    <>
      <UserInputTemplate
        title={t('investments.activateUsTrading.confirmation.title')}
        titleFontType="H3MediumBlack"
        description={t('investments.activateUsTrading.confirmation.description')}
        primaryBtn={{
          label: t('investments.activateUsTrading.confirmation.cta'),
          onPress: activate,
          isLoading,
          isDisabled: !hasAgreed,
        }}
      >
        <View style={styles.declarations}>
          <InvestmentInfoBlock
            iconName="user"
            title={t('investments.activateUsTrading.confirmation.beneficialOwner')}
          />
          <InvestmentInfoBlock
            iconName="statement"
            title={t('investments.activateUsTrading.confirmation.notUsPerson')}
          />
        </View>
        <Checkbox
          checked={hasAgreed}
          onChange={setHasAgreed}
          containerStyle={styles.checkbox}
          text={t('investments.activateUsTrading.confirmation.checkbox')}
        />
      </UserInputTemplate>
      {errorAlert}
    </>
  );
}

function Success({ onPressDismiss }: { onPressDismiss: () => void }) {
  const t = useTranslation();
  return (
    <SuccessScreen
      image="investmentsInvestments"
      title={t('investments.activateUsTrading.success.title')}
      subtitle={t('investments.activateUsTrading.success.description')}
      primaryBtn={{ label: t('investments.activateUsTrading.success.cta.gotoKivInvest'), onPress: onPressDismiss }}
    />
  );
}

const { OVERVIEW, CONFIRMATION, SUCCESS } = ActivateUsTradingScreen;

export function InvestmentsActivateUsTradingScreen() {
  const t = useTranslation();
  const [page, setPage] = useState<ActivateUsTradingScreen>(OVERVIEW);
  const isLoading = useTypedSelector((state) => state.investments.signup.isLoading);

  const leave = () => NavigationService.popTo(Routes.InvestmentsStack);
  function goBack() {
    if (isLoading) return;
    if (page === CONFIRMATION) setPage(OVERVIEW);
    else if (page === SUCCESS) leave();
    else NavigationService.goBack();
  }
  useBackHandler({ backHandler: goBack });

  return (
    <View style={styles.flow}>
      {!ActivateUsTradingStep[page].hideHeader && (
        <TopNavBar
          centerComponent={t('investments.activateUsTrading.navBar')}
          leftComponent={{ icon: page === OVERVIEW ? 'close' : 'chevronBack', onPress: goBack, isDisabled: isLoading }}
          progress={getStepProgress(page)}
        />
      )}
      {page === OVERVIEW && <Overview onPressNext={() => setPage(CONFIRMATION)} />}
      {page === CONFIRMATION && <Confirmation onActivated={() => setPage(SUCCESS)} />}
      {page === SUCCESS && <Success onPressDismiss={leave} />}
    </View>
  );
}

const styles = StyleSheet.create({
  flow: { flex: 1 },
  checkbox: { marginHorizontal: Spacings.L },
  centred: { alignSelf: 'center' },
  declarations: { gap: Spacings.M, marginVertical: Spacings.L, marginHorizontal: Spacings.L },
});
