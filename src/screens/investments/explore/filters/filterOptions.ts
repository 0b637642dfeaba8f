/*
 * Builds the labelled options that the filter controls show, from the values of the generated
 * schema. The lists of keys are fixed when the module loads, while the hooks look up the labels on
 * each render. Toggles, check boxes and sort buttons each take a different shape of option. The
 * arrays are new on every render, so they should not serve as stable dependencies.
 */
import '../texts';
import { commonTabOptionConfig, type OptionType } from '#/components/toggle/TapToggle';
import {
  InvestmentEtfAssetType,
  InvestmentEtfExploreOrderBy,
  InvestmentEtfThemesStrategy,
  InvestmentEventType,
  InvestmentIndustrySector,
  InvestmentMarketCap,
  InvestmentMarketDirectionOption,
  InvestmentStockExploreOrderBy,
  InvestmentTimeFrameOption,
} from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIndustrySectorGroupTranslation } from '../../common/labels/useIndustrySectorGroupTranslation';
import {
  getEtfAssetTypeTranslation,
  getEtfThemesStrategiesTranslation,
  getMarketDirectionTranslation,
  getSortingOptionTranslation,
  getTimeFrameTranslation,
} from '../exploreTranslations';

/**
 * Written out to fix the order on screen. A value added to the schema does not appear here by
 * itself, unlike in the lists below.
 */
export const MARKET_DIRECTION_OPTIONS: readonly InvestmentMarketDirectionOption[] = [
  InvestmentMarketDirectionOption.Any,
  InvestmentMarketDirectionOption.Bullish,
  InvestmentMarketDirectionOption.Bearish,
];

/**
 * Order and contents follow the schema, so a new value there becomes a new option and needs a
 * label.
 */
const TIME_FRAMES = Object.values(InvestmentTimeFrameOption);
const MARKET_CAPS = Object.values(InvestmentMarketCap);
/**
 * Any is left out because an empty set of check boxes already stands for it. TradingSignalFilters
 * converts between the two.
 */
const SIGNAL_EVENTS: readonly InvestmentEventType[] = Object.values(InvestmentEventType).filter(
  (type) => type !== InvestmentEventType.Any,
);

/** For a toggle, which shows all its options at once. */
const toToggle = <Key extends string>(keys: readonly Key[], labelOf: (key: Key) => string): OptionType<Key>[] =>
  keys.map((key) => ({ key, label: labelOf(key), ...commonTabOptionConfig }));

/** For a drawer with check boxes. */
const toChoices = <Key extends string>(keys: readonly Key[], labelOf: (key: Key) => string) =>
  keys.map((key) => ({ key, value: key, label: labelOf(key) }));

export function useMarketDirectionFilterOptions() {
  const t = useTranslation();
  return toToggle(MARKET_DIRECTION_OPTIONS, (option) => getMarketDirectionTranslation(option, t));
}

export function useTimeFrameFilterOptions() {
  const t = useTranslation();
  return toToggle(TIME_FRAMES, (option) => getTimeFrameTranslation(option, t));
}

/**
 * The value of the enum is part of the text's key, so each market cap, All included, needs its own
 * text.
 */
export function useMarketCapFilterOptions() {
  const t = useTranslation();
  return toToggle(MARKET_CAPS, (option) => t(`investments.explore.search.drawer.marketCap.${option}`));
}

export function useSignalEventOptions() {
  const t = useTranslation();
  return toChoices(SIGNAL_EVENTS, (type) => t(`investments.explore.search.drawer.eventType.${type}`));
}

/**
 * The translation covers several groups of names, so the group is passed along with the sector.
 */
export function useStockSectorFilterOptions() {
  const getSectorName = useIndustrySectorGroupTranslation();
  return toChoices(Object.values(InvestmentIndustrySector), (sector) => getSectorName('industrySector', sector));
}

export function useEtfAssetTypeFilterOptions() {
  const t = useTranslation();
  return toChoices(Object.values(InvestmentEtfAssetType), (type) => getEtfAssetTypeTranslation(type, t));
}

export function useEtfThemesStrategiesFilterOptions() {
  const t = useTranslation();
  return toChoices(Object.values(InvestmentEtfThemesStrategy), (theme) => getEtfThemesStrategiesTranslation(theme, t));
}

/**
 * Sort options carry no value beside the key, since SortOptions reports the key alone.
 */
export function useStockSortingOptions() {
  const t = useTranslation();
  return Object.values(InvestmentStockExploreOrderBy).map((key) => ({
    key,
    label: getSortingOptionTranslation(key, t),
  }));
}

export function useEtfSortingOptions() {
  const t = useTranslation();
  return Object.values(InvestmentEtfExploreOrderBy).map((key) => ({ key, label: getSortingOptionTranslation(key, t) }));
}
