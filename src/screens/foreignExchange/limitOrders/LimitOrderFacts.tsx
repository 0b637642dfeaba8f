/*
 * Turns a limit order's raw fields into readable labels and lists them as facts. useOrderLabels
 * does the formatting and is shared with the list row; LimitOrderFacts puts its result beside the
 * currency pair.
 */
import './texts';
import '#/domain/fx/pickers/texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { CurrencyToCurrency } from '#/components/cornerIcon/CurrencyToCurrency';
import { fromHongKongDay } from '#/components/dates/hongKongTime';
import { amountWithCurrency } from '#/components/numbers/money';
import { FxInputType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { writeRate } from '#/domain/fx/rates/useRateInfo';
import { FactList } from '../exchange/FactList';
import type { LimitOrderFragment } from './limitOrders.generated';

/**
 * Leaves out id and status, so that a draft which has not been placed yet can be shown in the same
 * way as a placed order.
 */
export type OrderFacts = Pick<
  LimitOrderFragment,
  'buyCurrency' | 'sellCurrency' | 'inputType' | 'sellAmount' | 'buyAmount' | 'targetRate' | 'expiry'
>;

/**
 * The amountLabel names the side that the order fixes: with inputType Sell the sold amount,
 * otherwise the bought one. The rate goes to writeRate under the name rate, next to the order's
 * currencies. The expiry is a Hong Kong day, so it passes through fromHongKongDay before it is
 * formatted.
 */
export function useOrderLabels(order: OrderFacts) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const sold = amountWithCurrency(order.sellAmount, order.sellCurrency);
  const bought = amountWithCurrency(order.buyAmount, order.buyCurrency);

  return {
    sold,
    bought,
    amountLabel:
      order.inputType === FxInputType.Sell
        ? t('accounts.fx.targetPrice.sell', { amount: sold })
        : t('accounts.fx.targetPrice.buy', { amount: bought }),
    targetPriceLabel: writeRate({ ...order, rate: order.targetRate }),
    orderExpiryLabel: dates.getLocalisedFormat('dayMonthYear', fromHongKongDay(order.expiry)),
  };
}

export function LimitOrderFacts({ order }: { order: OrderFacts }) {
  const t = useTranslation();
  const labels = useOrderLabels(order);
  const pair = <CurrencyToCurrency fromCurrency={order.sellCurrency} toCurrency={order.buyCurrency} />;

  return (
    <FactList
      facts={[
        [t('accounts.fx.targetPrice.pair'), pair],
        [t('accounts.fx.exchange.sell'), labels.sold],
        [t('accounts.fx.exchange.buy'), labels.bought],
        [t('accounts.fx.targetPrice.price'), labels.targetPriceLabel],
        [t('accounts.fx.recurringOrder.detail.fields.orderExpiry'), labels.orderExpiryLabel],
      ]}
    />
  );
}
