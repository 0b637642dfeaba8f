/*
 * Turns the summary of a basket order into label and value rows, for both the confirmation drawer
 * and the success screen. Wording for the buy instruction and the frequency row depend on whether
 * the order recurs; the order type is a market order in both cases.
 */
import '#/domain/investments/texts';
import '#/domain/investments/orders/orderTexts';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';

/**
 * For values that can run long, the basket name and the days: they may wrap, and get two parts of
 * the width to the label's one.
 */
const WIDE_VALUE = { multipleLines: true, dynamicFlex: { key: 1, value: 2 } };

export type BasketOrderSummary = {
  basketName: string;
  frequencyLabel: string;
  orderAmount?: number;
  orderCurrencyLabel: string;
  isRecurring: boolean;
};

export function useAssetBasketOrderConfirmationKeyValueItems({
  basketName,
  frequencyLabel,
  orderAmount,
  orderCurrencyLabel,
  isRecurring,
}: BasketOrderSummary): KeyValueItemType[] {
  const t = useTranslation();
  const frequency = {
    keyTitle: t('investments.order.confirmation.fields.frequency'),
    value: frequencyLabel,
    ...WIDE_VALUE,
  };

  // The frequency row is left out for a single order. Only an undefined amount reads as unknown; 0
  // is shown as money.
  return [
    {
      keyTitle: t('investments.order.confirmation.fields.instruction'),
      value: t(isRecurring ? 'investments.order.instruction.recurringBuy' : 'investments.order.instruction.buy'),
    },
    { keyTitle: t('investments.order.confirmation.fields.orderType'), value: t('investments.order.marketOrder') },
    { keyTitle: t('investments.order.confirmation.fields.orderName'), value: basketName, ...WIDE_VALUE },
    ...(isRecurring ? [frequency] : []),
    {
      keyTitle: t('investments.order.confirmation.fields.amount'),
      value: orderAmount === undefined ? t('investments.unknown') : amountWithCurrency(orderAmount, orderCurrencyLabel),
    },
  ];
}
