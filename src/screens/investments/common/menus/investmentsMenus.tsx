/*
 * Joins the visibility of a "more" menu with the modal that shows it, so a screen gets the open
 * and close functions and the element from one hook. The items come from the standard menu, asked
 * for with the investment tag, and `useMenu` passes them on unchanged.
 */
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import type { MenuItem } from '#/components/moreMenu/MoreMenu';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';

/** A menu that owns its visibility. */
export function useMenu(menuItems: readonly MenuItem[]) {
  const { isVisible, show, hide } = useIsVisible();
  // The caller has to render `moreMenuModalComponent` itself, or `showMoreMenu` changes the state
  // with nothing to show for it.
  return {
    showMoreMenu: show,
    hideMoreMenu: hide,
    isMoreMenuVisible: isVisible,
    moreMenuModalComponent: <MoreMenuModal isVisible={isVisible} onClose={hide} menuItems={menuItems} />,
  };
}

/** The questions about investing, and the other language. */
export const useInvestmentsMenuItems = () => useStandardMenuItems({ primaryTags: [FaqMainTags.INVESTMENT] });

/** Nothing uses it yet. */
export const useSearchInvestmentsMoreMenu = () => useMenu(useInvestmentsMenuItems());
export const useTnCMoreMenu = () => useMenu(useInvestmentsMenuItems());
