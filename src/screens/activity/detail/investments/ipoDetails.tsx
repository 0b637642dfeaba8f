import '#/domain/activities/detail/texts';
import '#/domain/investments/orders/orderTexts';
import '#/domain/activities/statuses/tradingStatusTexts';
import '#/domain/activities/records/investments/texts';
import { AWAITED } from '#/components/infoRow/AWAITED';
import type { InfoRowProps } from '#/components/infoRow/InfoRow';
import { amountWithCurrency } from '#/components/numbers/money';
import { ActivityStatus, InvestmentIpoStatus } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { getLocalized } from '#/core/referenceData/localized';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { type ActivityButton, useCommonActivityData } from '#/domain/activities/detail/ActivityData';
import { ActivityView } from '#/domain/activities/detail/ActivityView';
import { useAccountRow } from '#/domain/activities/detail/infoRows';
import type { RecordProps } from '#/domain/activities/records/ActivityRecord';
import { getIsFailed } from '#/domain/activities/records/activityAmounts';
import { IPOIcon, IPORefundIcon } from '#/domain/activities/rows/investments/icons';
import {
  getInvestmentIPORefundStatusDescription,
  getInvestmentIPOSubscriptionStatusDescription,
} from '#/domain/activities/statuses/tradingStatuses';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { getIssuePriceFormatter } from '#/domain/investments/ipos/getIssuePriceFormatter';
import { useInvestmentIpoQuery } from '#/domain/investments/ipos/ipos.generated';
import { useIpoQuantityAndLotsFormatter } from '#/domain/investments/ipos/useIpoQuantityAndLotsFormatter';
import { getTradingFeeTranslation } from '#/domain/investments/orders/orders';

function useOffering(ipoId: string) {
  const query = useInvestmentIpoQuery({ variables: { id: ipoId }, fetchPolicy: 'cache-and-network' });
  return useQueryState(query, ({ investmentIpo }) => investmentIpo);
}

function useViewButton(ipoId: string): ActivityButton {
  const t = useTranslation();
  return {
    label: t('transactions.activityDetail.investmentIPOSubscription.cta.view'),
    icon: 'IPO',
    onPress: () => NavigationService.navigateWithParams(Routes.InvestmentsIpoDetail, { ipoId }),
  };
}

/** The company, its price and the result arrive after the record, and can be missing. */
export function useIPOSubscriptionDetailData({
  ipoId,
  ric,
  numberOfLots,
  numberOfShares,
  status,
}: RecordProps<'ActivityInvestmentIpoSubscription'>['data']): (InfoRowProps | undefined)[] {
  const t = useTranslation();
  const translate = useDynamicTranslation();
  const locale = useLocale();
  const formatQuantity = useIpoQuantityAndLotsFormatter();
  const { data: offering, isLoading } = useOffering(ipoId);
  const { ipo, application, estimatedFees = [] } = offering ?? {};
  const companyLabel = t('transactions.activityDetail.investmentIPOSubscription.fields.company');
  const applied = {
    label: t('transactions.activityDetail.investmentIPOSubscription.fields.applied'),
    value: formatQuantity({ numberOfShares, numberOfLots }),
  };
  if (!ipo) return isLoading ? [{ label: companyLabel, value: AWAITED }, applied, { value: AWAITED }] : [applied];

  const { productNameEn, productNameZh, currency, finalPrice, maxOfferPrice } = ipo;
  const price = finalPrice ?? maxOfferPrice;
  // A cancelled application gave way to another one, whose shares are not its own.
  const hasFailed = getIsFailed(status);
  const { numberOfSharesAllotted, numberOfLotsAllotted } = (!hasFailed && application) || {};
  return [
    {
      label: companyLabel,
      value: getLocalized(locale, { english: productNameEn, chinese: productNameZh }),
    },
    applied,
    {
      label: t(
        `transactions.activityDetail.investmentIPOSubscription.fields.${finalPrice ? 'issuePrice' : 'maxPrice'}`,
      ),
      value: amountWithCurrency(price, currency, getIssuePriceFormatter({ ric, currency }).getDecimalPlaces(price)),
    },
    {
      label: t('transactions.activityDetail.investmentIPOSubscription.fields.allotted'),
      value:
        typeof numberOfSharesAllotted === 'number' && typeof numberOfLotsAllotted === 'number'
          ? formatQuantity({ numberOfShares: numberOfSharesAllotted, numberOfLots: numberOfLotsAllotted })
          : undefined,
    },
    // Of an application that came to nothing, all is paid back.
    ...(hasFailed ? [] : estimatedFees).map(({ name, amount: fee }) => ({
      label: getTradingFeeTranslation(translate, name),
      value: amountWithCurrency(fee.amount, fee.currency),
    })),
  ];
}

/** The record stays pending until the allotment; the offering tells how far the application has come. */
function useApplicationStatus({ ipoId, status }: RecordProps<'ActivityInvestmentIpoSubscription'>['data']) {
  const offering = useOffering(ipoId).data;
  if (status !== ActivityStatus.Pending || !offering?.application) return status;
  return offering.status === InvestmentIpoStatus.Applied ? ActivityStatus.Received : ActivityStatus.Processing;
}

export function IPOSubscriptionDetail({ data }: RecordProps<'ActivityInvestmentIpoSubscription'>) {
  const t = useTranslation();
  return (
    <ActivityView
      buttons={[useViewButton(data.ipoId)]}
      activityData={{
        ...useCommonActivityData(data),
        icon: { iconComponent: <IPOIcon size="LG" theme="dark" /> },
        headerTitle: t('transactions.activityList.investmentIPOSubscription.title', {
          stock: formatStockTitle(data.ric),
        }),
        statusDescription: t(getInvestmentIPOSubscriptionStatusDescription(useApplicationStatus(data))),
        infoRows: [useIPOSubscriptionDetailData(data), [useAccountRow(data)]],
      }}
    />
  );
}

export function IPORefundDetail({ data }: RecordProps<'ActivityInvestmentIpoRefund'>) {
  const t = useTranslation();
  return (
    <ActivityView
      buttons={[useViewButton(data.ipoId)]}
      activityData={{
        ...useCommonActivityData(data),
        icon: { iconComponent: <IPORefundIcon size="LG" /> },
        headerTitle: t('transactions.activityList.investmentIPORefund.title', { stock: formatStockTitle(data.ric) }),
        statusDescription: t(getInvestmentIPORefundStatusDescription(data.status)),
        infoRows: [[useAccountRow(data)]],
      }}
    />
  );
}
