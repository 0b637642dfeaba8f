/*
 * Adapts a balance in one currency to the general account row, adding the currency's label, its
 * flag and the Hong Kong dollar equivalent.
 */
import { COMPACT_ROW } from '#/components/listingCard/COMPACT_ROW';
import { useGetCurrencyLabel } from '#/domain/accounts/data/currencyTexts';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { AccountItemBase, type AccountItemBaseProps } from '#/domain/accounts/pickers/AccountItemBase';
import { HkdEquivalent } from '#/domain/accounts/pickers/HkdEquivalent';

/**
 * Title and flag are not accepted, because both are derived from the currency. hkdEquivalent is
 * kept out of the spread, as it reaches the row only through HkdEquivalent, which also receives
 * the hide-balance setting.
 */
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
