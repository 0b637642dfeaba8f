import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import type { Numeric } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { useHideAccountBalance } from './useHideAccountBalance';

/** Writes an amount, or its mask while the customer hides their balances. */
export function useShownAmount() {
  const { hasHiddenAccountBalance } = useHideAccountBalance();
  return (amount: Numeric | null | undefined, currency: string) =>
    hasHiddenAccountBalance ? `${HIDDEN_AMOUNT} ${currency}` : amountWithCurrency(amount, currency);
}
