import { useExpiryNotice } from './useExpiryNotice';
import './texts';
import { logOut } from '#/auth/session/logOut';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { isLoggedInSelector } from '#/core/state/authSelectors';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { leaveSignup } from './leaveSignup';
import { QuitAlert } from './QuitAlert';
import { useMoreMenu } from './useMoreMenu';

/** The menu of a running application. Once there is a passcode, it can be left and taken up again. */
export function useFlowMenu() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const canResume = useTypedSelector(isLoggedInSelector);
  const { menuItems } = useMoreMenu();
  const menu = useIsVisible();
  const quitAlert = useIsVisible();
  const skipExpiryNotice = useExpiryNotice(canResume);

  function leave() {
    skipExpiryNotice();
    void dispatch(leaveSignup());
  }

  const later = {
    name: t('onboarding.signupFlowScreen.continueLater'),
    onPress: () => void dispatch(logOut()),
  };
  const quit = { name: t('onboarding.quitAlert.quitCta'), onPress: quitAlert.show };

  return {
    openMenu: menu.show,
    /** What the close button and the system's back do where there is no step to go back to. */
    askToLeave: canResume ? menu.show : quitAlert.show,
    overlays: (
      <>
        <MoreMenuModal
          isVisible={menu.isVisible}
          onClose={menu.hide}
          menuItems={canResume ? [...menuItems, later, quit] : [...menuItems, quit]}
        />
        <QuitAlert isVisible={quitAlert.isVisible} onCancel={quitAlert.hide} onQuit={leave} />
      </>
    ),
  };
}
