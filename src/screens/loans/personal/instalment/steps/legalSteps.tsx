/*
 * Walks the customer through two legal documents of the instalment loan application, first the key
 * facts statement and then the terms and conditions. Both screens give a document id and an agree
 * callback to one shared step, which adds the frame and the button label. Agreeing records an
 * analytics event and then moves on: the key facts lead to the terms, and the terms lead to the
 * calculator.
 */
import '../texts';
import { PersonalLoanContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { LendingEventNames, lendingTaggings } from '#/domain/credit/navigation/lendingTaggings';
import { PersonalLoanLegalStep } from '../../common/PersonalLoanLegalStep';
import { InstalmentStep } from '../frame/InstalmentStep';

/**
 * The props are spread unchanged into the legal step, so a screen decides only which document is
 * shown and what agreeing does.
 */
function LegalStep(step: { documentId: string; onNextPress: () => void }) {
  const t = useTranslation();
  return (
    <InstalmentStep>
      <PersonalLoanLegalStep {...step} progressButtonLabel={t('personalLoan.topup.application.agree')} />
    </InstalmentStep>
  );
}

export function PersonalInstalmentLoanApplicationKfsScreen() {
  function agree() {
    Tagger.track(lendingTaggings[LendingEventNames.PLOAN_INSTALMENT_ACCEPT_KFS]);
    NavigationService.navigateWithParams(Routes.PersonalInstalmentLoanApplicationTncScreen);
  }
  return (
    <LegalStep
      documentId={PersonalLoanContentfulSectionIds.personalInstalmentLoanKeyFactsStatement}
      onNextPress={agree}
    />
  );
}

export function PersonalInstalmentLoanApplicationTncScreen() {
  function agree() {
    Tagger.track(lendingTaggings[LendingEventNames.PLOAN_INSTALMENT_ACCEPT_TNC]);
    NavigationService.navigateWithParams(Routes.PersonalInstalmentLoanApplicationCalculatorScreen);
  }
  return <LegalStep documentId={PersonalLoanContentfulSectionIds.termsAndConditions} onNextPress={agree} />;
}
