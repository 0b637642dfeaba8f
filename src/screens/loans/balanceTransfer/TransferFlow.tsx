import './texts';
import { type ReactNode, useState } from 'react';
import { StepTransition } from '#/components/flowController/StepTransition';
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { floatToPercent } from '#/components/numbers/percentages';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import type { BillPayeeFragment } from '#/domain/bills/billRecords.generated';
import { type BillMerchant, getEpscoTranslation } from '#/domain/bills/merchants/merchantTerms';
import type { LoanEnding } from '../common/application/loanEndings';
import { useApplyOnLine } from '../common/application/useApplyOnLine';
import type { PricedLoan } from '../common/calculator/PricedLoan';
import { LoanErrorPage } from '../common/errors/LoanOnCardErrorScreen';
import { Intro } from '../common/intro/Intro';
import { toPricingInput } from '../common/pricing/toPricingInput';
import {
  balanceTransferStepOrder,
  getDirection,
  BalanceTransferSteps as Steps,
} from '../common/state/balanceTransferSteps';
import { toLoanName } from '../common/steps/CashLocAddName';
import { LoanFlowFrame } from '../common/steps/LoanFlowFrame';
import { LoanNameStep } from '../common/steps/LoanNameStep';
import { LoanOnCardLegal, useLoanConsents } from '../common/steps/LoanOnCardLegal';
import { progressOf } from '../common/steps/progressOf';
import { AmountStep } from './amount/AmountStep';
import type { TransferLimits } from './amount/amountChecks';
import { BalanceTransferCalculator } from './amount/BalanceTransferCalculator';
import { AccountName } from './merchant/AccountName';
import { ChooseBillType } from './merchant/ChooseBillType';
import { ChooseMerchant } from './merchant/ChooseMerchant';
import { Confirmation } from './outcome/Confirmation';
import { RejectionAlert } from './outcome/RejectionAlert';
import { TransferEnding } from './outcome/TransferEnding';
import { type TransferProduct, transferApplicationOf } from './TransferProduct';
import { type ChosenBill, chooseBill } from './transferChoices';

export type TransferSetup = {
  merchants: readonly BillMerchant[];
  payees: readonly BillPayeeFragment[];
  limits: TransferLimits;
};

type Props = {
  product: TransferProduct;
  setup: TransferSetup;
  refetchSetup: () => Promise<void>;
  step: Steps;
  moveTo: (step: Steps) => void;
  /** Nothing on the first step. */
  goBack: (() => void) | undefined;
};

const LAST_STEPS: Partial<Record<LoanEnding['status'], Steps>> = {
  SUCCESS: Steps.SUCCESS,
  DECLINE: Steps.DECLINED,
  OBSTACLE: Steps.DECLINED,
  UNKNOWN_ERROR: Steps.ERROR,
};

export function TransferFlow({ product, setup, refetchSetup, step, moveTo, goBack }: Props) {
  const t = useTranslation();
  const locale = useLocale();
  const { loanType } = product;
  const { merchants, payees, limits } = setup;
  const [chosen, setChosen] = useState<ChosenBill>();
  const [amount, setAmount] = useState<number>();
  const [priced, setPriced] = useState<PricedLoan>();
  const [typedName, setName] = useState<string>();
  const consents = useLoanConsents();
  const { submission, ending, refusal } = useApplyOnLine(loanType, transferApplicationOf(product), ({ status }) => {
    const last = LAST_STEPS[status];
    if (last) moveTo(last);
  });
  const name = typedName ?? toLoanName(getEpscoTranslation(locale, chosen?.merchant.merchantName));

  function choose(merchant: BillMerchant | undefined, payee: BillPayeeFragment | undefined) {
    const choice = chooseBill(merchants, merchant, payee);
    if (!choice) return;
    setChosen(choice.chosen);
    moveTo(choice.next);
  }

  const submit = ({ merchant, bill, billAccount }: ChosenBill, loan: PricedLoan) =>
    submission.submit({
      ...consents,
      merchantNo: merchant.merchantNo,
      billTypeCode: bill?.typeCode,
      billAccount,
      amount: loan.amount,
      tenor: loan.pricing.tenor,
      pricing: toPricingInput(loan.pricing),
      loanName: name,
    });

  function correct(wrongStep: Steps) {
    void refetchSetup();
    moveTo(wrongStep);
  }

  const entry = { product, limits, amount, onChange: setAmount };
  const bodies: Partial<Record<Steps, ReactNode>> = {
    INTRO: (
      <Intro
        loanType={loanType}
        image={product.image}
        introTitle={t(product.intro.title)}
        introDescription={t(product.intro.description, {
          months: limits.loan.holidayMonths,
          fee: floatToPercent(limits.loan.feeRate),
        })}
        onPressNext={() => moveTo(Steps.CHOOSE_MERCHANT)}
      />
    ),
    CHOOSE_MERCHANT: <ChooseMerchant merchants={merchants} payees={payees} initial={chosen} onNext={choose} />,
    CHOOSE_BILL: chosen && (
      <ChooseBillType
        merchant={chosen.merchant}
        defaultBill={chosen.bill}
        onNext={(bill) => {
          setChosen({ ...chosen, bill });
          moveTo(Steps.AMOUNT);
        }}
      />
    ),
    AMOUNT: chosen && <AmountStep {...entry} chosen={chosen} onNext={() => moveTo(Steps.CALCULATION)} />,
    CALCULATION: chosen && (
      <BalanceTransferCalculator
        {...entry}
        chosen={chosen}
        initialTenor={priced?.pricing.tenor}
        onNext={(loan) => {
          setPriced(loan);
          moveTo(Steps.ACCOUNT_NAME);
        }}
      />
    ),
    ACCOUNT_NAME: chosen && (
      <AccountName
        chosen={chosen}
        onNext={(billAccount) => {
          setChosen({ ...chosen, billAccount });
          moveTo(Steps.LOAN_NAME);
        }}
      />
    ),
    LOAN_NAME: (
      <LoanNameStep
        loanType={loanType}
        name={name}
        onChange={setName}
        onNextPress={() => moveTo(Steps.TERMS_AND_CONDITIONS)}
      />
    ),
    TERMS_AND_CONDITIONS: <LoanOnCardLegal loanType={loanType} onNextPress={() => moveTo(Steps.CONFIRMATION)} />,
    CONFIRMATION: chosen && priced && (
      <Confirmation
        {...priced}
        loanType={loanType}
        name={name}
        chosen={chosen}
        terms={limits.loan}
        isSubmitting={submission.isSubmitting}
        onConfirm={() => submit(chosen, priced)}
      />
    ),
  };

  function lastPage() {
    if (ending && chosen) return <TransferEnding product={product} ending={ending} chosen={chosen} />;
    // Another phone may have borrowed or spent what was left.
    const isAllSpent = step === Steps.AMOUNT && limits.loan.maxAmount < limits.loan.minAmount;
    return isAllSpent && <LoanErrorPage reason="NOT_ENOUGH_MONEY_TO_BORROW" />;
  }

  return (
    <LoanFlowFrame
      title={t(product.title)}
      faqTag={FaqMainTags.LENDING_INSTANT_CLEAR}
      progress={progressOf<Steps>(step, balanceTransferStepOrder)}
      submission={submission}
      amount={priced?.amount}
      lastPage={lastPage()}
      onBack={goBack}
      onClose={NavigationService.goBack}
    >
      <StepTransition step={step} getDirection={getDirection}>
        {bodies[step]}
      </StepTransition>
      <RejectionAlert {...refusal} product={product} bill={chosen?.bill} onCorrect={correct} />
    </LoanFlowFrame>
  );
}
