/*
 * Turns a fund's breakdowns into what the chart needs, without any React. The asset class gives
 * the views on offer, a view gives the breakdown with its total and text keys, and getAllocations
 * makes a sorted, capped list from the raw record. The cap and the colours both depend on the
 * palette, so each entry of that list has a colour.
 */
import './texts';
import { commonTabOptionConfig } from '#/components/toggle/TapToggle';
import { MutualFundAssetClass } from '#/core/graphql/schema.generated';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import type { FundBreakdownsQuery } from '../fundDetails.generated';

export type Breakdowns = FundBreakdownsQuery['fundBreakdowns'];

export const ChartsTabs = {
  ASSETS_TAB_KEY: 'assets',
  RATINGS_TAB_KEY: 'ratings',
  REGIONS_TAB_KEY: 'regions',
  SECTORS_TAB_KEY: 'sectors',
} as const;
export type ChartsTabs = (typeof ChartsTabs)[keyof typeof ChartsTabs];

export const COMMON_TAB_STYLES_CONFIG = commonTabOptionConfig;
export const BREAKDOWN_OTHER_CATEGORY_KEY = 'OTHERS';

const { ASSETS_TAB_KEY, RATINGS_TAB_KEY, REGIONS_TAB_KEY, SECTORS_TAB_KEY } = ChartsTabs;

/**
 * Assets lead every list, which lets the tab fall back on that view for any fund. Null and classes
 * not named here get assets and regions.
 */
export function getAllocationViews(assetClass: MutualFundAssetClass | null | undefined): readonly ChartsTabs[] {
  if (assetClass === MutualFundAssetClass.FixedIncome) return [ASSETS_TAB_KEY, RATINGS_TAB_KEY, SECTORS_TAB_KEY];
  const spreadsByIndustry =
    assetClass === MutualFundAssetClass.Equity || assetClass === MutualFundAssetClass.MultiAsset;
  return spreadsByIndustry ? [ASSETS_TAB_KEY, REGIONS_TAB_KEY, SECTORS_TAB_KEY] : [ASSETS_TAB_KEY, REGIONS_TAB_KEY];
}

/**
 * Counts keys, including those with a share of zero. A missing breakdown gives undefined, an empty
 * one 0.
 */
const countOf = (breakdown: unknown) => (breakdown ? Object.keys(breakdown).length : undefined);

/** Anything but the first three views shows the sectors. */
export function getAllocationModuleProps(breakdowns: Breakdowns | undefined, view: string) {
  switch (view) {
    case ASSETS_TAB_KEY:
      return {
        selectedBreakdown: breakdowns?.assetAllocationBreakdown,
        total: breakdowns?.assetAllocationBreakdownTotal,
        title: 'mutualFunds.product.details.breakdown.asset.chart.title',
        chartCenterTextTranslation: 'mutualFunds.product.details.breakdown.assets.chart.total.legend',
      } as const;
    case RATINGS_TAB_KEY:
      return {
        selectedBreakdown: breakdowns?.creditRatingsBreakdown,
        total: countOf(breakdowns?.creditRatingsBreakdown),
        title: 'mutualFunds.product.details.breakdown.rating.chart.title',
        chartCenterTextTranslation: 'mutualFunds.product.details.breakdown.rating.chart.total.legend',
      } as const;
    case REGIONS_TAB_KEY:
      return {
        selectedBreakdown: breakdowns?.geographicalBreakdown,
        total: breakdowns?.geographicalBreakdownTotal,
        title: 'mutualFunds.product.details.breakdown.region.chart.title',
        chartCenterTextTranslation: 'mutualFunds.product.details.breakdown.region.chart.total.legend',
      } as const;
    default:
      return {
        selectedBreakdown: breakdowns?.sectorBreakdown,
        total: breakdowns?.sectorBreakdownTotal,
        title: 'mutualFunds.product.details.breakdown.sector.chart.title',
        chartCenterTextTranslation: 'mutualFunds.product.details.breakdown.sector.chart.total.legend',
      } as const;
  }
}

/**
 * The order is the order of the segments, and the length is the cap on entries. The last colour is
 * kept for the last entry: four entries take the first three and the eleventh.
 */
const PALETTE = [
  ColorsHex.TRAVEL,
  ColorsHex.DIGITAL_WALLETS,
  ColorsHex.INVESTMENTS,
  ColorsHex.FEES_CHARGES,
  ColorsHex.TAX,
  ColorsHex.CREDIT_PAYMENT,
  ColorsHex.GROCERIES,
  ColorsHex.REMIT_EXPRESS,
  ColorsHex.BILLS_UTILITIES,
  ColorsHex.SALARY,
  ColorsHex.GIFTS_DONATIONS,
];

/** The last of the list always has the last colour. */
export const generateColorFromFundAllocation = (count: number, index: number): string | undefined =>
  index === count - 1 ? PALETTE.at(-1) : PALETTE[index];

/**
 * The percentage is on a scale of 0 to 100.
 */
export type Allocation = { category: string; percentage: number };

/** The largest first, `OTHERS` last, with whatever has no colour of its own added to it. */
export function getAllocations(breakdown: unknown): Allocation[] {
  // Drops anything that isn't a number above zero, so a null breakdown ends up as an empty list
  // and no segment is without a share.
  const entries = Object.entries((breakdown ?? {}) as Record<string, unknown>).flatMap(([category, percentage]) =>
    typeof percentage === 'number' && percentage > 0 ? [{ category, percentage }] : [],
  );
  // The filter makes a new array, so sorting and splicing it leave the entries untouched for the
  // second filter below.
  const named = entries
    .filter(({ category }) => category !== BREAKDOWN_OTHER_CATEGORY_KEY)
    .sort((a, b) => b.percentage - a.percentage);
  // The splice does two things: it cuts the named list to ten and hands over the surplus. One
  // place stays free for the merged entry.
  const rest = [
    ...named.splice(PALETTE.length - 1),
    ...entries.filter(({ category }) => category === BREAKDOWN_OTHER_CATEGORY_KEY),
  ];
  if (rest.length === 0) return named;
  // Adding whole tenths avoids floating-point tails: 70 + 69 + 106 = 245, which gives 24.5.
  const tenths = rest.reduce((total, { percentage }) => total + Math.round(percentage * 10), 0);
  return [...named, { category: BREAKDOWN_OTHER_CATEGORY_KEY, percentage: tenths / 10 }];
}
