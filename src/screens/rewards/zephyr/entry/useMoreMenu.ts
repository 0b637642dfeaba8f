/*
 * Joins the standard service menu items with the state that opens and closes the page's menu.
 */
import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';

export function useMoreMenu() {
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();
  return { moreMenuIsVisible, closeMoreMenu, menuItems: useStandardMenuItems(), onMoreMenuPress: openMoreMenu };
}
