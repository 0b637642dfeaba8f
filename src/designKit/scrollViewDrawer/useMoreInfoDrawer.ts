/*
 * Gives the visibility state and its actions names of their own.
 */
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';

export function useMoreInfoDrawer() {
  const { isVisible, show, hide } = useIsVisible();
  return { isMoreInfoVisible: isVisible, openMoreInfo: show, closeMoreInfo: hide };
}
