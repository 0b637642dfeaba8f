import '#/domain/activities/detail/texts';
import '#/domain/activities/statuses/tradingStatusTexts';
import '#/domain/activities/records/investments/texts';
import { amountWithCurrency } from '#/components/numbers/money';
import { ActivityMovement, CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { RecordProps } from '#/domain/activities/records/ActivityRecord';
import { getInvestmentCashDividendHkdEquivalentAmount } from '#/domain/activities/records/investments/corporateActionLabels';
import {
  type CorporateActionRecord,
  useCorporateAction,
} from '#/domain/activities/records/investments/useCorporateAction';
import {
  getInvestmentCashDistributionStatusDescription,
  getInvestmentCashPatchingStatusDescription,
} from '#/domain/activities/statuses/tradingStatuses';
import { mapRicToExchangeCountryCode, mapRicToTradingCurrency } from '#/domain/investments/instruments/markets';
import { getInvestmentPriceSupportedDecimalPlaces } from '#/domain/investments/instruments/priceDecimalPlaces';
import { SimpleDetail } from '../bank/SimpleDetail';
import { AmountAndShares, AmountWithSharePrice } from './amountHeaders';

export function CorporateActionDetail({ data }: { data: CorporateActionRecord }) {
  const t = useTranslation();
  const { title, cash, currency, shares, unit } = useCorporateAction(data);
  const hkdEquivalent =
    data.__typename === 'ActivityInvestmentCashDividend'
      ? getInvestmentCashDividendHkdEquivalentAmount(data.corporateAction.cashDistribution)
      : undefined;
  return (
    <SimpleDetail
      data={data}
      headerTitle={title}
      amountComponentProps={undefined}
      amountDescription={<AmountAndShares amount={cash} currency={currency} shares={shares} unit={unit} />}
      statusDescription={cash && cash > 0 ? t(getInvestmentCashDistributionStatusDescription(data.status)) : undefined}
      rows={
        hkdEquivalent
          ? [
              {
                label: t('transactions.activityDetail.investmentStockDividend.hkdEquivalent'),
                value: amountWithCurrency(hkdEquivalent, CurrencyCode.HKD),
              },
            ]
          : []
      }
      {...(!cash && { infoRows: [] })}
    />
  );
}

export function InvestmentRightsIssueDetail({ data }: RecordProps<'ActivityInvestmentRightsIssue'>) {
  const t = useTranslation();
  const { title } = useCorporateAction(data);
  const issue = data.voluntaryCorporateAction.rightsIssue;
  if (!issue) return <SimpleDetail data={data} headerTitle={title} />;

  const { ric, receivedShares, subscriptionPrice, netAmount } = issue;
  const currency = mapRicToTradingCurrency(ric);
  return (
    <SimpleDetail
      data={data}
      headerTitle={title}
      amountComponentProps={undefined}
      amountDescription={
        <AmountWithSharePrice
          sharesQuantity={receivedShares}
          sharePrice={subscriptionPrice}
          currency={currency}
          isMarketOrder={false}
          stockPriceDecimalPlace={getInvestmentPriceSupportedDecimalPlaces(
            mapRicToExchangeCountryCode(ric),
            subscriptionPrice,
          )}
        />
      }
      rows={[
        {
          label: t('transactions.activityDetail.investmentTradeOrder.fields.consideration'),
          value: amountWithCurrency(netAmount, currency),
        },
      ]}
    />
  );
}

export function InvestmentCashPatchingDetail({ data }: RecordProps<'ActivityInvestmentCashPatching'>) {
  const t = useTranslation();
  const direction = data.movement === ActivityMovement.Debit ? 'debit' : 'credit';
  return (
    <SimpleDetail
      data={data}
      headerTitle={t(`transactions.activityList.investmentCashPatching.${direction}.title`)}
      statusDescription={t(getInvestmentCashPatchingStatusDescription(data.status))}
    />
  );
}
