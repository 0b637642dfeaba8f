import { Decimal } from 'decimal.js';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { CurrencyCode, InvestmentCurrency } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { Journey } from '#/core/log/logTags';
import { getLocalized } from '#/core/referenceData/localized';
import { useLocale } from '#/core/texts/useLocale';
import { NAV_DECIMAL_PLACES } from '#/domain/funds/fundFigures';
import { useFundInfoTranslation } from '#/domain/funds/useFundInfoTranslation';
import { useShareClassTranslation } from '#/domain/funds/useShareClassTranslation';
import { mapCurrencyToInvestmentCurrency } from '#/domain/investments/instruments/markets';
import {
  getInvestmentPriceSupportedDecimalPlaces,
  getNonStockPriceSupportedDecimalPlaces,
} from '#/domain/investments/instruments/priceDecimalPlaces';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { useInvestmentPortfolioLatestValueQuery } from '#/domain/investments/portfolio.generated';
import { useBaseAsset } from '#/domain/investments/virtualAssets/useDigitalAssets';
import { useMutualFundHoldingListQuery } from '../../../funds/common/fundHoldingList.generated';
import { DEFAULT_FUND_HOLDING_LIST_INPUT } from '../../../funds/lists/holdings/useFundHoldings';
import { useStockHoldings } from '../../../lists/holdings/useStockHoldings';
import { useAssetNameTranslation } from '../../../virtualAssets/data/useAssetNameTranslation';
import { useCryptoHoldings } from '../../../virtualAssets/data/useCryptoHoldings';
import { type AssetClassSummary, combineSection, type HoldingRow, type SectionData } from './holdingRows';

function useStockHoldingData(assetClassSummary: AssetClassSummary): SectionData {
  const locale = useLocale();
  const { holdings, ...query } = useStockHoldings();
  const rows = holdings.map(
    (stock): HoldingRow => ({
      key: stock.ric,
      title: getLocalized(locale, { english: stock.stockNameEn, chinese: stock.stockNameZhHk }),
      subtitle: formatStockTitle(stock.ric),
      currency: stock.currency,
      marketValue: stock.totalMarketValue,
      marketValueHkd: stock.marketValueHkd,
      quantity: stock.sharesQuantity,
      averageCost: stock.averageBuyCostPerShare,
      unrealizedPnl: stock.unrealizedPnl,
      unrealizedPnlPercentage: stock.unrealizedPnlPercentage,
      marketPrice: stock.marketPrice,
      priceDecimalPlaces: getInvestmentPriceSupportedDecimalPlaces(stock.exchangeCountryCode, stock.marketPrice),
      marketPriceDayChangePercentage: stock.marketPriceDayChangePercentage,
      canOnlyBeSold: stock.isRightsIssue,
    }),
  );
  return combineSection(assetClassSummary, { rows, ...query });
}

export function useFundHoldingData(assetClassSummary: AssetClassSummary): SectionData {
  const translateShareClass = useShareClassTranslation(Journey.INVESTMENT_HUB_V2);
  const { translateFundName } = useFundInfoTranslation({ fundDetails: {}, journey: Journey.INVESTMENT_HUB_V2 });
  const { data, ...query } = useQueryState(
    useMutualFundHoldingListQuery({
      variables: { input: DEFAULT_FUND_HOLDING_LIST_INPUT },
      fetchPolicy: 'cache-and-network',
    }),
    (data) => data.mutualFundHoldingList.fundHoldings,
  );
  // After an order, the holding from before it must not show again.
  const funds = (!query.isLoading && data) || [];
  const rows = funds.map(
    (fund): HoldingRow => ({
      key: fund.isin,
      isin: fund.isin,
      title: translateFundName(fund),
      subtitle: translateShareClass(fund.shareClass, fund.currency),
      currency: mapCurrencyToInvestmentCurrency(fund.currency) ?? fund.currency,
      marketValue: fund.fundValue,
      marketValueHkd: fund.fundValueHkd,
      quantity: fund.totalUnits,
      averageCost: fund.averageCost,
      unrealizedPnl: fund.unrealizedPnl,
      unrealizedPnlPercentage: fund.unrealizedPnlPercentage,
      marketPrice: fund.latestPrice,
      priceDecimalPlaces: NAV_DECIMAL_PLACES,
      marketPriceDayChangePercentage: null,
    }),
  );
  return combineSection(assetClassSummary, { rows, ...query });
}

/** Nothing while virtual assets are switched off, but for a customer who holds some: the total counts them. */
export function useCryptoHoldingData(assetClassSummary: AssetClassSummary): SectionData | undefined {
  const isOffered = useIsCustomerFeatureFlagEnabled('invest_crypto');
  const isOn = isOffered || assetClassSummary.summary.totalValue > 0;
  const nameOf = useAssetNameTranslation();
  const baseAssetOf = useBaseAsset();
  const { holdingData, isHoldingsLoading, holdingsError, refetchHoldings } = useCryptoHoldings({ skip: !isOn });
  if (!isOn) return undefined;

  const rows = holdingData.map(({ key, quantity, averageBuyCost, marketPrice, marketValue }): HoldingRow => {
    const asset = baseAssetOf(key);
    const cost = Decimal.mul(quantity, averageBuyCost);
    const gain = Decimal.sub(marketValue.amount, cost);
    return {
      key,
      title: nameOf(asset),
      subtitle: asset,
      currency: CurrencyCode.USD,
      marketValue: marketValue.amount,
      quantity,
      averageCost: averageBuyCost,
      unrealizedPnl: gain.toDecimalPlaces(2).toNumber(),
      unrealizedPnlPercentage: cost.isZero() ? null : gain.div(cost).times(100).toDecimalPlaces(2).toNumber(),
      marketPrice,
      priceDecimalPlaces: getNonStockPriceSupportedDecimalPlaces(marketPrice),
      marketPriceDayChangePercentage: null,
    };
  });
  return combineSection(assetClassSummary, {
    rows,
    isLoading: isHoldingsLoading,
    hasError: Boolean(holdingsError),
    refetch: refetchHoldings,
  });
}

/** The three classes of assets. Their totals come in one answer, their lists each in its own. */
export function useHoldingsData() {
  const latest = useQueryState(useInvestmentPortfolioLatestValueQuery(), (data) => data.investmentPortfolioLatestValue);
  const summaryOf = (assetClass: 'stock' | 'singleFund' | 'crypto'): AssetClassSummary => {
    const value = latest.data?.[assetClass];
    return {
      summary: {
        currency: value?.displayCurrency ?? InvestmentCurrency.Hkd,
        totalValue: value?.totalHoldingsValue ?? 0,
        unrealizedPnl: value?.unrealizedPnl ?? 0,
        unrealizedPnlPercentage: value?.unrealizedPnlPercentage ?? 0,
      },
      isSummaryLoading: latest.isLoading,
      hasSummaryError: latest.hasError,
      refetchSummary: latest.refetch,
    };
  };

  const stockData = useStockHoldingData(summaryOf('stock'));
  const fundData = useFundHoldingData(summaryOf('singleFund'));
  const cryptoData = useCryptoHoldingData(summaryOf('crypto'));
  return {
    stockData,
    fundData,
    cryptoData,
    refetchAll: () => Promise.allSettled([stockData, fundData, cryptoData].map((section) => section?.query.refetch())),
  };
}
