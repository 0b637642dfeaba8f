/*
 * Runs the whole top-up, from declaring debts to the bank's answer. `step` selects a body, and the
 * order of steps comes from `topUpSteps`. `useCashLocApplication` holds what the customer has
 * chosen and sends it; its result is kept as `outcome` and can move the step. `lastPage` picks the
 * pages for refusals, endings and waiting. Leaving calls `finish` or `quit`, depending on whether
 * the bank has the application.
 */
import './texts';
import { type ReactNode, useState } from 'react';
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { useTranslation } from '#/core/texts/useTranslation';
import { canBorrow } from '#/domain/loans/application/loanLimits';
import { type DebtAnswers, DeclareDebt } from '#/domain/loans/debts/DeclareDebt';
import { DocumentUploadInfo } from '#/domain/loans/documents/DocumentUploadInfo';
import { BorrowingObstaclePage } from '#/domain/loans/obstacles/BorrowingObstaclePage';
import { useCashLocApplication } from '../cashLoan/useCashLocApplication';
import type { LoanOutcome } from '../common/application/applyForLoan';
import { LoanApplicationStatus } from '../common/application/mapCashLocApplicationResult';
import type { LoanSetup } from '../common/application/useLoanSetup';
import { CashLoanConfirmation } from '../common/confirmation/CashLoanConfirmation';
import { LoanOnCardError } from '../common/errors/LoanOnCardError';
import { LoanErrorPage } from '../common/errors/LoanOnCardErrorScreen';
import { LoanRefusalPopup } from '../common/errors/LoanRefusalPopup';
import { haveTermsChanged } from '../common/errors/loanErrorCodes';
import { TopUpLocSteps as Steps } from '../common/state/loanSteps';
import { CashLocOccupationDetails } from '../common/steps/CashLocOccupationDetails';
import { LoanFlowFrame } from '../common/steps/LoanFlowFrame';
import { LoanNameStep } from '../common/steps/LoanNameStep';
import { LoanOnCardLegal } from '../common/steps/LoanOnCardLegal';
import { LoanPurposeStep } from '../common/steps/LoanPurposeStep';
import { progressOf } from '../common/steps/progressOf';
import { LoanOnCardLoanPending, LoanVerify } from '../common/steps/waitingPages';
import type { OfferedLoan } from '../feature';
import { TopUpCalculator } from './TopUpCalculator';
import { TopUpIntro } from './TopUpIntro';
import { TopUpSummary } from './TopUpSummary';
import { TopUpLoanSuccess, TopUpLocDecline } from './topUpEndings';
import type { TopUpFigures } from './topUpFigures';
import { firstStepOf, formStepsOf, nextStepOf, previousStepOf } from './topUpSteps';

type Props = {
  setup: LoanSetup;
  topUp: TopUpFigures;
  offer?: OfferedLoan;
  /**
   * Replaces `setup` through the parent. It may reject, which the callers below have to reckon
   * with.
   */
  refetchSetup: () => Promise<void>;
  /**
   * Leaves while there is no application under way, or after a refusal.
   */
  quit: () => void;
  /** Leaves once the bank has the application. */
  finish: () => void;
};

export function TopUpLoc({ setup, topUp, offer, refetchSetup, quit, finish }: Props) {
  const t = useTranslation();
  const { loanType, creditAccountId } = setup;
  // The setup as it was on entry, kept so that the order of steps holds still through a refetch.
  // If declaring debts turned `needsDebts` off in the live setup, the first declaration would look
  // like a repeated one and skip `INTRO`.
  const [conditions] = useState(setup);
  // Worked out once, on the first render; a later change of `offer` doesn't move the customer.
  const [step, setStep] = useState(() => firstStepOf(conditions, offer));
  const [outcome, setOutcome] = useState<LoanOutcome>();
  // The whole pair of value and setter. It is held here because the debts page is unmounted when
  // the step changes, and the answers would go with it.
  const debtAnswers = useState<DebtAnswers>({});

  // Called with the result of an application, or with nothing if there is none to show. An
  // approval or a rejection leaves the step alone, as `lastPage` reads those from `outcome`.
  const application = useCashLocApplication(setup, offer, (result) => {
    setOutcome(result);
    if (result?.status === LoanApplicationStatus.VERIFY) setStep(Steps.VERIFY);
    // A missing result counts as pending, so the customer is told to wait and not that it failed.
    if (!result || result.status === LoanApplicationStatus.PENDING) setStep(Steps.LOAN_PENDING);
  });
  const { priced, name, refusal, obstacles, popup, submission } = application;

  // From the calculator, whoever has declared their debts already can do so again.
  const isDeclaringAgain = step === Steps.SECURED_DEBT && !conditions.needsDebts;
  // The detour starts and ends at the calculator, whatever the usual neighbours of the debts step
  // are.
  const previous = isDeclaringAgain ? Steps.CALCULATOR : previousStepOf(step, conditions);
  const next = isDeclaringAgain ? Steps.CALCULATOR : nextStepOf(step, conditions);
  // A late answer moves nothing once the customer has gone back.
  const goForward = () => setStep((current) => (current === step ? next : current));
  const chooseAgain = () => setStep(Steps.CALCULATOR);
  const isRejected = outcome?.status === LoanApplicationStatus.REJECTED;
  // The step is checked too because a missing result leaves `outcome` undefined although the
  // application may have reached the bank. A rejection counts as quitting.
  const leave = (outcome && !isRejected) || step === Steps.LOAN_PENDING ? finish : quit;

  // The order decides: a refusal or an obstacle comes before any outcome, and an outcome before
  // the pages that depend on the step. It returns undefined while an ordinary step is showing.
  function lastPage() {
    if (refusal?.shownAs === 'error') return <LoanOnCardError onPressClose={quit} />;
    if (obstacles.length > 0) return <BorrowingObstaclePage reasons={obstacles} onClose={quit} />;
    if (isRejected) return <TopUpLocDecline onPressClose={quit} />;
    if (outcome?.status === LoanApplicationStatus.APPROVED) {
      return <TopUpLoanSuccess loan={outcome.loan} onDonePress={finish} />;
    }
    if (step === Steps.LOAN_PENDING) return <LoanOnCardLoanPending loanType={loanType} onDonePress={finish} />;
    // Another phone may have borrowed or spent what was left.
    if (step === Steps.CALCULATOR && !canBorrow(setup.range)) {
      // This looks at the live `setup` and not at `conditions`, so a refetch can close the
      // calculator when nothing is left to borrow.
      return <LoanErrorPage reason="NOT_ENOUGH_MONEY_TO_BORROW" onDismiss={quit} />;
    }
    return step === Steps.VERIFY ? <LoanVerify onNextPress={goForward} /> : undefined;
  }

  // Most refusals just close. If the terms have changed, the price the customer saw no longer
  // holds, so they go back to the calculator with fresh figures.
  function closePopup() {
    popup.hide();
    if (!haveTermsChanged(refusal?.errorCode)) return;
    // Cached prices are dropped before the calculator returns, or it could offer the outdated ones
    // again.
    invalidateCacheAndRefetchQueries(['topupLocBatchPricingV2', 'topupLocPricingV2']);
    // `chooseAgain` handles success and failure alike, so a failed refetch still leads to the
    // calculator and leaves no unhandled rejection.
    void refetchSetup().then(chooseAgain, chooseAgain);
  }

  // All elements are created on each render, but just the one for the current step is mounted.
  // `VERIFY` and `LOAN_PENDING` have no entry, since `lastPage` draws them. Bodies that need
  // `priced` or `outcome` stay empty without it.
  const bodies: Partial<Record<Steps, ReactNode>> = {
    SECURED_DEBT: (
      <DeclareDebt
        kept={debtAnswers}
        creditAccountId={creditAccountId}
        loanType={loanType}
        onSubmit={() => refetchSetup().then(goForward)}
        onDismiss={quit}
      />
    ),
    INTRO: <TopUpIntro topUp={topUp} onNextPress={goForward} />,
    CALCULATOR: (
      <TopUpCalculator
        setup={setup}
        topUp={topUp}
        initial={priced}
        onChangeDebts={conditions.needsDebts ? undefined : () => setStep(Steps.SECURED_DEBT)}
        onNextPress={(loan) => {
          // The loan has to be stored along with the move, because the summary and the
          // confirmation show nothing without `priced`.
          application.setPriced(loan);
          goForward();
        }}
      />
    ),
    EMPLOYMENT_DETAILS: <CashLocOccupationDetails onNextPress={goForward} />,
    TOP_UP_SUMMARY: priced && <TopUpSummary topUp={topUp} priced={priced} onNextPress={goForward} />,
    LOAN_PURPOSE: (
      <LoanPurposeStep purpose={application.purpose} onChange={application.setPurpose} onNextPress={goForward} />
    ),
    ADD_NAME: <LoanNameStep loanType={loanType} name={name} onChange={application.setName} onNextPress={goForward} />,
    LEGAL: <LoanOnCardLegal loanType={loanType} onNextPress={goForward} />,
    CONFIRMATION: priced && (
      <CashLoanConfirmation
        setup={setup}
        name={name}
        amount={priced.amount}
        pricing={priced.pricing}
        isSubmitting={submission.isSubmitting}
        onConfirm={() => application.submit()}
      />
    ),
    DOCUMENT_UPLOAD_INFO: outcome && <DocumentUploadInfo locId={outcome.loanId} onLater={finish} />,
  };

  // Without a previous step `onBack` is undefined. The popup sits beside the body, so closing it
  // returns to the same step unless `closePopup` moves on.
  return (
    <LoanFlowFrame
      title={t('loanOnCard.topUp.title')}
      faqTag={FaqMainTags.LENDING_INSTANT_LOAN}
      progress={progressOf(step, formStepsOf(conditions))}
      submission={submission}
      amount={priced?.amount}
      lastPage={lastPage()}
      onBack={previous && (() => setStep(previous))}
      onClose={leave}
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
