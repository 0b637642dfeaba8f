import '#/domain/investments/texts';
import './texts';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import { isDefined } from '#/components/strings/isDefined';
import { useTranslation } from '#/core/texts/useTranslation';

type Amounts = {
  transferableOutFormatted: string;
  isInsufficientBalance: boolean;
  estimatedAmount?: number;
  currency: string;
};

export function useFooterKeyValueItems(amounts: Amounts): KeyValueItemType[] {
  const t = useTranslation();
  const { transferableOutFormatted, isInsufficientBalance, estimatedAmount, currency } = amounts;

  return [
    {
      keyTitle: t('investments.ipo.subscription.summary.buyingPower'),
      value: transferableOutFormatted,
      hasError: isInsufficientBalance,
    },
    {
      keyTitle: t('investments.ipo.subscription.summary.totalEstimatedAmount'),
      value: isDefined(estimatedAmount) ? amountWithCurrency(estimatedAmount, currency) : t('investments.unknown'),
    },
  ];
}
