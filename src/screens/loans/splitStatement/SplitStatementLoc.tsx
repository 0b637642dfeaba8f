/*
 * Runs the split statement application from the introduction to its outcome. The current step, the
 * priced loan, the name and the consents live here, because a step's page is unmounted when the
 * customer moves on. The calculator fills in the priced loan, the confirmation submits it with the
 * rest, and useApplyOnLine reports back through a submission, an ending or a refusal. An ending
 * selects the last page, while a refusal feeds the popup.
 */
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import './texts';
import { type ReactNode, useState } from 'react';
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { ImageType } from '#/designKit/theme/ImageType';
import { LoanType } from '#/domain/loans/loanTypes';
import { BorrowingObstaclePage } from '#/domain/loans/obstacles/BorrowingObstaclePage';
import type { SplittableStatementFragment } from '#/domain/loans/splitStatement/splitStatement.generated';
import { useApplyOnLine } from '../common/application/useApplyOnLine';
import type { PricedLoan } from '../common/calculator/PricedLoan';
import { LoanOnCardConfirmation } from '../common/confirmation/LoanOnCardConfirmation';
import { LoanOnCardError } from '../common/errors/LoanOnCardError';
import { LoanRefusalPopup } from '../common/errors/LoanRefusalPopup';
import { haveTermsChanged } from '../common/errors/loanErrorCodes';
import { SplitDecline } from '../common/errors/SplitDecline';
import { Intro } from '../common/intro/Intro';
import { toPricingInput } from '../common/pricing/toPricingInput';
import { LoanFlowFrame } from '../common/steps/LoanFlowFrame';
import { LoanNameStep } from '../common/steps/LoanNameStep';
import { LoanOnCardLegal, useLoanConsents } from '../common/steps/LoanOnCardLegal';
import { progressOf } from '../common/steps/progressOf';
import { LoanDocumentsNeeded, LoanOnCardLoanPending } from '../common/steps/waitingPages';
import { describeSplit } from './describeSplit';
import { SplitStatementCalculator } from './SplitStatementCalculator';
import { SplitStatementEligibleAmount } from './SplitStatementEligibleAmount';
import { SplitStatementSuccess } from './SplitStatementSuccess';
import { splitStatementApplication } from './splitStatementApplication';
import { SplitStatementStep } from './splitStatementSteps';

/**
 * The order in which SplitStatementStep declares its members is the order of the flow, for moving
 * forward and back as well as for the progress. The order of the entries in `bodies` has no
 * influence.
 */
const STEPS = Object.values(SplitStatementStep);
const loanType = LoanType.SPLIT_STATEMENT;
const quit = () => NavigationService.goBack();

type Props = { statement: SplittableStatementFragment; onTermsChanged: () => void };

export function SplitStatementLoc({ statement, onTermsChanged }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const [step, setStep] = useState<SplitStatementStep>(SplitStatementStep.INTRODUCTION);
  // Undefined until the calculator is completed. It survives going back, so the calculator can
  // reopen with the same amount and tenor.
  const [priced, setPriced] = useState<PricedLoan>();
  const [name, setName] = useState('');
  const consents = useLoanConsents();
  const { submission, ending, refusal } = useApplyOnLine(loanType, splitStatementApplication);

  // On the first step the index is 0 - 1 = -1, which yields undefined, so the frame gets no back
  // handler.
  const previous = STEPS[STEPS.indexOf(step) - 1];
  // Past the last step the lookup gives undefined and the flow stays where it is.
  const goForward = () => setStep(STEPS[STEPS.indexOf(step) + 1] ?? step);

  // Gives undefined while there is no ending. A status without a branch of its own falls through
  // to the pending page, so a newly added one would show up there until it is handled.
  function lastPage() {
    if (ending?.status === 'SUCCESS') return <SplitStatementSuccess loan={ending.loan} statement={statement} />;
    if (ending?.status === 'DECLINE') return <SplitDecline />;
    if (ending?.status === 'OBSTACLE') return <BorrowingObstaclePage reasons={ending.reasons} onClose={quit} />;
    if (ending?.status === 'UNKNOWN_ERROR') return <LoanOnCardError onPressClose={quit} />;
    if (ending?.status === 'DOCUMENTS_NEEDED')
      return <LoanDocumentsNeeded loanType={loanType} loanId={ending.loanId} />;
    return ending && <LoanOnCardLoanPending loanType={loanType} onDonePress={quit} />;
  }

  // The explanation is worked out again from the priced amount, so it matches what is submitted
  // and not the full eligible amount.
  function confirmationOf({ amount, pricing }: PricedLoan) {
    const { type, values } = describeSplit(statement, amount, dates);
    const { statementId } = statement;
    return (
      <LoanOnCardConfirmation
        loanType={loanType}
        name={name}
        amount={amount}
        pricing={pricing}
        extraKeyValues={[{ iconName: 'statement', description: t(`loanOnCard.splitStatement.rest.${type}`, values) }]}
        isSubmitting={submission.isSubmitting}
        onConfirm={() =>
          submission.submit({ ...consents, statementId, amount, loanName: name, pricing: toPricingInput(pricing) })
        }
      />
    );
  }

  // These elements are created on each render, but just the one for the current step is mounted.
  // The Record type makes a missing step a compile error.
  const bodies: Record<SplitStatementStep, ReactNode> = {
    INTRODUCTION: (
      <Intro
        loanType={loanType}
        image={ImageType.payByCredit}
        introTitle={t('loanOnCard.splitStatement.intro.title')}
        introDescription={t('loanOnCard.splitStatement.intro.description')}
        onPressNext={goForward}
      />
    ),
    ELIGIBLE_AMOUNT: <SplitStatementEligibleAmount statement={statement} onNextPress={goForward} />,
    CALCULATOR: (
      <SplitStatementCalculator
        statement={statement}
        initial={priced}
        onNextPress={(loan) => {
          // Stored before moving on because CONFIRMATION renders nothing without a priced loan.
          setPriced(loan);
          goForward();
        }}
      />
    ),
    ADD_NAME: <LoanNameStep loanType={loanType} name={name} onChange={setName} onNextPress={goForward} />,
    TNC: <LoanOnCardLegal loanType={loanType} onNextPress={goForward} />,
    CONFIRMATION: priced && confirmationOf(priced),
  };

  // In the refusal popup, onClose comes after the spread and so replaces the one in `refusal`. If
  // the terms have changed, closing it restarts the flow through the parent, since the statement
  // held here is no longer current; other refusals close in their usual way.
  return (
    <LoanFlowFrame
      title={t('loanOnCard.splitStatement.title')}
      faqTag={FaqMainTags.LENDING}
      progress={progressOf(step, STEPS)}
      submission={submission}
      // An earlier application for this statement may have been for another amount.
      amount={submission.page?.startsWith('earlier') ? undefined : priced?.amount}
      lastPage={lastPage()}
      onBack={previous && (() => setStep(previous))}
      onClose={quit}
    >
      {bodies[step]}
      <LoanRefusalPopup {...refusal} onClose={haveTermsChanged(refusal.errorCode) ? onTermsChanged : refusal.onClose} />
    </LoanFlowFrame>
  );
}
