import type { CampaignRecord } from '#/domain/rewards/campaigns/CampaignRecord';
import { CampaignCard } from '../../campaigns/cards/CampaignCard';

/** Shows nothing for a group that the content service does not know. */
export function GroupedCampaign({ grouped, onPress }: { grouped: CampaignRecord; onPress: () => void }) {
  return grouped.slug ? <CampaignCard item={grouped} onPress={onPress} marginBottom="M" marginHorizontal="L" /> : null;
}
