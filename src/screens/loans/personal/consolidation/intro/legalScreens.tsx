/*
 * Shows the key facts statement and then the terms of a consolidation loan, each with a button to
 * agree. Both screens render the same step and differ only in their document and in what a press
 * does. A press on the first records the acceptance and opens the terms; a press on the second
 * records its own and opens the loan calculator. The bare import of the texts runs that module,
 * which defines the button's label.
 */
import '../texts';
import { PersonalLoanContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { LendingEventNames, lendingTaggings } from '#/domain/credit/navigation/lendingTaggings';
import { PersonalLoanLegalStep } from '../../common/PersonalLoanLegalStep';
import { BalconApplicationTopNavBar } from '../frame/BalconApplicationTopNavBar';

/**
 * The label comes after the spread, so it holds whatever the step brings along. This is a
 * component rather than a plain function because it calls a hook.
 */
function LegalStep(step: { documentId: string; onNextPress: () => void }) {
  const t = useTranslation();
  return (
    <>
      <BalconApplicationTopNavBar />
      <PersonalLoanLegalStep {...step} progressButtonLabel={t('personalLoan.balcon.application.agree')} />
    </>
  );
}

/**
 * The acceptance is recorded before the move, so the event is sent while the reader is still on
 * the document agreed to. Being at module level, the handler stays the same function across
 * renders.
 */
function agreeToKeyFacts() {
  Tagger.track(lendingTaggings[LendingEventNames.BALCON_KFS_ACCEPTANCE]);
  NavigationService.navigateWithParams(Routes.BalconApplicationTncScreen);
}

/**
 * Terms come second: this handler leads out of the legal steps, so a screen put between the terms
 * and the calculator has to be wired in here.
 */
function agreeToTerms() {
  Tagger.track(lendingTaggings[LendingEventNames.BALCON_TNC_ACCEPTANCE]);
  NavigationService.navigateWithParams(Routes.BalconApplicationLoanCalculatorScreen);
}

/**
 * The statement for debt consolidation is fixed here, as this flow serves one type of loan and
 * takes no route parameter to choose by.
 */
export const BalconApplicationKfsScreen = () => (
  <LegalStep
    documentId={PersonalLoanContentfulSectionIds.debtConsolidationKeyFactsStatement}
    onNextPress={agreeToKeyFacts}
  />
);

export const BalconApplicationTncScreen = () => (
  <LegalStep documentId={PersonalLoanContentfulSectionIds.termsAndConditions} onNextPress={agreeToTerms} />
);
