/*
 * Draws the notifications button with a badge for the unread count, which is fetched and then
 * polled while the icon is shown. The count drives both the badge and the accessibility label.
 */
import './texts';
import { TouchableIcon } from '#/components/cornerIcon/TouchableIcon';
import { CountBadge } from '#/components/countBadge/CountBadge';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { useTranslation } from '#/core/texts/useTranslation';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { getDashboardIconSize } from '#/designKit/styleSheet/getDashboardIconSize';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useGetNotificationsUnreadCountQuery } from '#/screens/notifications/push/notifications.generated';
import { useIsLoadingDashboardData } from './useIsLoadingDashboardData';

const POLLING_TIME = 300_000;

export function NotificationIcon(props: { onPress: () => void; color?: string; gradient?: GradientColors }) {
  const t = useTranslation();
  const { selectOnScreenSize } = useDimensions();
  // The same flag holds back the first query and the polling. Passing it to only one of them would
  // let the other compete with the dashboard's own loading.
  const skip = useIsLoadingDashboardData();
  const { data, refetch } = useGetNotificationsUnreadCountQuery({ skip });
  usePollWhileShown(refetch, POLLING_TIME, { skip });
  // Undefined until data arrives. Zero and undefined take the same path below: no badge and the
  // plain label. The explicit null matters, since count && would yield a bare 0 as a child.
  const count = data?.customer.unreadNotificationsCount;

  return (
    <TouchableIcon
      iconName="alert"
      accessibilityLabel={count ? t('dashboard.notifications.unread', { count }) : t('dashboard.notifications')}
      size={getDashboardIconSize(selectOnScreenSize)}
      {...props}
    >
      {count ? <CountBadge count={count} /> : null}
    </TouchableIcon>
  );
}
