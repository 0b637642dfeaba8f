/*
 * Shows one such account as a picker row by filling in the general account row. The denomination
 * serves four times: for the title, the currency of the balance, the HKD equivalent and the
 * background flag. The figures, the hide flag and the press handler come from the caller, so the
 * row keeps no state.
 */
import { useTranslation } from '#/core/texts/useTranslation';
import { useGetCurrencyLabel } from '../data/currencyTexts';
import type { ZuzuvOvuvBalance } from '../data/useZuzuvOvuvAccounts';
import { AccountItem, type AccountItemProps } from './AccountItem';
import { HkdEquivalent } from './HkdEquivalent';
import { RowNote } from './RowNote';
import './texts';

type Props = Pick<ZuzuvOvuvBalance, 'denomination' | 'balance' | 'hkdEquivBalance'> &
  Pick<AccountItemProps, 'hasHiddenAccountBalance' | 'onPress' | 'isSelected'>;

export function ZuzuvOvuvAccountItem({
  denomination,
  balance,
  hkdEquivBalance,
  hasHiddenAccountBalance,
  onPress,
  isSelected,
}: Props) {
  const t = useTranslation();
  const getCurrencyLabel = useGetCurrencyLabel();

  // The hide flag is handed on twice, because the HKD equivalent is built here as an element of
  // its own.
  return (
    <AccountItem
      title={getCurrencyLabel(denomination)}
      titleDescription={<RowNote>{t('accounts.accountItem.zuzuvOvuv')}</RowNote>}
      balance={balance}
      currency={denomination}
      amountDescription={
        <HkdEquivalent currency={denomination} hkdAmount={hkdEquivBalance} isHidden={hasHiddenAccountBalance} />
      }
      backgroundFlag={denomination}
      bottomRightIcon="lockOn"
      hasHiddenAccountBalance={hasHiddenAccountBalance}
      onPress={onPress}
      isSelected={isSelected}
    />
  );
}
