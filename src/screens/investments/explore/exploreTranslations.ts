/*
 * Turns schema members into display texts by appending the member to a fixed key prefix. A new
 * member therefore needs a text under the matching prefix. The translation function is a
 * parameter, so these are plain functions and not hooks, and may be called in loops and callbacks.
 */
import './texts';
import type {
  InvestmentEtfAssetType,
  InvestmentEtfExploreOrderBy,
  InvestmentEtfThemesStrategy,
  InvestmentMarketDirectionOption,
  InvestmentStockExploreOrderBy,
  InvestmentTimeFrameOption,
} from '#/core/graphql/schema.generated';
import type { TranslationFunction } from '#/core/texts/useTranslation';

export const getMarketDirectionTranslation = (member: InvestmentMarketDirectionOption, t: TranslationFunction) =>
  t(`investments.explore.search.drawer.marketDirection.${member}`);

export const getTimeFrameTranslation = (member: InvestmentTimeFrameOption, t: TranslationFunction) =>
  t(`investments.explore.search.drawer.timeFrame.${member}`);

export const getEtfAssetTypeTranslation = (member: InvestmentEtfAssetType, t: TranslationFunction) =>
  t(`investments.explore.search.drawer.assetType.${member}`);

/**
 * Orders of stocks and of ETFs share one prefix, so a member found in both, such as
 * DIVIDEND_YIELD_PERCENTAGE, has a single text.
 */
export const getSortingOptionTranslation = (
  member: InvestmentStockExploreOrderBy | InvestmentEtfExploreOrderBy,
  t: TranslationFunction,
) => t(`investments.explore.orderBy.${member}`);

export const getEtfThemesStrategiesTranslation = (member: InvestmentEtfThemesStrategy, t: TranslationFunction) =>
  t(`investments.explore.themesStrategy.${member}`);
