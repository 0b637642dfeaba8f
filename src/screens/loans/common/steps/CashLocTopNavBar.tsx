/*
 * Draws the bar at the top of a loan step, along with the menu that its right button opens. The
 * menu's visibility is the only state kept here; leaving and going back are up to the caller.
 */
import type { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { Colors } from '#/designKit/colors/Colors';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';

type Props = {
  title: string;
  /** 0 to 1. */
  progress?: number;
  /**
   * Passed as the primary tag of the standard menu items, so each flow can bring its own help
   * topic.
   */
  faqTag: FaqMainTags;
  /** Without a way back, the bar closes the flow. */
  onBack?: () => void;
  /**
   * Required even when onBack is given, though the left button then goes back and doesn't call it.
   */
  onClose: () => void;
};

export function CashLocTopNavBar({ title, progress, faqTag, onBack, onClose }: Props) {
  const menu = useIsVisible();
  const menuItems = useStandardMenuItems({ primaryTags: [faqTag] });
  return (
    <>
      <TopNavBar
        leftComponent={onBack ? { icon: 'chevronBack', onPress: onBack } : { icon: 'close', onPress: onClose }}
        centerComponent={title}
        rightComponent={{ icon: 'moreHz', onPress: menu.show }}
        headerBackgroundColor={Colors.Primary.white}
        progress={progress}
      />
      <MoreMenuModal isVisible={menu.isVisible} onClose={menu.hide} menuItems={menuItems} />
    </>
  );
}
