import '#/components/amount/texts';
import '#/domain/activities/detail/texts';
import '#/domain/investments/orders/orderTexts';
import '../detail/investments/texts';
import { addCommas } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { OrderDirection, OrderType } from '#/domain/investments/orders/orders';

type Order = {
  orderDirection: OrderDirection;
  name: string;
  /** The asset's code; a stock's title. */
  baseAsset?: string;
  orderType?: OrderType;
  sharesQuantity?: number;
  sharesValue?: number;
  currencyCode: string;
  /** Behind the quantity, in place of the asset's code. */
  unit?: string;
  product?: 'crypto' | 'stock';
};

/** What the customer reads before an order is cancelled. */
export function useCancelOrderConfirmItems(order: Order) {
  const t = useTranslation();
  const { orderDirection, name, baseAsset = '', orderType, sharesQuantity, sharesValue, currencyCode } = order;
  const { unit = baseAsset, product = 'crypto' } = order;
  const side = orderDirection === OrderDirection.Buy ? 'buy' : 'sell';

  return [
    {
      keyTitle: t('investments.order.confirmation.fields.instruction'),
      value: t(`investments.order.instruction.${side}`),
    },
    {
      keyTitle: t(`transactions.activityDetail.investmentDigitalAssetsTradeOrder.fields.${product}`),
      value: t('investments.va.nameAndSymbol', { name, symbol: baseAsset }),
      multipleLines: true,
    },
    ...(orderType
      ? [
          {
            keyTitle: t('investments.order.confirmation.fields.orderType'),
            value: t(orderType === OrderType.Market ? 'investments.order.marketOrder' : 'investments.order.limitOrder'),
          },
        ]
      : []),
    ...(sharesQuantity
      ? [
          {
            keyTitle: t('transactions.activityDetail.investmentTradeOrder.fields.quantity'),
            value: t('common.amount.withCurrency', { amount: addCommas(sharesQuantity), currency: unit }),
          },
        ]
      : []),
    ...(sharesValue
      ? [
          {
            keyTitle: t('transactions.activityDetail.investmentTradeOrder.fields.consideration'),
            value: amountWithCurrency(sharesValue, currencyCode),
          },
        ]
      : []),
  ];
}
