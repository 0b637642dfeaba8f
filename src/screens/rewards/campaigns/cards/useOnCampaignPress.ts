/*
 * Chooses where a press on a campaign leads: its own link, the list of its group, or its article,
 * in that order.
 */
import type { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import type { CampaignRecord } from '#/domain/rewards/campaigns/CampaignRecord';
import { isGroupedCampaign } from '../records/campaignGroups';

type Launcher = Pick<ReturnType<typeof useLaunchUrl>, 'onPressCta'>;

/**
 * Gives a campaign's press handler. The caller draws the `ExternalLinkPopup` of its launcher, which asks before a
 * link leaves the app.
 */
export function useOnCampaignPress(source: string, { onPressCta }: Launcher) {
  'use memo';
  // Called while drawing, once per campaign, and returns the handler without navigating yet.
  return (campaign: CampaignRecord): (() => void) => {
    const { id, slug, title, coverImage, deepLinkUrl, campaigns = [], listScreenTitle = '' } = campaign;
    // Checked first, so a group with a link of its own opens the link and not its list.
    // `onPressCta` itself returns the handler here.
    if (deepLinkUrl) return onPressCta(deepLinkUrl);
    if (isGroupedCampaign(campaign)) {
      return () =>
        NavigationService.navigateWithParams(Routes.GroupedCampaignsScreen, { campaigns, title: listScreenTitle });
    }
    // `source` is the caller's and travels along with the article's metadata.
    return () =>
      NavigationService.navigateWithParams(Routes.DiscoverFeatured, {
        featuredPostMetadata: { title, backgroundImage: coverImage, entryId: id, slug },
        navAnimation: NavigationAnimation.FromBottom,
        source,
      });
  };
}
