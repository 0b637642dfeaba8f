import type { MenuItem } from '#/components/moreMenu/MoreMenu';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';

export function useLendingMenu(items: readonly (MenuItem | false | undefined)[]) {
  const { isVisible, show, hide } = useIsVisible();
  const menuItems = items.flatMap((item) => item || []);
  return {
    showMoreMenu: show,
    hideMoreMenu: hide,
    isMoreMenuVisible: isVisible,
    modalComponent: <MoreMenuModal isVisible={isVisible} onClose={hide} menuItems={menuItems} />,
  };
}
