import { useLendingMenu } from './useLendingMenu';
import { useStandardMenuItems } from '#/screens/contactService/help/useStandardMenuItems';

export function useCreditRepaymentMoreMenu() {
  const { modalComponent, ...menu } = useLendingMenu(useStandardMenuItems());
  return { ...menu, moreMenuComponent: modalComponent };
}
