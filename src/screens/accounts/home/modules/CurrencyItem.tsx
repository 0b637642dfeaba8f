import { useGetCurrencyLabel } from '#/screens/accounts/data/currencyTexts';
import { useHideAccountBalance } from '#/screens/accounts/data/useHideAccountBalance';
import { AccountItemBase, type AccountItemBaseProps } from '#/screens/accounts/pickers/AccountItemBase';
import { COMPACT_ROW } from '#/screens/accounts/pickers/COMPACT_ROW';
import { HkdEquivalent } from '#/screens/accounts/pickers/HkdEquivalent';

type Props = Pick<AccountItemBaseProps, 'currency' | 'balance' | 'titleDescription' | 'bottomRightIcon' | 'onPress'> & {
  hkdEquivalent: number | null;
};

/** What an account holds in one currency. */
export function CurrencyItem({ hkdEquivalent, ...row }: Props) {
  const getCurrencyLabel = useGetCurrencyLabel();
  const { hasHiddenAccountBalance } = useHideAccountBalance();
  return (
    <AccountItemBase
      {...COMPACT_ROW}
      {...row}
      title={getCurrencyLabel(row.currency)}
      backgroundFlag={row.currency}
      hasHiddenAccountBalance={hasHiddenAccountBalance}
      amountDescription={
        <HkdEquivalent currency={row.currency} hkdAmount={hkdEquivalent} isHidden={hasHiddenAccountBalance} />
      }
    />
  );
}
