import { apolloClient } from '#/core/graphql/apolloClient';
import { GetNotificationsUnreadCountDocument } from './notifications.generated';

export const cacheIdOfNotification = (id: string) => `NotificationItem:${id}`;

/** The count is a courtesy: when it cannot be read, the next round of the bell mends it. */
export function refreshUnreadCount(): void {
  apolloClient.query({ query: GetNotificationsUnreadCountDocument, fetchPolicy: 'network-only' }).catch(() => {});
}
