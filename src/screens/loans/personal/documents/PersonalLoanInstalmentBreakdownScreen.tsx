/*
 * Lists the instalments handed over in the route's parameters, with a menu laid over the list. The
 * presenter joins those parameters with the menu's items and visibility, and the component only
 * passes them on. The list opens the menu and the modal closes it, both through the one visibility
 * state.
 */
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import type { ScreenProps } from '#/core/navigation/routes';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { InstalmentBreakdownList } from '../../breakdown/InstalmentBreakdownList';
import { usePersonalLoanMenuItems } from '../common/usePersonalLoanMenuItems';

type Props = ScreenProps<'PersonalLoanInstalmentBreakdownScreen'>;

function usePersonalLoanInstalmentBreakdownScreenPresenter({ route }: Props) {
  const menu = useIsVisible();
  // Both the parameters and the data inside them may be missing, and either case gives an empty
  // list, so the list component gets an array whichever way the screen was opened. Nothing is
  // fetched here: the caller has to bring the instalments along.
  return {
    instalmentBreakdownData: route.params?.instalmentBreakdownData ?? [],
    menuItems: usePersonalLoanMenuItems(),
    isMoreMenuVisible: menu.isVisible,
    showMoreMenu: menu.show,
    hideMoreMenu: menu.hide,
  };
}

export function PersonalLoanInstalmentBreakdownScreen(props: Props) {
  const { instalmentBreakdownData, menuItems, isMoreMenuVisible, showMoreMenu, hideMoreMenu } =
    usePersonalLoanInstalmentBreakdownScreenPresenter(props);
  return (
    <>
      <InstalmentBreakdownList data={instalmentBreakdownData} showMoreMenu={showMoreMenu} />
      <MoreMenuModal isVisible={isMoreMenuVisible} onClose={hideMoreMenu} menuItems={menuItems} />
    </>
  );
}
