import { apolloClient } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { NotificationRecord } from '#/core/push/PushHandler';
import type { AppThunk } from '#/core/state/types';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { getNotificationHandler } from './getNotificationHandler';
import { cacheIdOfNotification, refreshUnreadCount } from './notificationCache';
import { MarkNotificationAsReadDocument } from './notifications.generated';

export const markNotificationAsRead =
  (notificationId: string): AppThunk<Promise<void>> =>
  async () => {
    await repeatIfUnanswered(() =>
      apolloClient.mutate({ mutation: MarkNotificationAsReadDocument, variables: { notificationId } }),
    );
    apolloClient.cache.modify({ id: cacheIdOfNotification(notificationId), fields: { isRead: () => true } });
    refreshUnreadCount();
  };

/** The handler gets the item as it was before it was marked. Fails when the mark or the handler does. */
export const openNotificationFromNotificationList =
  (record: NotificationRecord): AppThunk<Promise<unknown>> =>
  async (dispatch) => {
    const origin = NavigationService.getCurrentRouteName();
    if (!record.isRead && record.notificationId) await dispatch(markNotificationAsRead(record.notificationId));
    // The customer may have gone on to something else while the bank was answering.
    if (NavigationService.getCurrentRouteName() !== origin) return undefined;
    const handler = getNotificationHandler(record.messageCode);
    return handler && dispatch(handler(record));
  };
