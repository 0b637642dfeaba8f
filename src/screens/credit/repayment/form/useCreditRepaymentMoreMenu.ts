import { useLendingMenu } from '#/domain/credit/useLendingMenu';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';

export function useCreditRepaymentMoreMenu() {
  const { modalComponent, ...menu } = useLendingMenu(useStandardMenuItems());
  return { ...menu, moreMenuComponent: modalComponent };
}
