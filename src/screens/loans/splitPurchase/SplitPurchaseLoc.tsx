/*
 * Runs the split purchase application as one screen whose steps are state rather than navigation.
 * The selection, the priced loan, the typed name and the consents are held here, and each step
 * receives what it needs and reports back through callbacks. Choosing a plan leads to naming the
 * loan, then the later steps, and confirming submits everything collected. The result comes back
 * as an ending, which supplies the last page, or as a refusal, which feeds a popup.
 */
import './texts';
import { type ReactNode, useState } from 'react';
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { LoanType } from '#/domain/loans/loanTypes';
import { useApplyOnLine } from '../common/application/useApplyOnLine';
import type { PricedLoan } from '../common/calculator/PricedLoan';
import { LoanOnCardConfirmation } from '../common/confirmation/LoanOnCardConfirmation';
import { LoanRefusalPopup } from '../common/errors/LoanRefusalPopup';
import { haveTermsChanged } from '../common/errors/loanErrorCodes';
import { toPricingInput } from '../common/pricing/toPricingInput';
import { SplitPurchaseLocSteps as Steps } from '../common/state/loanSteps';
import { toLoanName } from '../common/steps/CashLocAddName';
import { LoanFlowFrame } from '../common/steps/LoanFlowFrame';
import { LoanNameStep } from '../common/steps/LoanNameStep';
import { LoanOnCardLegal, useLoanConsents } from '../common/steps/LoanOnCardLegal';
import { progressOf } from '../common/steps/progressOf';
import { SplitPurchaseCalculator } from './SplitPurchaseCalculator';
import { SplitPurchaseEnding } from './SplitPurchaseEnding';
import { SplitPurchaseFreeInstalmentPromotion } from './SplitPurchaseFreeInstalmentPromotion';
import { SplitPurchaseIntro } from './SplitPurchaseIntro';
import { SplitPurchaseLocEligibleList } from './SplitPurchaseLocEligibleList';
import { idsOf, type Selection } from './selection';
import { splitPurchaseApplication } from './splitPurchaseApplication';
import { formStepsOf } from './splitPurchaseSteps';
import type { EligiblePurchases } from './useEligiblePurchases';

const loanType = LoanType.SPLIT_PURCHASE;

type Props = {
  purchases: EligiblePurchases;
  initialSelection: Selection;
  hasPromotion: boolean;
  skipsIntro: boolean;
  onStartOver: () => void;
};

export function SplitPurchaseLoc({ purchases, initialSelection, hasPromotion, skipsIntro, onStartOver }: Props) {
  const t = useTranslation();
  const [wantsOtherTenors, setWantsOtherTenors] = useState(false);
  // The step list is worked out on each render, so changing wantsOtherTenors can change what comes
  // before and after the current step.
  const steps = formStepsOf(hasPromotion, wantsOtherTenors);
  // Skipping the introduction starts the flow on the second step. If the list has no second step,
  // it starts on the introduction after all.
  const [step, setStep] = useState((skipsIntro && steps[1]) || Steps.INTRO);
  const [selection, setSelection] = useState(initialSelection);
  const [priced, setPriced] = useState<PricedLoan>();
  const [typedName, setName] = useState<string>();
  const consents = useLoanConsents();
  const { submission, ending, refusal } = useApplyOnLine(loanType, splitPurchaseApplication);

  // Until something is typed, the name follows the first selected purchase. Because ?? only
  // replaces undefined or null, a customer who clears the field keeps an empty name instead of
  // getting the suggestion back.
  const name = typedName ?? toLoanName(selection[0]?.name ?? '');
  // On the first step this reads index -1, which is undefined, and the frame then gets no back
  // action.
  const previous = steps[steps.indexOf(step) - 1];
  // On the last step there is no next entry, so the step stays as it is.
  const goForward = () => setStep(steps[steps.indexOf(step) + 1] ?? step);

  function choose(loan: PricedLoan) {
    setPriced(loan);
    // Remembers which page the plan was chosen on: true for the calculator, false for the
    // promotion. The step list then matches the path just taken when the customer goes back from
    // the name.
    setWantsOtherTenors(step === Steps.CALCULATOR);
    setStep(Steps.ADD_NAME);
  }

  // The flag and the step change together, so the next render has a step list that fits the
  // calculator.
  function showOtherTenors() {
    setWantsOtherTenors(true);
    setStep(Steps.CALCULATOR);
  }

  // Takes the loan as an argument because priced is undefined until a plan is chosen; the
  // confirmation that calls this is only built once there is one.
  const submit = ({ pricing }: PricedLoan) =>
    submission.submit({
      ...consents,
      loanName: name,
      tenor: pricing.tenor,
      transactionIds: idsOf(selection),
      pricing: toPricingInput(pricing),
    });

  // Shared by the promotion and the calculator. The tenor of the last chosen plan goes back in, so
  // returning to either page can start from it.
  const choice = { selection, initialTenor: priced?.pricing.tenor, onNextPress: choose };
  // Elements are created for the steps on each render, but only the one for the current step is
  // mounted. State inside a step page is lost when the customer leaves it, so whatever must last
  // belongs in the state above.
  const bodies: Partial<Record<Steps, ReactNode>> = {
    INTRO: <SplitPurchaseIntro onNextPress={goForward} />,
    ELIGIBLE_LIST: (
      <SplitPurchaseLocEligibleList
        purchases={purchases}
        selection={selection}
        passSelectedTransactions={setSelection}
        onNextPress={goForward}
      />
    ),
    FREE_INSTALMENT_PROMOTION: <SplitPurchaseFreeInstalmentPromotion {...choice} onMoreOptions={showOtherTenors} />,
    CALCULATOR: <SplitPurchaseCalculator {...choice} />,
    ADD_NAME: <LoanNameStep loanType={loanType} name={name} onChange={setName} onNextPress={goForward} />,
    LEGAL: <LoanOnCardLegal loanType={loanType} onNextPress={goForward} />,
    CONFIRMATION: priced && (
      <LoanOnCardConfirmation
        {...priced}
        loanType={loanType}
        name={name}
        isSubmitting={submission.isSubmitting}
        onConfirm={() => submit(priced)}
      />
    ),
  };

  // Closing a refusal that says the terms have changed starts the flow over, since the pricing
  // held here no longer applies. Other refusals just close and leave the customer on the same
  // step.
  return (
    <LoanFlowFrame
      title={t('loanOnCard.splitPurchase.title')}
      faqTag={FaqMainTags.LENDING_SPLIT_PURCHASE}
      progress={progressOf(step, steps)}
      submission={submission}
      amount={priced?.amount}
      lastPage={ending && <SplitPurchaseEnding ending={ending} onSplitAnother={onStartOver} />}
      onBack={previous && (() => setStep(previous))}
      onClose={NavigationService.goBack}
    >
      {bodies[step]}
      <LoanRefusalPopup {...refusal} onClose={haveTermsChanged(refusal.errorCode) ? onStartOver : refusal.onClose} />
    </LoanFlowFrame>
  );
}
