import { NavigationService } from '#/core/navigation/NavigationService';
import { dismissModals, whenUninterrupted } from './dismissModals';

/**
 * For a question with a time limit, which no customer has asked for: `openPage` puts it in front of all else. Only a
 * security check and an alert are finished first. A logout meanwhile ends the matter.
 */
export function askByItself(openPage: () => void): void {
  const login = NavigationService.getLogin();
  whenUninterrupted(() => {
    if (NavigationService.getLogin() !== login) return;
    NavigationService.closeDrawer();
    NavigationService.openByItself(openPage);
    dismissModals();
  });
}
