/*
 * Lists the campaigns that can still be joined, under a heading, each card opening its own page.
 */
import '../texts';
import { View } from 'react-native';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { CampaignCard } from '../../campaigns/cards/CampaignCard';
import { useJoinableZephyrCampaigns } from '../campaigns/useJoinableZephyrCampaigns';

/** Shows nothing while there is nothing to join. */
export function JoinableCampaignsSection() {
  const t = useTranslation();
  const { campaigns, refetch } = useJoinableZephyrCampaigns();
  // Asks again when the customer comes back, so a campaign joined meanwhile can leave the list.
  useRefetchOnReturn(refetch);
  // An empty list also covers loading, so this section has no placeholder.
  if (campaigns.length === 0) return null;
  return (
    <View>
      <Text type="H3MediumBlack" role="heading" mx="L" mb="M">
        {t('cards.zephyr.campaigns.open')}
      </Text>
      {campaigns.map(({ card, open }) => (
        <CampaignCard key={card.id} item={card} onPress={open} mx="L" mb="M" />
      ))}
    </View>
  );
}
