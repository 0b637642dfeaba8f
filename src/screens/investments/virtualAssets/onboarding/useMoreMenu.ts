/*
 * Puts together the open state of the onboarding's menu and its entries: the standard items first,
 * then one for leaving, which asks the navigation to go back and does not touch the step list.
 */
import './texts';
import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';

export function useMoreMenu() {
  const t = useTranslation();
  const standardItems = useStandardMenuItems();
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();

  return {
    moreMenuIsVisible,
    closeMoreMenu,
    onMoreMenuPress: openMoreMenu,
    menuItems: [...standardItems, { name: t('common.cta.quit'), onPress: () => NavigationService.goBack() }],
  };
}
