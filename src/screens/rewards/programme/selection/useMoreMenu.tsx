/*
 * Builds the menu for the selection screen, with one entry for the language and one for leaving.
 * Leaving does not call onQuit at once: it opens the exit alert, whose second button does.
 */
import '#/components/moreMenu/texts';
import './texts';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { changeLocale } from '#/domain/customer/setLocale';
import { type ExitAlertOptions, useExitAlert } from './useExitAlert';

export function useMoreMenu(options: ExitAlertOptions) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();
  const { quitCvpSelection, exitAlertComponent } = useExitAlert(options);

  // Menu and alert are siblings in one fragment, so the alert does not depend on the menu staying
  // open. Rendering moreMenuComponent places both.
  return {
    onMoreMenuPress: openMoreMenu,
    moreMenuComponent: (
      <>
        <MoreMenuModal
          isVisible={moreMenuIsVisible}
          onClose={closeMoreMenu}
          menuItems={[
            { name: t('common.moreMenu.cta.changeLanguage'), onPress: () => dispatch(changeLocale()) },
            { name: t('cards.cvp3.selection.exit.moreMenu.quitSelection'), onPress: quitCvpSelection },
          ]}
        />
        {exitAlertComponent}
      </>
    ),
  };
}
