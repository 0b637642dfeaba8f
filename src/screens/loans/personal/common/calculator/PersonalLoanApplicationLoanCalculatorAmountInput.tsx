/*
 * Wraps the numeric input so that the customer types whole units while the parent holds the full
 * amount. With a factor of 1000, typing 50 reports 50,000, and an amount of 50,000 is shown as 50.
 */
import { KRVNumericInput } from '#/components/krvNumericInput/KRVNumericInput';
import { MULTIPLY_FACTOR } from './useAmountError';

/**
 * Divided by the factor and rounded down, this caps typing: at 1000 the largest entry is 99,999.
 */
const LARGEST_AMOUNT = 99_999_999;

type Props = {
  title: string;
  amount: number | undefined;
  /**
   * Receives undefined when the field is emptied.
   */
  setAmount: (amount: number | undefined) => void;
  amountError: string | undefined;
  helperText?: string;
  /**
   * In full currency, not in typed units; null or undefined counts as 0.
   */
  minAmount?: number | null;
  /** What each typed unit stands for. */
  multiplyFactor?: number;
};

export function PersonalLoanApplicationLoanCalculatorAmountInput({
  title,
  amount,
  setAmount,
  amountError,
  helperText,
  minAmount,
  multiplyFactor = MULTIPLY_FACTOR,
}: Props) {
  return (
    <KRVNumericInput
      title={title}
      value={amount ? amount / multiplyFactor : undefined}
      decimalPlace={0}
      maxValue={Math.floor(LARGEST_AMOUNT / multiplyFactor)}
      unit={multiplyFactor === 1000 ? ',000.00' : ''}
      returnKeyType="done"
      errorMessage={amountError}
      helperText={helperText}
      isTooSmall={amount !== undefined && amount < (minAmount ?? 0)}
      onChangeNumber={(typed) => setAmount(typed === undefined ? undefined : typed * multiplyFactor)}
    />
  );
}
