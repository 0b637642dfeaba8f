import './texts';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import { useTranslation } from '#/core/texts/useTranslation';
import { useStandardMenuItems } from '#/screens/contactService/help/useStandardMenuItems';
import { RewardsHubOverview } from './RewardsHubOverview';

export function RewardsHubScreen() {
  const t = useTranslation();
  const menuItems = useStandardMenuItems({ primaryTags: [FaqMainTags.REWARDS] });
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();
  return (
    <GroundPage title={t('discover.rewards.hub.title')} rightComponent={{ icon: 'moreHz', onPress: openMoreMenu }}>
      <RewardsHubOverview />
      <MoreMenuModal isVisible={moreMenuIsVisible} onClose={closeMoreMenu} menuItems={menuItems} />
    </GroundPage>
  );
}
