/*
 * Opening step of the application: an introduction with three selling points, links to the legal
 * documents and a button to the key facts step. A small hook reports the screen view and supplies
 * the actions, and the screen spreads them into the shared introduction layout. It uses the bare
 * step frame, because that layout brings its own texts and button.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useTrackScreenView } from '#/core/analytics/useTrackScreenView';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { LendingEventNames, lendingTaggings } from '#/domain/credit/navigation/lendingTaggings';
import { IntroPoints } from '../../../common/intro/IntroPoints';
import { IntroUi } from '../../../common/intro/IntroUi';
import { PersonalLoanLegalScreens, PersonalLoanType } from '../../common/personalLoanEnums';
import { showPersonalLoanLegalDocument } from '../../common/personalLoanNavigation';
import { InstalmentStep } from '../frame/InstalmentStep';

/**
 * Collects everything here that has an effect, which leaves the screen below with texts and
 * layout.
 */
function usePersonalInstalmentLoanApplicationIntoScreenPresenter() {
  useTrackScreenView(lendingTaggings[LendingEventNames.PLOAN_INSTALMENT_INTRODUCTION]);
  // Fixes the loan type, so that both links open the document for the instalment loan.
  const show = (document: PersonalLoanLegalScreens) =>
    showPersonalLoanLegalDocument(document, PersonalLoanType.INSTALMENT_LOAN);
  // The names must match the props of the introduction layout, because the whole object is spread
  // into it. The two links only show a document; moving through the flow is left to `onPressNext`.
  return {
    onPressNext: () => NavigationService.navigateWithParams(Routes.PersonalInstalmentLoanApplicationKfsScreen),
    navigateToKeyFactStatements: () => show(PersonalLoanLegalScreens.KEY_FACT_STATEMENT),
    navigateToTermsAndConditions: () => show(PersonalLoanLegalScreens.TERMS_AND_CONDITIONS),
  };
}

export function PersonalInstalmentLoanApplicationIntroScreen() {
  const t = useTranslation();
  const actions = usePersonalInstalmentLoanApplicationIntoScreenPresenter();
  // The actions are spread after the other props, so an action named like one of those would
  // replace it.
  return (
    <InstalmentStep>
      <IntroUi
        isKFSLinkV2
        image={ImageType.creditCashLoan}
        introTitle={t('personalLoan.topup.application.intro.title')}
        introDescription={t('personalLoan.topup.application.intro.description')}
        bottomDescriptionFirstPart={t('personalLoan.topup.application.bottomText')}
        buttonDescription={t('personalLoan.topup.application.next')}
        kfsAndTncText={t('personalLoan.topup.application.kfsAndTncText')}
        kfsLink={t('personalLoan.topup.application.kfsLinkText')}
        tncLink={t('personalLoan.topup.application.tncLinkText')}
        {...actions}
      >
        <View style={styles.points}>
          <IntroPoints
            points={[
              { iconName: 'cashLoan', description: t('personalLoan.topup.application.intro.payout') },
              { iconName: 'calculator', description: t('personalLoan.topup.application.intro.rate') },
              { iconName: 'creditCard', description: t('personalLoan.topup.application.intro.limit') },
            ]}
          />
        </View>
      </IntroUi>
    </InstalmentStep>
  );
}

const styles = StyleSheet.create({
  points: { marginBottom: Spacings.S },
});
