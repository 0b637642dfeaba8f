/*
 * Shows one total in one of three states: a skeleton while loading, nothing if the amount is
 * unknown, and otherwise the amount, masked when balances are hidden.
 */
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { type AmountOptions, BalanceAmount } from '#/domain/accounts/balance/BalanceAmount';
import { useHideBalance } from '#/domain/accounts/data/useHideBalance';

export const TOTAL_BALANCE_HEIGHT = 32;

type Props = Pick<AmountOptions, 'theme' | 'fontType' | 'currencyFontType'> & {
  isLoading: boolean;
  totalAmount?: number;
};

export function TotalBalance({ isLoading, totalAmount, ...amountOptions }: Props) {
  const { hasHiddenBalance } = useHideBalance();

  if (isLoading) return <RectangleLoadingSkeleton width={184} height={TOTAL_BALANCE_HEIGHT} borderRadius="circular" />;
  // Compares with undefined and not for truthiness, so that a balance of 0 is still shown.
  if (totalAmount === undefined) return null;
  return <BalanceAmount balance={totalAmount} isHidden={hasHiddenBalance} amountOptions={amountOptions} />;
}
