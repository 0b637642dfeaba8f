import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import type { ScreenProps } from '#/core/navigation/routes';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { InstalmentBreakdownList } from '#/screens/loans/breakdown/InstalmentBreakdownList';
import { usePersonalLoanMenuItems } from '../common/usePersonalLoanMenuItems';

export function PersonalLoanInstalmentBreakdownScreen({ route }: ScreenProps<'PersonalLoanInstalmentBreakdownScreen'>) {
  const menu = useIsVisible();
  const menuItems = usePersonalLoanMenuItems();
  return (
    <>
      <InstalmentBreakdownList data={route.params?.instalmentBreakdownData ?? []} showMoreMenu={menu.show} />
      <MoreMenuModal isVisible={menu.isVisible} onClose={menu.hide} menuItems={menuItems} />
    </>
  );
}
