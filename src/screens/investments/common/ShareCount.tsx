/*
 * Writes a number of shares in the form of a money amount, with the unit in place of the currency.
 * The unit depends on the count.
 */
import { Amount } from '#/components/amount/Amount';
import { formatDecimal } from '#/components/numbers/decimalText';
import { useTranslation } from '#/core/texts/useTranslation';
import { getShareUnit } from '#/domain/investments/instruments/shareUnit';

/** "500 shares", as large as an amount of money. */
export function ShareCount({ shares }: { shares: number }) {
  const t = useTranslation();
  return <Amount fontSize="l" amount={formatDecimal(shares)} currencyLabel={getShareUnit(t, shares)} />;
}
