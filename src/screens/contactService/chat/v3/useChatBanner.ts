import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';

/** Nothing shows the banner yet: the contact centre publishes no announcements. */
export function useChatBanner() {
  const { isVisible, hide } = useIsVisible();
  return { isVisible, message: 'Demo banner message', onDismiss: hide };
}
