/*
 * Draws the heading over the scratch cards from cached data, without a request of its own.
 * ScratchCardSection makes the requests, so the heading depends on it being given the same
 * campaign id.
 */
import { useTranslation } from '#/core/texts/useTranslation';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import './texts';
import { useScratchCardData } from './useScratchCardData';

/**
 * Both a key of its own and the prefix of the two others, so renaming it means renaming all three
 * texts.
 */
const TITLE = 'discover.featured.scratchCard.progressItem.title';

/** Shows what the section below it has read. */
export function ScratchCardProgressTitle({ scratchCardCampaignId }: { scratchCardCampaignId?: string }) {
  const t = useTranslation();
  const campaign = useScratchCardData(scratchCardCampaignId, 'cache-only');
  if (campaign.isLoading) return <RectangleLoadingSkeleton width={150} height={24} />;

  // Prizes that have run out take precedence over the customer's own limit when both apply.
  function getTitle() {
    if (campaign.hasAllGivenOut) return t(`${TITLE}.maxReachedPerCampaign`);
    return t(campaign.hasReachedMaxNoOfCards ? `${TITLE}.maxReachedPerCustomer` : TITLE);
  }
  return (
    <Text type="H4BoldBlack" role="heading">
      {getTitle()}
    </Text>
  );
}
