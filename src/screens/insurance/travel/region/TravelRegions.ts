/*
 * Names the regions a customer can choose and the sections of the destination list, and maps
 * regions to sections and sections to analytics values. Sanctioned countries are a section but not
 * a region, so they can be looked up but not chosen.
 */
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { InsuranceTaggingsAttributeMap } from '../../common/insuranceTaggings';

export const TravelRegions = { ASIA: 'ASIA', WORLDWIDE: 'WORLDWIDE' } as const;
export type TravelRegions = keyof typeof TravelRegions;

/** The sections of the destination list. */
export const DestinationCategoryEnum = {
  ASIA: 'ASIA',
  WORLDWIDE: 'WORLDWIDE',
  SANCTIONED_COUNTRIES: 'SANCTIONED_COUNTRIES',
} as const;
export type DestinationCategoryEnum = keyof typeof DestinationCategoryEnum;

/**
 * `Record` demands an entry for each region, so a new one won't compile until it has a section.
 */
export const travelRegionMap: Record<TravelRegions, DestinationCategoryEnum> = {
  ASIA: DestinationCategoryEnum.ASIA,
  WORLDWIDE: DestinationCategoryEnum.WORLDWIDE,
};

const { Asia, Worldwide, Sanctioned } = InsuranceTaggingsAttributeMap[EventTaggingAttributeName.Coverage];

export const moenageTravelCoverageMap: Record<DestinationCategoryEnum, string> = {
  ASIA: Asia,
  WORLDWIDE: Worldwide,
  SANCTIONED_COUNTRIES: Sanctioned,
};
