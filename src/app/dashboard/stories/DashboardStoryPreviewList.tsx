/*
 * Draws the dashboard's section of latest promotions: a header that leads on to a fuller page, and
 * the row of story previews below it. One hook decides which page the header opens, another
 * whether the stories are drawn.
 */
import './texts';
import { StyleSheet } from 'react-native';
import { trackByTagger } from '#/core/analytics/trackByTagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Module } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';
import { useIsRewardsHub2Enabled } from '#/screens/rewards/hub/useIsRewardsHub2Enabled';
import { dashboardTaggings } from '../dashboardTaggings';
import { KivStoryPreviewList } from './KivStoryPreviewList';
import { useShowDiscoveryAndStories } from './useShowDiscoveryAndStories';

export function DashboardStoryPreviewList() {
  const t = useTranslation();
  const hasRewardsHub2 = useIsRewardsHub2Enabled();
  const showsStories = useShowDiscoveryAndStories();

  // With the newer rewards hub the press goes there and names the dashboard as its source;
  // otherwise it opens the discover page, which gets no parameters.
  const openPromotions = () =>
    hasRewardsHub2
      ? NavigationService.navigateWithParams(Routes.RewardsHubHome, { source: 'Dashboard - Latest Promotions' })
      : NavigationService.navigateWithParams(Routes.DiscoverHome);

  // The header stays when stories are off. The list is then not mounted at all, so its hooks,
  // among them the one for playing stories automatically, do not run.
  return (
    <Module
      headerTitle={t('discover.latest.promotions')}
      headerStyle={styles.header}
      headerButtonIcon="chevronForward"
      onHeaderButtonPress={trackByTagger(dashboardTaggings.latest_promotion_clicked)(openPromotions)}
      moduleBodyStyle={styles.body}
    >
      {showsStories && <KivStoryPreviewList />}
    </Module>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: MIN_TOUCH_TARGET, marginBottom: 0, paddingLeft: Spacings.XS },
  body: { padding: 0, paddingBottom: Spacings.XS },
});
