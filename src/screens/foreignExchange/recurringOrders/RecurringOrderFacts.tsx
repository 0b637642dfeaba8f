import './texts';
import '../limitOrders/texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { FactList } from '../exchange/FactList';
import type { OrderTexts } from './useOrderTexts';

export function RecurringOrderFacts(order: OrderTexts) {
  const t = useTranslation();
  return (
    <FactList
      facts={[
        [t('accounts.fx.recurringOrder.detail.fields.orderType'), t('accounts.fx.recurringOrder')],
        [order.buySellLabel, order.buySellCurrencyAmount],
        [order.toFromLabel, order.toFromCurrency],
        [t('accounts.fx.recurringOrder.detail.fields.frequency'), order.orderFrequency],
        [t('accounts.fx.recurringOrder.detail.fields.orderExpiry'), order.orderExpiry],
      ]}
    />
  );
}
