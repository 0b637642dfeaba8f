/*
 * Turns a sale into labelled rows for display, with its dates in a section of their own. The sale
 * carries all the figures, so the hook only translates, formats and arranges them. Whether the
 * extra details are included is up to the caller, who holds the expanded state.
 */
import '../texts';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { formatQuantity } from '#/domain/funds/fundFigures';
import type { OrderSchedule } from '#/domain/funds/orderSchedule';
import { useOrderConfirmationDateItems } from '../../common/schedule';

/**
 * Doubles as the params of the sell success route, so a field added here must also be supplied by
 * whoever navigates there.
 */
export type FundSale = {
  isin: string;
  fundName: string;
  shareClass: string;
  currency: CurrencyCode;
  units: number;
  /** At the latest value. */
  estimatedAmount: number;
  /**
   * May be `null`, and goes to the date hook as it is.
   */
  orderSchedule: OrderSchedule | null;
};

/** The rows of a sale; what identifies the fund exactly comes with `isExpanded`. */
export function useFundSellOrderConfirmationItems(sale: FundSale, isExpanded: boolean) {
  const t = useTranslation();
  const dateItems = useOrderConfirmationDateItems(sale.orderSchedule);
  // These join the end of the main rows, so opening them leaves the fund, units and proceeds where
  // they were and puts the details above the dates.
  const details: KeyValueItemType[] = [
    { keyTitle: t('mutualFunds.order.confirmation.shareClass'), value: sale.shareClass },
    { keyTitle: t('mutualFunds.order.confirmation.isin'), value: sale.isin },
    {
      keyTitle: t('mutualFunds.order.confirmation.account.to'),
      value: t('mutualFunds.order.confirmation.account.cash'),
    },
  ];
  // An estimate of 0 hides the proceeds row, because `!0` is true; the customer then sees no
  // amount instead of a zero.
  const keyValueItems: KeyValueItemType[] = [
    { keyTitle: t('mutualFunds.order.confirmation.fund'), value: sale.fundName, multipleLines: true },
    { keyTitle: t('mutualFunds.order.confirmation.units'), value: formatQuantity(sale.units) },
    {
      keyTitle: t('mutualFunds.order.confirmation.estimatedProceeds'),
      value: amountWithCurrency(sale.estimatedAmount, sale.currency),
      isFieldHidden: !sale.estimatedAmount,
    },
    ...(isExpanded ? details : []),
  ];
  // A caller that needs one plain list has to flatten the two parts, as the sell success screen
  // does.
  return { keyValueItems, additionalSections: [{ keyValues: dateItems }] };
}
