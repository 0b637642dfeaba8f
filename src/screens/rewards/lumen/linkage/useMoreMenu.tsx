/*
 * Supplies the flow's "more" menu as a ready element together with the handler that opens it; the
 * caller must render the first for the second to show anything.
 */
import '../texts';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';

/** The language, and the way out of the flow. */
export function useMoreMenu() {
  const t = useTranslation();
  const [, changeLanguage] = useStandardMenuItems();
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();
  // Goes back in the navigator and not through the steps, so it leaves the flow from whichever
  // step is showing.
  const quit = { name: t('cards.lumen.accountLinkage.moreMenu.cta.quitLink'), onPress: NavigationService.goBack };
  return {
    moreMenuComponent: (
      <MoreMenuModal isVisible={moreMenuIsVisible} onClose={closeMoreMenu} menuItems={[changeLanguage, quit]} />
    ),
    onMoreMenuPress: openMoreMenu,
  };
}
