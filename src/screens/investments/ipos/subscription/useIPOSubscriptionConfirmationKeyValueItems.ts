import './texts';
import '../texts';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import { getLocalized } from '#/core/referenceData/localized';
import { nameWithAddition } from '#/core/texts/nameWithAddition';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { useIpoQuantityAndLotsFormatter } from '#/domain/investments/ipos/useIpoQuantityAndLotsFormatter';
import type { IpoItem } from '../ipoStatuses';
import { useIpoDates } from '../useIpoDates';
import type { SubscriptionOption } from './useIPOSubscriptionState';

type Confirmed = { ipoDetails: IpoItem; selectedSubscriptionOption: SubscriptionOption; estimatedAmount: number };

export function useIPOSubscriptionConfirmationKeyValueItems(confirmed: Confirmed): KeyValueItemType[] {
  const t = useTranslation();
  const locale = useLocale();
  const formatQuantity = useIpoQuantityAndLotsFormatter();
  const { formatDateOnly } = useIpoDates();
  const { ipoDetails, selectedSubscriptionOption, estimatedAmount } = confirmed;
  const { ric, productNameEn, productNameZh, currency, allotmentDate } = ipoDetails.ipo;
  const name = getLocalized(locale, { english: productNameEn, chinese: productNameZh });

  return [
    {
      keyTitle: t('investments.ipo.subscription.confirm.company'),
      value: nameWithAddition(locale, name, formatStockTitle(ric)),
      multipleLines: true,
    },
    {
      keyTitle: t('investments.ipo.field.label.subscribedQuantity'),
      value: formatQuantity({
        numberOfShares: selectedSubscriptionOption.offerShares,
        numberOfLots: selectedSubscriptionOption.numberOfLots,
      }),
    },
    {
      keyTitle: t('investments.ipo.subscription.summary.totalEstimatedAmount'),
      value: amountWithCurrency(estimatedAmount, currency),
    },
    { keyTitle: t('investments.ipo.field.label.allotmentDate'), value: formatDateOnly(allotmentDate) },
  ];
}
