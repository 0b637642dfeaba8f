/*
 * Fills the shared campaign choice with the group named in the route parameters and the welcome
 * texts. The close action and the secondary button both go back, while the route for a finished
 * choice is the dashboard.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { CampaignChoice } from './CampaignChoice';
import './texts';

/** Offered on the first home screen to those who joined with a code. */
export function PostOnboardCampaignsScreen({ route }: ScreenProps<'PostOnboardCampaignsScreen'>) {
  const t = useTranslation();
  return (
    <CampaignChoice
      groupId={route.params.groupId}
      title={t('rewards.postOnboardCampaigns.title')}
      description={t('rewards.postOnboardCampaigns.description')}
      doneRoute={Routes.Dashboard}
      onClose={NavigationService.goBack}
      secondaryBtn={{ label: t('rewards.postOnboardCampaigns.later'), onPress: NavigationService.goBack }}
    />
  );
}
