/*
 * Shows a HKD amount in the dashboard's fonts and follows the app-wide setting for hidden
 * balances, so callers need not check it. Only the amount's font can be changed.
 */
import type { FontType } from '#/designKit/typography/FontType';
import { BalanceAmount } from '#/screens/accounts/balance/BalanceAmount';
import { useHideBalance } from '#/store/deposits/useHideBalance';

export function CardAmount({ hkdAmount, fontType = 'Label1BoldBlack' }: { hkdAmount: number; fontType?: FontType }) {
  const { hasHiddenBalance } = useHideBalance();

  return (
    <BalanceAmount
      balance={hkdAmount}
      isHidden={hasHiddenBalance}
      amountOptions={{ fontType, currencyFontType: 'Label2LightGrey700' }}
    />
  );
}
