/*
 * Opens links that name their destination by host, by the attribution SDK or by a push message.
 * The handlers resolve to true or false because the link chain stops at the first that takes the
 * link, and both the chain and push messages end up in the same opening by host. Destinations
 * other than the dashboard go on to a registered link handler.
 */
import { AppsFlyerClass } from '#/core/analytics/vendors/AppsFlyerClass';
import { config } from '#/core/config/config';
import { isAdjustSchemaLink } from '#/core/device/isAdjustSchemaLink';
import type { LinkParams } from '#/core/links/FeatureLink';
import { DeeplinkTypes, WEB_LINK_KINDS } from '#/core/links/linkTypes';
import { setInitialDeeplink } from '#/core/state/appSlice';
import type { AppDispatch, AppThunk } from '#/core/state/types';
import { navigateToDashboard } from './openFromOutside';
import { parseUrl as parseCustomUrl } from './parseCustomUrl';
import type { ParsedLink } from './parseUrl';
import { runLinkHandler } from './runLinkHandler';

/**
 * Only the start of the configured scheme is compared, so it may be longer than the protocol.
 */
export const isOnAppScheme = ({ protocol }: ParsedLink): boolean => config.appScheme.startsWith(protocol);

export const openByHost =
  (hostname: string, path: string, params: LinkParams): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    // These kinds are not opened by host name; false reports the link as not taken.
    if (WEB_LINK_KINDS.some((kind) => kind === hostname)) return false;
    if (hostname !== DeeplinkTypes.Dashboard) return dispatch(runLinkHandler(hostname, { hostname, path, params }));
    dispatch(navigateToDashboard());
    return true;
  };

/** A marketing link says where it leads through the attribution SDK; any other says so itself. */
export async function unifyDeeplink(url: string, { hostname, pathname }: Pick<ParsedLink, 'hostname' | 'pathname'>) {
  const appsFlyer = AppsFlyerClass.getInstance();
  await appsFlyer.performOnDeepLinking(url);
  const { deeplink, deeplinkSub = '' } = appsFlyer.getDeepLinkValue() ?? {};
  return deeplink ? { feature: deeplink, pathArguments: deeplinkSub } : { feature: hostname, pathArguments: pathname };
}

/** A consent that comes by the app's scheme and not by the web domain. */
export const handleIADSLink =
  (link: ParsedLink): AppThunk<Promise<boolean>> =>
  async (dispatch) =>
    isOnAppScheme(link) &&
    link.hostname === DeeplinkTypes.IADS &&
    dispatch(runLinkHandler('consentAuthorisation', { ...link, path: link.pathname }));

export const handleCustomAndMarketingLinks =
  (link: ParsedLink, url: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { feature, pathArguments } = await unifyDeeplink(url, link);
    // The parameters still come from the link itself, even where the SDK chose the destination.
    return dispatch(openByHost(feature, pathArguments, link.params));
  };

/** Opens the link of a vendor's push message. The message's data count as its parameters. */
export async function handleLinkEvent(
  { url }: { url: string },
  dispatch: AppDispatch,
  data?: ReadonlyMap<string, string>,
) {
  // Goes back to the store instead of opening here, so DeepLinkListener takes it through the usual
  // waiting path.
  if (isAdjustSchemaLink(url)) {
    dispatch(setInitialDeeplink(url));
    return;
  }
  const { hostname, paths, queryParams } = parseCustomUrl(url);
  // The link's own parameters are spread last and win over message data of the same name.
  await dispatch(openByHost(hostname, paths.join('/'), { ...Object.fromEntries(data ?? []), ...queryParams }));
}
