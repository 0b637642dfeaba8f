import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { RowNote } from './RowNote';

type Props = { currency: string; hkdAmount: number | null | undefined; isHidden?: boolean };

/** What a foreign balance is worth. Without a rate it says nothing, rather than that the money is worth nothing. */
export function HkdEquivalent({ currency, hkdAmount, isHidden }: Props) {
  if (currency === CurrencyCode.HKD) return null;
  if (isHidden) return <RowNote>{HIDDEN_AMOUNT}</RowNote>;
  if (!hkdAmount) return null;

  const equivalent = `≈ ${amountWithCurrency(hkdAmount, CurrencyCode.HKD)}`;
  return <RowNote>{equivalent}</RowNote>;
}
