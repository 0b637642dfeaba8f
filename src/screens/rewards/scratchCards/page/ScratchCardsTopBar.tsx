/*
 * Pairs the top bar of the scratch cards page with its "more" menu. The bar opens the menu and the
 * modal closes it, both through the state held by useMoreMenuModal.
 */
import { DiscoverDetailTopBar } from '#/components/campaignPage/DiscoverDetailTopBar';
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';

/**
 * Kept outside the hook so that each render passes the same object.
 */
const TOPICS = {
  primaryTags: [FaqMainTags.MGM],
  relatedTags: [FaqMainTags.MGM],
  navAnimation: NavigationAnimation.FromBottom,
} as const;

export const useScratchCardsMoreMenu = () => useStandardMenuItems(TOPICS);

export function ScratchCardsTopBar({ onPressBack }: { onPressBack: () => void }) {
  // The menu items come from a hook called inside the JSX below, so that JSX must stay
  // unconditional to keep the order of hooks.
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();
  return (
    <>
      <DiscoverDetailTopBar backIcon="close" darkIcon onPressBack={onPressBack} openMoreMenu={openMoreMenu} />
      <MoreMenuModal isVisible={moreMenuIsVisible} onClose={closeMoreMenu} menuItems={useScratchCardsMoreMenu()} />
    </>
  );
}
