import { usePagedList } from '#/components/pagedList/usePagedList';
import { useLocale } from '#/core/texts/useLocale';
import { useNotificationsQuery } from './centre.generated';

const NOTIFICATIONS_CENTRE_PAGE_SIZE = 100;

export function useNotifications() {
  const query = useNotificationsQuery({
    variables: { first: NOTIFICATIONS_CENTRE_PAGE_SIZE, locale: useLocale() },
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
  });

  return usePagedList(query, {
    getItems: (data) => data.notifications.items,
    getNextPage: ({ notifications: { nextCursor } }) => (nextCursor ? { after: nextCursor } : undefined),
    append: (shown, page) => ({
      ...page,
      notifications: { ...page.notifications, items: [...shown.notifications.items, ...page.notifications.items] },
    }),
  });
}
