/*
 * Fills the shared campaign choice with the referral group and its texts; closing goes back, and
 * the route for a finished choice is the referral detail page.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { CampaignChoice } from './CampaignChoice';
import { useReferralGroupId } from './useReferralGroupId';
import './texts';

/** The campaigns that go with the referral programme, from its page. */
export function MGMCampaignsScreen() {
  const t = useTranslation();
  // Editors' text, already trimmed, and empty when no group has been set.
  const groupId = useReferralGroupId();
  return (
    <CampaignChoice
      groupId={groupId}
      title={t('rewards.mgmCampaigns.title')}
      description={t('rewards.mgmCampaigns.description')}
      doneRoute={Routes.DiscoverMGMDetailScreen}
      onClose={NavigationService.goBack}
    />
  );
}
