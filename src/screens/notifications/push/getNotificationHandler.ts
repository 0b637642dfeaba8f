import type { Feature } from '#/core/features/feature';
import { findInFeatures, getFeatures, hasAllFeatures } from '#/core/features/registry';
import { loadLinkRouter } from '#/core/links/loadLinkRouter';
import type { NotificationHandler } from '../notificationsSlice';
import { isVendorMessageCode, vendorPushHandler } from './vendorPushHandler';

/**
 * What opens a message of this code. The feature's own handler is loaded only when that runs.
 * Before the features have arrived every code gets one, so that a press on the lock screen is not lost.
 */
export function getNotificationHandler(code: string | undefined): NotificationHandler | undefined {
  if (isVendorMessageCode(code)) return vendorPushHandler;
  if (!code) return undefined;
  const loaderIn = ({ push }: Feature) => (push && Object.hasOwn(push, code) ? push[code] : undefined);
  if (hasAllFeatures() && !getFeatures().some(loaderIn)) return undefined;

  return (record) => async (dispatch) => {
    const load = await findInFeatures(loaderIn);
    if (!load) return;
    const [handle, { getLinkNavigation }] = await Promise.all([load(), loadLinkRouter()]);
    const answer = handle(record, getLinkNavigation(dispatch));
    if (typeof answer === 'function') await dispatch(answer);
  };
}

/** Nothing uses it yet. */
export const hasPushNavigationHandler = (code: string | undefined): boolean =>
  getNotificationHandler(code) !== undefined;
