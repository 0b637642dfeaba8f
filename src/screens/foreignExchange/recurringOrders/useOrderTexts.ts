import './texts';
import { amountWithCurrency } from '#/components/numbers/money';
import type { CreateRecurringOrderInput } from '#/core/graphql/schema.generated';
import { FxInputType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { getFrequencyText } from '#/domain/payments/rules/Frequency';
import { expiryOf, useExpiryLabel } from './Expiry';
import { TradeType } from './TradeType';

type OrderTerms = Pick<
  CreateRecurringOrderInput,
  'buyCurrency' | 'sellCurrency' | 'tradeType' | 'executionFrequency' | 'expiration'
> & { tradeAmount: number };

export function useOrderTexts(order: OrderTerms) {
  const t = useTranslation();
  const getExpiryLabel = useExpiryLabel({ ...order.expiration, expiry: expiryOf(order.expiration) });
  const isBuy = order.tradeType === FxInputType.Buy;
  const side = isBuy ? TradeType.BUY : TradeType.SELL;
  const frequency = getFrequencyText(t, order.executionFrequency);

  return {
    buySellLabel: t(`accounts.fx.recurringOrder.tradeType.${side}`),
    buySellCurrencyAmount: amountWithCurrency(order.tradeAmount, isBuy ? order.buyCurrency : order.sellCurrency),
    toFromLabel: t(`accounts.fx.recurringOrder.counter.${side}`),
    toFromCurrency: isBuy ? order.sellCurrency : order.buyCurrency,
    orderFrequency: frequency,
    frequencyType: frequency,
    orderExpiry: getExpiryLabel(true) ?? '',
  };
}

export type OrderTexts = ReturnType<typeof useOrderTexts>;
