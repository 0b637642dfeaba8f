/*
 * Draws the rewards hub page: the tab bar when the offers tab is available, then either the offers
 * or the overview, with two modals beside them. The selected tab starts in useHubVisit, which is
 * fed with the route's params, and a press on the bar goes back through the setter of the same
 * hook. The feature flag, the membership and isCnidHolder together decide whether there is an
 * offers tab; without it the overview shows, whatever tab is selected.
 */
import './texts';
import { useIsFocused } from '@react-navigation/native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsKivPicksMember } from '#/domain/rewards/kivPicks/useIsKivPicksMember';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';
import { KivPicksWelcomeModal } from '../offers/kivPicks/KivPicksWelcomeModal';
import { OfferSection } from '../offers/kivPicks/OfferSection';
import { useIsKivPicksWelcomeModalVisible } from '../offers/kivPicks/useIsKivPicksWelcomeModalVisible';
import { RewardsHubOverview } from './RewardsHubOverview';
import { RewardsHubTab } from './RewardsHubTab';
import { RewardsHubTabMenuBar } from './RewardsHubTabMenuBar';
import { useHubVisit } from './useHubVisit';
import { useIsRewardsHub2Enabled } from './useIsRewardsHub2Enabled';
import '#/domain/customer/customerSlice';

export function RewardsHubScreen({ route }: ScreenProps<'RewardsHubHome'>) {
  const t = useTranslation();
  const isFocused = useIsFocused();
  const menuItems = useStandardMenuItems({ primaryTags: [FaqMainTags.REWARDS] });
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();
  const welcome = useIsKivPicksWelcomeModalVisible();
  const [selectedTab, selectTab] = useHubVisit(route.params);
  // Outweighs both ways to the offers: a holder gets neither the bar nor the offers, even with the
  // second hub on and kivPicks selected.
  const isCnidHolder = useTypedSelector(({ customer }) => customer.isCnidHolder);
  const isHub2Enabled = useIsRewardsHub2Enabled();
  const isMember = useIsKivPicksMember();
  // The first hub has a link to what a member's card earns.
  const hasKivPicks = (isHub2Enabled || (isMember && selectedTab === RewardsHubTab.kivPicks)) && !isCnidHolder;

  // hasKivPicks is true on both tabs of the second hub, so the selected tab is checked again to
  // choose the content. The welcome modal also needs focus, which keeps it away while another
  // screen covers the hub.
  return (
    <GroundPage title={t('discover.rewards.hub.title')} rightComponent={{ icon: 'moreHz', onPress: openMoreMenu }}>
      {hasKivPicks && <RewardsHubTabMenuBar selectedTab={selectedTab} onTabPress={selectTab} />}
      {hasKivPicks && selectedTab === RewardsHubTab.kivPicks ? <OfferSection /> : <RewardsHubOverview />}
      <KivPicksWelcomeModal isVisible={welcome.isVisible && isFocused} onCancel={welcome.hide} />
      <MoreMenuModal isVisible={moreMenuIsVisible} onClose={closeMoreMenu} menuItems={menuItems} />
    </GroundPage>
  );
}
