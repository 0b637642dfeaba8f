/*
 * Gives a menu's visibility and its two handlers names of their own, so they can sit beside other
 * state in a screen.
 */
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';

export function useMoreMenuModal() {
  const { isVisible, show, hide } = useIsVisible();
  return { moreMenuIsVisible: isVisible, openMoreMenu: show, closeMoreMenu: hide };
}
