/*
 * Shows the loan calculator for a top-up, with two more figures under the chosen amount: the
 * additional funds and the cost of closing the old loans. Both figures have a tooltip that opens a
 * drawer. The amount itself lives in `CashLocCalculator`, which hands it to `getExtraCells`, and
 * the priced loan leaves through `onNextPress`.
 */
import './texts';
import '../common/confirmation/texts';
import { useState } from 'react';
import { inHkd } from '#/components/numbers/inHkd';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { LoanIllustrationTooltipTypes as Tooltips } from '#/domain/loans/loanTypes';
import type { LoanSetup } from '../common/application/useLoanSetup';
import { CashLocCalculator } from '../common/calculator/CashLocCalculator';
import type { PricedLoan } from '../common/calculator/PricedLoan';
import { TopUpEarlyClosureFeeDrawer } from './drawers/TopUpEarlyClosureFeeDrawer';
import { TopUpNewLoanAmountDrawer } from './drawers/TopUpNewLoanAmountDrawer';
import { additionalFundsOf, type TopUpFigures } from './topUpFigures';

type Props = {
  setup: LoanSetup;
  topUp: TopUpFigures;
  /**
   * Undefined until a loan has been priced; afterwards it brings back the earlier amount and
   * tenor.
   */
  initial: PricedLoan | undefined;
  onChangeDebts?: () => void;
  onNextPress: (loan: PricedLoan) => void;
};

export function TopUpCalculator({ setup, topUp, initial, onChangeDebts, onNextPress }: Props) {
  const t = useTranslation();
  // The amount at the time the tooltip was pressed. The drawer is rendered out here, where the
  // calculator's current amount isn't known.
  const [explained, setExplained] = useState(0);
  const parts = useIsVisible();
  const fees = useIsVisible();

  function explain(amount: number) {
    setExplained(amount);
    parts.show();
  }

  // Without an amount the cells are worked out for 0. The closure cost comes from `topUp` and
  // stays the same whatever the amount.
  const getExtraCells = (amount = 0) => [
    {
      label: t('loanOnCard.confirmation.header.additionalFund'),
      value: inHkd(additionalFundsOf(topUp, amount)),
      tooltip: { type: Tooltips.NEW_LOAN_AMOUNT, onPress: () => explain(amount) },
    },
    {
      label: t('loanOnCard.topUp.earlyClosureFee'),
      value: inHkd(topUp.closureCost),
      tooltip: { type: Tooltips.EARLY_CLOSURE_FEE, onPress: fees.show },
    },
  ];

  return (
    <>
      <CashLocCalculator
        setup={setup}
        initial={initial && { amount: initial.amount, tenor: initial.pricing.tenor }}
        getExtraCells={getExtraCells}
        onChangeDebts={onChangeDebts}
        onNextPress={onNextPress}
      />
      <TopUpNewLoanAmountDrawer topUp={topUp} amount={explained} isVisible={parts.isVisible} onDismiss={parts.hide} />
      <TopUpEarlyClosureFeeDrawer topUp={topUp} isVisible={fees.isVisible} onDismiss={fees.hide} />
    </>
  );
}
