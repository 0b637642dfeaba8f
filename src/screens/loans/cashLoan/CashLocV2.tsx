/*
 * Runs the cash loan application as one screen, from the introduction to its ending. One hook
 * holds which step is shown, another holds what was entered and how its submission went, and the
 * page for the current step is looked up in a table. Form pages report back through goForward. An
 * outcome or refusal of the submission either moves the step or is picked up by lastPage, whose
 * result the frame gets beside the form. When a refusal means that the terms have changed, the
 * setup is read again and the customer returns to the calculator.
 */
import '../common/steps/texts';
import './texts';
import { type ReactNode, useState } from 'react';
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { canBorrow } from '#/domain/loans/application/loanLimits';
import { type DebtAnswers, DeclareDebt } from '#/domain/loans/debts/DeclareDebt';
import { DocumentUploadInfo } from '#/domain/loans/documents/DocumentUploadInfo';
import { BorrowingObstaclePage } from '#/domain/loans/obstacles/BorrowingObstaclePage';
import type { LoanOutcome } from '../common/application/applyForLoan';
import { LoanApplicationStatus } from '../common/application/mapCashLocApplicationResult';
import type { LoanSetup } from '../common/application/useLoanSetup';
import { CashLocCalculator } from '../common/calculator/CashLocCalculator';
import { CashLoanConfirmation } from '../common/confirmation/CashLoanConfirmation';
import { CashLocDecline } from '../common/errors/CashLocDecline';
import { LoanOnCardError } from '../common/errors/LoanOnCardError';
import { LoanErrorPage } from '../common/errors/LoanOnCardErrorScreen';
import { LoanRefusalPopup } from '../common/errors/LoanRefusalPopup';
import { haveTermsChanged } from '../common/errors/loanErrorCodes';
import { CashLocSteps } from '../common/state/loanSteps';
import { CashLocAddName } from '../common/steps/CashLocAddName';
import { CashLocOccupationDetails } from '../common/steps/CashLocOccupationDetails';
import { LoanFlowFrame } from '../common/steps/LoanFlowFrame';
import { LoanOnCardLegal } from '../common/steps/LoanOnCardLegal';
import { LoanPurposeStep } from '../common/steps/LoanPurposeStep';
import { useUnavailableLoanNames } from '../common/steps/unavailableNames';
import { LoanOnCardLoanPending, LoanVerify } from '../common/steps/waitingPages';
import type { OfferedLoan } from '../feature';
import { CashLocIntro } from './CashLocIntro';
import { CashLocLoanSuccess } from './CashLocLoanSuccess';
import { useCashLocApplication } from './useCashLocApplication';
import { trackStepPress, useCashLocSteps } from './useCashLocSteps';

type Props = {
  setup: LoanSetup;
  offer?: OfferedLoan;
  /** What the calculator opens with, in place of the introduction. */
  startWith?: { amount: number; tenor: number };
  refetchSetup: () => Promise<void>;
  quit: () => void;
};

export function CashLocV2({ setup, offer, startWith, refetchSetup, quit }: Props) {
  const t = useTranslation();
  const { loanType, creditAccountId } = setup;
  // A starting amount counts as an offer not yet taken, so the flow opens on the calculator, or on
  // the debts if these must be declared first. A real offer takes precedence over it.
  const { step, progress, goTo, goForward, goBack, declareAgain, chooseAgain } = useCashLocSteps(
    setup,
    offer ?? (startWith && { isTaken: false }),
  );
  // Once set, it also keeps the confirmation in its submitting state, so the button doesn't come
  // back to life between the answer and the next page.
  const [outcome, setOutcome] = useState<LoanOutcome>();
  // The whole state pair lives here and is handed down, so the answers outlast the debt page when
  // the customer moves on and comes back.
  const debtAnswers = useState<DebtAnswers>({});
  const reservedNames = useUnavailableLoanNames(loanType);

  // An approval or a rejection moves no step, because lastPage reads the stored outcome. A
  // counter-offer replaces this screen, while verification and a pending result need a step of
  // their own. No result at all counts as pending.
  const application = useCashLocApplication(setup, offer, (result) => {
    setOutcome(result);
    if (result?.loanOfferId) {
      NavigationService.replace(Routes.LoanOnCardCounterOfferScreen, {
        loanOfferId: result.loanOfferId,
        onDismiss: quit,
      });
    }
    if (result?.status === LoanApplicationStatus.VERIFY) goTo(CashLocSteps.VERIFY);
    if (!result || result.status === LoanApplicationStatus.PENDING) goTo(CashLocSteps.LOAN_PENDING);
  });
  const { priced, name, refusal, obstacles, popup, submission } = application;

  // The order decides: refusals and outcomes go before the step, so an approval stored while the
  // step is LOAN_PENDING is shown in place of the waiting page. Undefined means that the form goes
  // on.
  function lastPage() {
    if (refusal?.shownAs === 'error') return <LoanOnCardError onPressClose={quit} />;
    if (obstacles.length > 0) return <BorrowingObstaclePage reasons={obstacles} onClose={quit} />;
    if (outcome?.status === LoanApplicationStatus.REJECTED) return <CashLocDecline onPressClose={quit} />;
    if (outcome?.status === LoanApplicationStatus.APPROVED)
      return <CashLocLoanSuccess loan={outcome.loan} onDonePress={quit} />;
    if (step === CashLocSteps.LOAN_PENDING) return <LoanOnCardLoanPending loanType={loanType} onDonePress={quit} />;
    // Another phone may have borrowed or spent what was left.
    if (step === CashLocSteps.CALCULATOR && !canBorrow(setup.range)) {
      // The range is checked on the calculator step alone, so a later reading of the setup doesn't
      // end the flow for someone already past it.
      return <LoanErrorPage reason="NOT_ENOUGH_MONEY_TO_BORROW" onDismiss={quit} />;
    }
    return step === CashLocSteps.VERIFY ? <LoanVerify onNextPress={goForward} /> : undefined;
  }

  // Both results of the reading lead to chooseAgain, so a failed refetch still gets the customer
  // off the confirmation. After any other refusal the popup just closes and the step stays.
  function closePopup() {
    popup.hide();
    if (haveTermsChanged(refusal?.errorCode)) void refetchSetup().then(chooseAgain, chooseAgain);
  }

  // The keys are the step values. LOAN_PENDING and VERIFY have no entry because lastPage draws
  // them, and the confirmation stays empty until a loan is priced.
  const bodies: Partial<Record<CashLocSteps, ReactNode>> = {
    INTRO: <CashLocIntro setup={setup} onNextPress={goForward} />,
    SECURED_DEBT: (
      <DeclareDebt
        kept={debtAnswers}
        creditAccountId={creditAccountId}
        loanType={loanType}
        onSubmit={() => refetchSetup().then(goForward)}
        onDismiss={quit}
      />
    ),
    CALCULATOR: (
      <CashLocCalculator
        setup={setup}
        initial={priced ? { amount: priced.amount, tenor: priced.pricing.tenor } : startWith}
        onChangeDebts={declareAgain}
        onNextPress={(loan) => {
          // Stored before the step moves, since the confirmation and the submission read it. The
          // calculator also reopens with it after Back.
          application.setPriced(loan);
          goForward();
        }}
      />
    ),
    EMPLOYMENT_DETAILS: <CashLocOccupationDetails onNextPress={goForward} />,
    LOAN_PURPOSE: (
      <LoanPurposeStep purpose={application.purpose} onChange={application.setPurpose} onNextPress={goForward} />
    ),
    ADD_NAME: (
      <CashLocAddName
        name={name}
        title={t('loanOnCard.addName.title')}
        reservedNames={reservedNames}
        onAddNameChangeText={application.setName}
        onNextPress={() => {
          // Drops the outer spaces, so that the confirmation shows the name just as it will be
          // sent.
          application.setName(name.trim());
          goForward();
        }}
      />
    ),
    LEGAL: <LoanOnCardLegal loanType={loanType} onNextPress={goForward} />,
    CONFIRMATION: priced && (
      <CashLoanConfirmation
        setup={setup}
        name={name}
        amount={priced.amount}
        pricing={priced.pricing}
        isSubmitting={submission.isSubmitting || outcome !== undefined}
        onConfirm={() => {
          // Submitting doesn't pass through goForward, which tracks the press for the other steps.
          trackStepPress(step);
          application.submit();
        }}
      />
    ),
    DOCUMENT_UPLOAD_INFO: outcome && <DocumentUploadInfo locId={outcome.loanId} onLater={quit} />,
  };

  return (
    <LoanFlowFrame
      title={t('loanOnCard.cashLoc.title')}
      faqTag={FaqMainTags.LENDING_INSTANT_LOAN}
      progress={progress}
      submission={submission}
      amount={priced?.amount}
      lastPage={lastPage()}
      onBack={goBack}
      onClose={quit}
    >
      {bodies[step]}
      <LoanRefusalPopup
        isVisible={popup.isVisible}
        errorCode={refusal?.errorCode}
        onClose={closePopup}
        onActivateBoost={() => application.submit(true)}
      />
    </LoanFlowFrame>
  );
}
