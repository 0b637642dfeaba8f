/*
 * Gives amounts on the cards a common look and masks them by the shared hide-balance setting, so a
 * caller passes the number and, if needed, a font.
 */
import type { FontType } from '#/designKit/typography/FontType';
import { BalanceAmount } from '#/domain/accounts/balance/BalanceAmount';
import { useHideBalance } from '#/domain/accounts/data/useHideBalance';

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
