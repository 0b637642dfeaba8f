import { useLaunchUrl } from '#/core/links/useLaunchUrl';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';

/** A press handler for an address. Render `popupAlert`: it asks before the app is left. */
export function useLaunchUrlWithPopup(url: string, param?: string) {
  const launcher = useLaunchUrl();

  return {
    onPressCta: param === undefined ? launcher.onPressCta(url) : launcher.onPressCtaWithParam(url, param),
    popupAlert: <ExternalLinkPopup launcher={launcher} />,
  };
}
