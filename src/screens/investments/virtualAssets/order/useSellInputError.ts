/*
 * Judges the size of a sale against its range and the balance, and returns a short error beside
 * the input, a fuller hint about the bounds and one flag that blocks the order.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { InputMode } from './constants';
import { type FiatRangeError, useOutOfRangeInsightMessage, type VaRangeError } from './useOutOfRangeInsightMessage';

type Input = {
  asset?: string;
  vaAmount?: number;
  fiatAmount?: number;
  price?: number;
  /** What can be sold. While it is unknown, the bank checks. */
  vaBalance?: number;
  fiatDenomination: string;
  inputMode: InputMode;
  fiatRangeError?: FiatRangeError;
  vaRangeError?: VaRangeError;
};

export function useSellInputError({ vaAmount, fiatAmount, price, vaBalance, ...range }: Input) {
  const t = useTranslation();
  const { asset = '', fiatRangeError, vaRangeError } = range;
  const isInputOutOfRange = Boolean(fiatRangeError ?? vaRangeError);
  // Selling exactly the balance is allowed: 0.5 of 0.5 passes, 0.5 of 0.4 does not.
  const isBalanceTooLow = Boolean(vaAmount && vaBalance !== undefined && vaBalance < vaAmount);
  const outOfRangeInsightMessage = useOutOfRangeInsightMessage({
    ...range,
    isFiatOutOfRange: Boolean(fiatRangeError),
    isVaOutOfRange: Boolean(vaRangeError),
  });

  let amountInputErrorMessage: string | undefined;
  // A range error takes precedence, so one message shows even if the balance is too low as well.
  if (isInputOutOfRange) amountInputErrorMessage = t('investments.va.sell.input.error.invalidAmount');
  else if (isBalanceTooLow)
    amountInputErrorMessage = t('investments.va.sell.input.error.insufficientBalance', { asset });

  // `hasError` is also true without a message while the price or either amount is missing or zero.
  return {
    amountInputErrorMessage,
    isInputOutOfRange,
    outOfRangeInsightMessage,
    hasError: !price || !vaAmount || !fiatAmount || amountInputErrorMessage !== undefined,
  };
}
