/*
 * Lays out the performance tab of a fund: the unit value chart, the customer's position, the
 * returns and the dividends, in that order. It fetches nothing and keeps no state; data, loading
 * flags and retry callbacks come in as props. The returns props are picked out by name, while the
 * other modules receive the remaining props as a whole. The position and dividend modules appear
 * only when their flags are set.
 */
import './texts';
import { InvestmentCurrency } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { NAV_DECIMAL_PLACES, QUANTITY_DECIMAL_PLACES } from '#/domain/funds/fundFigures';
import { mapCurrencyToInvestmentCurrency } from '#/domain/investments/instruments/markets';
import { PositionsModuleTemplate } from '../../../product/blocks/PositionsModuleTemplate';
import type { MutualFundHoldingQuery } from '../../common/fundProduct.generated';
import { screenStyles } from '../screenStyles';
import { DividendModule, type DividendProps } from './DividendModule';
import { FundNavChartModuleV2, type FundNavChartProps } from './FundNavChart';
import { FundReturnsModule } from './FundReturns';
import type { Performances, Ratios } from './returns';

type PositionProps = {
  isLoadingProductDetails: boolean;
  holdingData: MutualFundHoldingQuery['mutualFundHolding'] | undefined;
  hasHoldingError: boolean;
  refetchHolding: () => unknown;
};

/**
 * Adapts a fund holding to the general positions template, which knows shares where funds have
 * units.
 */
export function PositionsModule({
  isLoadingProductDetails,
  holdingData,
  hasHoldingError,
  refetchHolding,
}: PositionProps) {
  const t = useTranslation();

  // Renames the fund's fields to those of the template and passes the rest through unchanged: 120
  // totalUnits become a sharesQuantity of 120. A currency with no investment counterpart falls
  // back to HKD.
  function describe({ fundValue, currency, averageCost, totalUnits, ...rest }: NonNullable<typeof holdingData>) {
    return {
      ...rest,
      totalMarketValue: fundValue,
      tradingCurrency: mapCurrencyToInvestmentCurrency(currency) ?? InvestmentCurrency.Hkd,
      averageBuyCostPerShare: averageCost,
      sharesQuantity: totalUnits,
    };
  }

  return (
    <PositionsModuleTemplate
      data={holdingData ? describe(holdingData) : undefined}
      averageCostDecimalPlace={NAV_DECIMAL_PLACES}
      sharesQuantityDecimalPlaces={QUANTITY_DECIMAL_PLACES}
      unitsLabel={t('mutualFunds.positionsModule.units')}
      dividendsHidden={false}
      isLoading={isLoadingProductDetails}
      hasError={hasHoldingError}
      refetch={refetchHolding}
      moduleContainerStyle={screenStyles.module}
    />
  );
}

type Props = PositionProps &
  FundNavChartProps &
  DividendProps & {
    performances?: Performances;
    ratios?: Ratios;
    isLoadingReturns: boolean;
    onRetryReturns?: () => unknown;
    onRetryChart?: () => unknown;
    lastUpdated?: string | null;
    onSelectChartTypeChange: (type: FundNavChartProps['selectedChartType']) => void;
    /** The customer's position, for whoever holds the fund. */
    isPostPurchaseModuleDisplayed: boolean;
    shouldDisplayDividendSection: boolean;
  };

/**
 * Props named in the parameter list are taken out of the spread, so the chart, position and
 * dividend modules don't get them. Before naming another one here, check whether one of those
 * modules relies on it, and pass it on by hand if so.
 */
export function MutualFundDetailsPerformanceTab({
  performances,
  ratios,
  isLoadingReturns,
  onRetryReturns,
  lastUpdated,
  isPostPurchaseModuleDisplayed,
  shouldDisplayDividendSection,
  ...props
}: Props) {
  return (
    <>
      <FundNavChartModuleV2 {...props} />
      {isPostPurchaseModuleDisplayed && <PositionsModule {...props} />}
      <FundReturnsModule
        performances={performances}
        ratios={ratios}
        isLoading={isLoadingReturns}
        onRetry={onRetryReturns}
        lastUpdated={lastUpdated}
      />
      {shouldDisplayDividendSection && <DividendModule {...props} />}
    </>
  );
}
