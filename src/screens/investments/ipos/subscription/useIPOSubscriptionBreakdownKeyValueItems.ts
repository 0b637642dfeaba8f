import '#/domain/investments/texts';
import '#/domain/investments/orders/orderTexts';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import { isDefined } from '#/components/strings/isDefined';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { getTradingFeeTranslation } from '#/domain/investments/orders/orders';
import type { IpoItem } from '../ipoStatuses';

type Breakdown = {
  currency: string;
  orderAmount?: number;
  fees: IpoItem['estimatedFees'];
  onPressOrderAmountInfo: () => void;
};

export function useIPOSubscriptionBreakdownKeyValueItems(breakdown: Breakdown): KeyValueItemType[] {
  const t = useTranslation();
  const translate = useDynamicTranslation();
  const { currency, orderAmount, fees, onPressOrderAmountInfo } = breakdown;

  return [
    {
      keyTitle: t('investments.order.confirmation.fields.netAmount'),
      value: isDefined(orderAmount) ? amountWithCurrency(orderAmount, currency) : t('investments.unknown'),
      hasLabelIcon: true,
      onLabelIconPress: onPressOrderAmountInfo,
    },
    ...fees.map(({ name, amount }) => ({
      keyTitle: getTradingFeeTranslation(translate, name),
      value: amountWithCurrency(amount.amount, amount.currency),
    })),
  ];
}
