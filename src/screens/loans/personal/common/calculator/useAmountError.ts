/*
 * Chooses the error text for an entered loan amount, or undefined when there is nothing to report.
 * With a factor of 1000 and a range of 5,000 to 200,000, 5,500 fails as no multiple, 4,000 fails
 * the range and 200,000 passes.
 */
import './texts';
import { formatDecimal } from '#/components/numbers/decimalText';
import { roundDownToThousands } from '#/components/numbers/rounding';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';

export const MULTIPLY_FACTOR = 1000;

type AmountRange = { min?: number | null; max?: number | null };

const isCashLoanAmountMultipleOf = (amount: number, factor: number) => amount % factor === 0;

export function useAmountError(amount: number | undefined, range: AmountRange | undefined, factor = MULTIPLY_FACTOR) {
  const t = useTranslation();
  const currency = CurrencyCode.HKD;
  // No message appears while the amount or either limit is missing or 0, so undefined does not
  // prove the amount valid.
  if (!amount || !range?.min || !range.max) return undefined;
  if (factor > 1 && !isCashLoanAmountMultipleOf(amount, factor)) {
    return t('personalLoan.balcon.application.calculator.error.multiplyBy', {
      currency,
      multiplyFactor: formatDecimal(factor),
    });
  }
  if (amount >= range.min && amount < range.max + 1) return undefined;
  return t('personalLoan.balcon.application.calculator.error.amount', {
    currency,
    minAmount: formatDecimal(roundDownToThousands(range.min)),
    maxAmount: formatDecimal(roundDownToThousands(range.max)),
  });
}
