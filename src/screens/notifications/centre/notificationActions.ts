/*
 * Deletes a notification on the server and in the Apollo cache, and turns a listed notification
 * into the record used for opening it.
 */
import { AppError } from '#/core/errors/AppError';
import { isRecord } from '#/core/errors/isRecord';
import { apolloClient } from '#/core/graphql/apolloClient';
import { GqlErrorCodes } from '#/core/graphql/schema.generated';
import type { NotificationRecord } from '#/core/push/PushHandler';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { cacheIdOfNotification, refreshUnreadCount } from '../push/notificationCache';
import { toNotificationRecord } from '../push/toNotificationRecord';
import type { ListedNotificationFragment } from './centre.generated';
import { DeleteNotificationDocument } from './centre.generated';

export async function deleteNotification(notificationId: string): Promise<void> {
  // Passing a function lets each attempt start a new mutation.
  const { data } = await repeatIfUnanswered(() =>
    apolloClient.mutate({ mutation: DeleteNotificationDocument, variables: { notificationId } }),
  );
  if (!data) throw new AppError(GqlErrorCodes.UnknownError, { debugMessage: 'The deletion returned no data.' });
  // Runs only after the server has answered with data, so a failed deletion leaves the entry in
  // the cache.
  apolloClient.cache.evict({ id: cacheIdOfNotification(notificationId) });
  refreshUnreadCount();
}

export function toRecord({ id, messageCode, isRead, data }: ListedNotificationFragment): NotificationRecord {
  // Later spreads win: messageCode and id override equal keys in data, and isRead is set last.
  return { ...toNotificationRecord({ ...(isRecord(data) ? data : {}), messageCode, notificationId: id }), isRead };
}
