/*
 * Formats a quantity of new shares with its lots: 2000 shares in 4 lots read "2,000 shares (lots:
 * 4)" in English. Commas go into the share count alone.
 */
import './texts';
import { addCommas, formatDecimal } from '#/components/numbers/decimalText';
import { useTranslation } from '#/core/texts/useTranslation';

export function useIpoQuantityAndLotsFormatter() {
  const t = useTranslation();
  return ({ numberOfShares, numberOfLots }: { numberOfShares: number; numberOfLots: number }) =>
    t('investments.ipo.field.quantity.formatter', {
      shares: addCommas(formatDecimal(numberOfShares, 0)),
      lots: String(numberOfLots),
    });
}
