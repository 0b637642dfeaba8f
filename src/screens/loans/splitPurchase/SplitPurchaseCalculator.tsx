/*
 * Prices the selected purchases and passes the result to the shared tenor calculator, with a
 * summary of the selection inside it.
 */
import { LoanType } from '#/domain/loans/loanTypes';
import type { PricedLoan } from '../common/calculator/PricedLoan';
import { TenorCalculator } from '../common/calculator/TenorCalculator';
import { SelectionSummary } from './SelectionSummary';
import { type Selection, totalOf, useSelectionPricing } from './selection';

/**
 * The promotion step takes these props too, so the flow can hand one object to either page.
 */
export type TenorChoiceProps = {
  selection: Selection;
  initialTenor: number | undefined;
  onNextPress: (loan: PricedLoan) => void;
};

export function SplitPurchaseCalculator({ selection, ...choice }: TenorChoiceProps) {
  // The query result is passed on whole, without waiting for its data here.
  const table = useSelectionPricing(selection);
  return (
    <TenorCalculator
      {...choice}
      loanType={LoanType.SPLIT_PURCHASE}
      amount={totalOf(selection)}
      table={table}
      minTenor={0}
    >
      <SelectionSummary selection={selection} />
    </TenorCalculator>
  );
}
