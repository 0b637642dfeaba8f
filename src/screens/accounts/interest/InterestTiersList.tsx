/*
 * Shows a currency's interest tiers as rows, with the balance range as label and the rate as a
 * percentage. Undefined tiers fall back to an empty list, so the view is then empty.
 */
import '../rules/texts';
import { View } from 'react-native';
import { InfoRow } from '#/components/infoRow/InfoRow';
import { floatToPercentage } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import type { TierTextKeys } from './getRateTierStrings';
import { getRateTierStrings } from './getRateTierStrings';
import type { InterestTier } from './useInterestTiers';

const TIER_TEXTS: TierTextKeys = {
  first: 'accounts.baseRate.tier.first',
  between: 'accounts.baseRate.tier.between',
  above: 'accounts.baseRate.tier.above',
  unlimited: 'accounts.baseRate.tier.all',
};

export function InterestTiersList({
  tiers = [],
  currency,
}: {
  tiers: readonly InterestTier[] | undefined;
  currency: string;
}) {
  const t = useTranslation();
  // getRateTierStrings reads `rate`, so effectiveRate is copied to that name.
  const rated = tiers.map((tier) => ({ ...tier, rate: tier.effectiveRate }));
  // One label comes back per tier in the same order, which lets the rows pair them by index.
  const labels = getRateTierStrings(t, rated, TIER_TEXTS, currency);
  return (
    <View>
      {rated.map(({ lowerBoundary, rate }, index) => (
        <InfoRow key={lowerBoundary} label={labels[index]} value={floatToPercentage(rate)} />
      ))}
    </View>
  );
}
