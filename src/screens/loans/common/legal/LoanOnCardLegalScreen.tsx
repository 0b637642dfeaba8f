/*
 * Shows one legal document of a loan and records the customer's consent to it. The route's
 * parameters choose the document, and the agree callback writes to the cash loan slice before it
 * goes back. The page that opened this one therefore learns of the consent from the slice, not
 * from a navigation result.
 */
import {
  LoanOnCardContenfulSectionIds as Sections,
  TermsAndConditionsContenfulSectionIds,
} from '#/components/legalDocument/sectionIds';
import { VersionedDocumentScreen } from '#/components/legalDocument/VersionedDocumentScreen';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ParamsOf, ScreenProps } from '#/core/navigation/routes';
import { useLeaveWithFlow } from '#/core/state/flow/useOwnFlow';
import { useTypedDispatch } from '#/core/state/hooks';
import { LoanOnCardLegalScreens, type LoanType } from '#/domain/loans/loanTypes';
import { setIsKeyFactsStatementAccepted, setIsTermsAndConditionsAccepted } from '../state/cashLoanSlice';
import { useLoanOnCardLegalScreen } from './useLoanOnCardLegalScreen';

/**
 * Typed by LoanType, so a new loan type does not compile until it has a section here. Top-ups
 * share the cash loan's document.
 */
const KEY_FACTS: Record<LoanType, string> = {
  CASH: Sections.cashLoanKeyFacts,
  TOP_UP: Sections.cashLoanKeyFacts,
  SPLIT_PURCHASE: Sections.splitPurchaseKeyFacts,
  SPLIT_STATEMENT: Sections.splitStatementKeyFacts,
  BALANCE_TRANSFER: Sections.balanceTransferKeyFacts,
  PAYMENT_HOLIDAYS_FOR_BALANCE_TRANSFER: Sections.paymentHolidaysKeyFacts,
};

/**
 * Key facts come first: isSchedule3TnC matters only for the terms. A top-up's key facts give the
 * LoanOnCard type with cashLoanKeyFacts; its terms give schedule3TnC when that flag is set, and
 * otherwise loanOnCardTnC, which is the same for each loan type.
 */
function documentOf({ legalScreenType, loanType, isSchedule3TnC }: ParamsOf<'LoanOnCardLegalScreen'>) {
  const isKeyFacts = legalScreenType === LoanOnCardLegalScreens.KEY_FACT_STATEMENT;
  if (!isKeyFacts && isSchedule3TnC) {
    return {
      versionedDocumentType: VersionedDocumentTypes.TermsAndConditionsKivCredit,
      documentId: TermsAndConditionsContenfulSectionIds.schedule3TnC,
    };
  }
  return {
    versionedDocumentType: VersionedDocumentTypes.LoanOnCard,
    documentId: isKeyFacts ? KEY_FACTS[loanType] : Sections.loanOnCardTnC,
  };
}

export function LoanOnCardLegalScreen({ route: { params } }: ScreenProps<'LoanOnCardLegalScreen'>) {
  const dispatch = useTypedDispatch();
  useLoanOnCardLegalScreen(params.legalScreenType);
  useLeaveWithFlow('cashLoan');

  // Key facts and terms are accepted separately, so agreeing to one leaves the other as it was.
  function agree() {
    const isKeyFacts = params.legalScreenType === LoanOnCardLegalScreens.KEY_FACT_STATEMENT;
    dispatch((isKeyFacts ? setIsKeyFactsStatementAccepted : setIsTermsAndConditionsAccepted)(true));
    NavigationService.goBack();
  }

  return (
    <VersionedDocumentScreen
      {...documentOf(params)}
      hasCloseButton
      hasProgressButton={params.hasProgressButton}
      onNextPress={agree}
    />
  );
}
