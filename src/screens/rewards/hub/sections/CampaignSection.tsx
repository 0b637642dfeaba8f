import '../texts';
import { View } from 'react-native';
import { DiscoverSectionError } from '#/components/campaignPage/DiscoverSectionError';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import type { CampaignRecord } from '#/domain/rewards/campaigns/CampaignRecord';
import { CampaignCard } from '../../campaigns/cards/CampaignCard';
import { Loading } from '../../campaigns/cards/loading';
import { isGroupedCampaign } from '../../campaigns/records/campaignGroups';
import type { useCampaigns } from '../data/useCampaigns';
import { GroupedCampaign } from './GroupedCampaign';
import { getSectionHeaderViewAllProps, SectionHeader } from './SectionHeader';

const SHOWN_CAMPAIGNS = 3;

type Props = Pick<ReturnType<typeof useCampaigns>, 'campaigns' | 'isLoading' | 'isError' | 'refetch'> & {
  /**
   * Called during render for each shown card, so the outer call must only build the handler; the
   * work belongs in the function it returns.
   */
  onCampaignPress: (campaign: CampaignRecord) => () => void;
};

/** What the customer can join or has joined. Shows nothing when there is nothing. */
export function CampaignSection({ campaigns, isLoading, isError, refetch, onCampaignPress }: Props) {
  const t = useTranslation();
  const title = t('discover.rewards.hub.campaigns');
  // Campaigns already at hand win over both flags, so a failed or running refetch leaves the list
  // on screen. Loading is tested before the error, so a retry from an empty list can show the
  // loader again.
  if (campaigns.length === 0) {
    if (isLoading) return <Loading />;
    return isError ? (
      <DiscoverSectionError message={t('discover.rewards.hub.campaigns.error')} refetch={refetch} />
    ) : null;
  }

  // Hands over the whole array, not the three shown, so the next screen has the full list and the
  // same title.
  const openAll = () => NavigationService.navigateWithParams(Routes.GroupedCampaignsScreen, { campaigns, title });
  return (
    <View>
      <SectionHeader
        title={title}
        viewAllProps={getSectionHeaderViewAllProps(campaigns.length, SHOWN_CAMPAIGNS, openAll)}
      />
      {campaigns
        .slice(0, SHOWN_CAMPAIGNS)
        .map((campaign) =>
          isGroupedCampaign(campaign) ? (
            <GroupedCampaign key={campaign.id} grouped={campaign} onPress={onCampaignPress(campaign)} />
          ) : (
            <CampaignCard
              key={campaign.id}
              item={campaign}
              onPress={onCampaignPress(campaign)}
              marginBottom="M"
              marginHorizontal="L"
            />
          ),
        )}
    </View>
  );
}
