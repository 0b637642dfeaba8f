import { AdjustInstance } from '#/core/analytics/vendors/AdjustInstance';
import { isAdjustSchemaLink } from '#/core/device/isAdjustSchemaLink';
import { DEEPLINK_REGARDLESS_AUTH } from '#/core/links/linkTypes';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { setInitialDeeplink } from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import { checkAndExecuteAuthenticatedDeeplinks } from './checkAndExecuteAuthenticatedDeeplinks';
import { isOnAppScheme, openByHost, unifyDeeplink } from './customLinks';
import { parseUrl } from './parseUrl';

export async function shouldExecuteWithoutAuth(url: string): Promise<boolean> {
  const link = parseUrl(url);
  if (!isOnAppScheme(link) || !DEEPLINK_REGARDLESS_AUTH.includes(link.hostname)) return false;
  // A marketing parameter can lead elsewhere than the host says.
  return (await unifyDeeplink(url, link)).feature === link.hostname;
}

/** The link itself, or what an attribution link stands for. Nothing for a text that is no link. */
async function resolve(received: string) {
  try {
    const url = isAdjustSchemaLink(received) ? await AdjustInstance.processDeeplink(received) : received;
    return { url, needsLogin: !(await shouldExecuteWithoutAuth(url)) };
  } catch {
    // The link stays out of the log, since it may carry a code.
    Logger.warn('A link could not be read', {}, { squad: Squad.MARKETING_TECH, journey: Journey.DEEP_LINK });
    return undefined;
  }
}

/** Opens the link that waits in the store, unless it needs the logged-in screens and those are not there yet. */
export const openWaitingLink =
  (isHomeReady: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { initialDeeplink: received } = getState().app;
    const { logoutCount } = getState().auth;
    if (!received) return;

    const link = await resolve(received);
    const { app, auth } = getState();
    if (app.initialDeeplink !== received) return;
    if (link?.needsLogin && !(isHomeReady && auth.logoutCount === logoutCount)) return;

    // Cleared first, so that a link which fails does not fail again at every login.
    dispatch(setInitialDeeplink(null));
    if (!link) return;
    if (link.needsLogin) return dispatch(checkAndExecuteAuthenticatedDeeplinks(link.url));
    const { hostname, pathname, params } = parseUrl(link.url);
    await dispatch(openByHost(hostname, pathname, params));
  };
