import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import { useStandardMenuItems } from '#/screens/contactService/help/useStandardMenuItems';

export function useMoreMenu() {
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();
  return { moreMenuIsVisible, closeMoreMenu, menuItems: useStandardMenuItems(), onMoreMenuPress: openMoreMenu };
}
