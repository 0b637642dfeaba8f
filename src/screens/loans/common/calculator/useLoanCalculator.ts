import { useState } from 'react';
import { useDebouncedValue } from '#/components/hooks/useDebouncedValue';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { applyMinTenor } from '#/domain/loans/application/minTenor';
import type { LoanSetup } from '../application/useLoanSetup';
import { useGetLoanCalculatorPricingUseCase } from '../pricing/pricingRepositories';
import { useFetchBatchPricingOnUnmountUseCase } from '../pricing/useFetchBatchPricingOnUnmountUseCase';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    cash_loan_max_amount_per_tenor: true;
    cash_loan_buffer_factor: true;
  }
}

const DEFAULT_AMOUNT = 20_000;
const SETTLING_TIME = 200;

/** Keeps what the customer chose, and derives the tenor and the price. A price always belongs to what is shown. */
export function useLoanCalculator(
  { loanType, range, loanAmounts, boost }: LoanSetup,
  initial: { amount: number; tenor: number } | undefined,
) {
  const hasTenorLimits = useIsCustomerFeatureFlagEnabled('cash_loan_max_amount_per_tenor');
  const hasBufferFactor = useIsCustomerFeatureFlagEnabled('cash_loan_buffer_factor');
  const [amount, setAmount] = useState<number | undefined>(
    initial?.amount ?? Math.min(Math.max(DEFAULT_AMOUNT, range.min), range.max),
  );
  const [chosenTenor, setTenor] = useState(initial?.tenor ?? range.defaultTenor);
  const [isTenorBoxesVisible, setIsTenorBoxesVisible] = useState(range.tenors.includes(chosenTenor));

  const isSettled = useDebouncedValue(amount, SETTLING_TIME) === amount;
  const isInRange = amount !== undefined && range.min <= amount && amount <= range.max;
  const { shortest, tenor, isAffordable } = applyMinTenor({
    ...range,
    amount: isInRange ? amount : undefined,
    tenor: chosenTenor,
    bufferFactor: hasBufferFactor ? boost?.maxToBorrowBufferFactorInterest : undefined,
    loanAmounts: hasTenorLimits ? loanAmounts : undefined,
    offeredTenors: isTenorBoxesVisible ? range.tenors : undefined,
  });

  const loanAmount = isSettled && isInRange ? amount : undefined;
  const settledTenor = useDebouncedValue(tenor, isTenorBoxesVisible ? 0 : SETTLING_TIME);
  const { data, error, refetch } = useGetLoanCalculatorPricingUseCase({
    loanType,
    amount: loanAmount,
    tenor: settledTenor,
  });
  useFetchBatchPricingOnUnmountUseCase({ loanType, loanAmount, tenor: settledTenor });

  const priceOf = (months: number) => data?.batchPricing.pricings.find((entry) => entry.tenor === months);
  const pricing = priceOf(tenor) ?? (data?.pricing?.tenor === tenor ? data.pricing : undefined);
  return {
    amount,
    setAmount,
    tenor,
    setTenor,
    shortest,
    isTenorBoxesVisible,
    isOutOfRange: isSettled && !isInRange,
    isAffordable,
    pricing: isAffordable ? pricing : undefined,
    hasPricingError: Boolean(error) && loanAmount !== undefined && !pricing,
    refetch,
    cells: range.tenors.map((months) => ({
      tenor: months,
      isAvailable: months >= shortest,
      monthlyRepaymentAmount: priceOf(months)?.monthlyRepaymentAmount,
    })),
    toggleBoxes() {
      if (!isTenorBoxesVisible) setTenor(range.tenors.find((months) => months >= tenor) ?? tenor);
      setIsTenorBoxesVisible(!isTenorBoxesVisible);
    },
  };
}
