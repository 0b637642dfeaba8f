/*
 * Words a number of shares for display, as a label and an amount that can be styled apart.
 */
import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { getShareUnit } from '#/domain/investments/instruments/shareUnit';

/** "To transfer: 1500 shares", in two parts. */
export function useSharesText() {
  const t = useTranslation();
  // The unit is chosen by the quantity, so both go into the text together.
  return (quantity: number) => ({
    label: t('investments.stockTransferFlow.stockSelection.stock.totalAmount'),
    shares: t('investments.stockTransferFlow.stockSelection.stock.totalAmount.quantity', {
      quantity,
      unit: getShareUnit(t, quantity),
    }),
  });
}
