import { type LinkParameters, useLaunchUrl } from '#/core/device/useLaunchUrl';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';

/** A press handler for an address. Render `popupAlert`: it asks before the app is left. */
export function useLaunchUrlWithPopup(url: string, parameters?: LinkParameters) {
  const launcher = useLaunchUrl();

  return {
    onPressCta: parameters ? launcher.onPressCtaWithParam(url, parameters) : launcher.onPressCta(url),
    popupAlert: <ExternalLinkPopup launcher={launcher} />,
  };
}
