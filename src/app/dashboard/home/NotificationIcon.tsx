/*
 * Draws the top bar's alert button and, on it, a badge with the number of unread notifications.
 * The query and the polling that repeats it are given the same skip flag, which is set while the
 * dashboard's own data is loading.
 */
import './texts';
import { CountBadge } from '#/components/countBadge/CountBadge';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsLoadingDashboardData } from '#/domain/customer/overview/useIsLoadingDashboardData';
import { useGetNotificationsUnreadCountQuery } from '#/screens/notifications/push/notifications.generated';
import { TopBarIcon, type TopBarIconProps } from './TopBarIcon';

const POLLING_TIME = 300_000;

export function NotificationIcon(props: TopBarIconProps) {
  const t = useTranslation();
  const skip = useIsLoadingDashboardData();
  const { data, refetch } = useGetNotificationsUnreadCountQuery({ skip });
  usePollWhileShown(refetch, POLLING_TIME, { skip });
  // Undefined until an answer is here. Like 0 it gives the plain label and no badge.
  const count = data?.customer.unreadNotificationsCount;

  return (
    <TopBarIcon
      iconName="alert"
      accessibilityLabel={count ? t('dashboard.notifications.unread', { count }) : t('dashboard.notifications')}
      {...props}
    >
      {count ? <CountBadge count={count} /> : null}
    </TopBarIcon>
  );
}
