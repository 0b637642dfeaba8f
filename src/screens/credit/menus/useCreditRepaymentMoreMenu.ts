import { useStandardMenuItems } from '#/screens/contactService/help/useStandardMenuItems';
import { useLendingMenu } from './useLendingMenu';

export function useCreditRepaymentMoreMenu() {
  const { modalComponent, ...menu } = useLendingMenu(useStandardMenuItems());
  return { ...menu, moreMenuComponent: modalComponent };
}
