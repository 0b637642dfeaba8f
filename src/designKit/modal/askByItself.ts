import { NavigationService } from '#/core/navigation/NavigationService';
import { dismissModals, whenUninterrupted } from './dismissModals';

/**
 * For a question with a time limit, which no customer has asked for: `openPage` puts it in front of all else. Only a
 * security check and an alert are finished first. `isDue` is asked then; a logout meanwhile ends the matter.
 */
export function askByItself(isDue: () => boolean, openPage: () => void): void {
  const login = NavigationService.getLogin();
  whenUninterrupted(() => {
    if (NavigationService.getLogin() !== login || !isDue()) return;
    NavigationService.closeDrawer();
    NavigationService.openByItself(openPage);
    dismissModals();
  });
}
