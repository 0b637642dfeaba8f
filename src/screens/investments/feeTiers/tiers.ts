import './texts';
import { InvestmentTierId } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { TextKey } from '#/core/texts/defineTexts';
import type { TierPricingConfigurationQuery } from './feeTiers.generated';

export type RankedTier = Exclude<InvestmentTierId, typeof InvestmentTierId.Unknown>;

/** In ascending order. */
export const TIER_NAMES = new Map<RankedTier, { tierName: TextKey }>([
  [InvestmentTierId.Tier1, { tierName: 'investments.fee.tier.name.basic' }],
  [InvestmentTierId.Tier2, { tierName: 'investments.fee.tier.name.advance' }],
  [InvestmentTierId.Tier3, { tierName: 'investments.fee.tier.name.pro' }],
  [InvestmentTierId.Tier4, { tierName: 'investments.fee.tier.name.elite' }],
]);

export const INVESTMENT_TIER_ID_ORDERED_LIST: readonly RankedTier[] = [...TIER_NAMES.keys()];
export const MIN_TIER_VALUE = InvestmentTierId.Tier1;
export const MAX_TIER_VALUE = InvestmentTierId.Tier4;

/** A tier's rank. The unknown tier has none and comes before all others. */
export const findTierIdIndex = (tier: InvestmentTierId): number =>
  isRankedTier(tier) ? INVESTMENT_TIER_ID_ORDERED_LIST.indexOf(tier) : -1;

/** A tier that is newer than the app has no rank either. */
export const isRankedTier = (tier: InvestmentTierId | null | undefined): tier is RankedTier =>
  INVESTMENT_TIER_ID_ORDERED_LIST.some((ranked) => ranked === tier);

export type FundTierBenefits = TierPricingConfigurationQuery['getMutualFundsTierPricingConfiguration'];

export const findMutualFundTierDataFromId = (
  tier: InvestmentTierId,
  benefits: Partial<FundTierBenefits> | undefined,
) => (isRankedTier(tier) ? benefits?.[tier] : null);

/** What leads to a tier. Each value also gives its name. */
export const TierCriteriaTypes = {
  TRANSACTION_VOLUME: 0,
  AUM_HOLDINGS: 1,
  0: 'TRANSACTION_VOLUME',
  1: 'AUM_HOLDINGS',
} as const;

export const TIER_CRITERIA_TABLE_TRANSLATION_MAP = {
  [TierCriteriaTypes.TRANSACTION_VOLUME]: {
    title: 'investments.fee.tier.learnMore.page.tierCriteriaTable.volume.title',
    headerTitle: 'investments.fee.tier.learnMore.page.tierCriteriaTable.volume.headerTitle',
    headerSubTitle: 'investments.fee.tier.learnMore.page.tierCriteriaTable.headerSubTitle',
  },
  [TierCriteriaTypes.AUM_HOLDINGS]: {
    title: 'investments.fee.tier.learnMore.page.tierCriteriaTable.aum.title',
    headerTitle: 'investments.fee.tier.learnMore.page.tierCriteriaTable.aum.headerTitle',
    headerSubTitle: 'investments.fee.tier.learnMore.page.tierCriteriaTable.headerSubTitle',
  },
} as const satisfies Record<number, Record<string, TextKey>>;

export const onPressLearnMoreButton = () => NavigationService.navigateWithParams(Routes.InvestmentsTierPricingInfo);
