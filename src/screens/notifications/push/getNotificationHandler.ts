import { getFeatures } from '#/core/features/registry';
import { loadLinkRouter } from '#/core/links/loadLinkRouter';
import { isNotificationMessageCode } from '#/core/push/NotificationMessageCode';
import type { NotificationHandler } from '#/store/notifications/notificationsSlice';
import { isVendorMessageCode, vendorPushHandler } from './vendorPushHandler';

/** What opens a message of this code. The feature's own handler is loaded only when that runs. */
export function getNotificationHandler(code: string | undefined): NotificationHandler | undefined {
  if (isVendorMessageCode(code)) return vendorPushHandler;
  if (!isNotificationMessageCode(code)) return undefined;
  const load = getFeatures().find(({ push }) => push?.[code])?.push?.[code];
  if (!load) return undefined;

  return (record) => async (dispatch) => {
    const [handle, { getLinkNavigation }] = await Promise.all([load(), loadLinkRouter()]);
    const answer = handle(record, getLinkNavigation(dispatch));
    if (typeof answer === 'function') await dispatch(answer);
  };
}

export const hasPushNavigationHandler = (code: string | undefined): boolean =>
  getNotificationHandler(code) !== undefined;
