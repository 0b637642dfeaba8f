/*
 * Fills the shared positions template with what is particular to stocks: the word for the units
 * and the decimals of the average cost.
 */
import '../texts';
import type { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { getInvestmentPriceSupportedDecimalPlaces } from '#/domain/investments/instruments/priceDecimalPlaces';
import {
  type PositionsData,
  PositionsModuleTemplate,
  type PositionsModuleTemplateProps,
} from '../blocks/PositionsModuleTemplate';

/**
 * The three props left out are set here, after the spread, so a caller cannot replace them.
 */
type Props = Omit<PositionsModuleTemplateProps, 'data' | 'unitsLabel' | 'averageCostDecimalPlace'> & {
  stockHolding: PositionsData | undefined;
  exchangeCountryCode: InvestmentExchangeCountryCode;
};

export function PositionsModule({ stockHolding, exchangeCountryCode, ...template }: Props) {
  const t = useTranslation();
  // Without a holding, 0 serves only to choose the decimals; the template still receives undefined
  // as its data.
  return (
    <PositionsModuleTemplate
      {...template}
      data={stockHolding}
      unitsLabel={t('investments.positionsModule.shares')}
      averageCostDecimalPlace={getInvestmentPriceSupportedDecimalPlaces(
        exchangeCountryCode,
        stockHolding?.averageBuyCostPerShare ?? 0,
      )}
    />
  );
}
