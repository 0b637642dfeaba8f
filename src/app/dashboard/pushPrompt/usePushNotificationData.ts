import { toHongKongTime } from '#/components/dates/hongKongTime';
import { useNow } from '#/components/dates/useNow';
import { useOptionalText } from '#/core/texts/optionalText';
import { useNotificationPermission } from '#/domain/notifications/useNotificationPermission';
import { useForcePushNotificationQuery } from './forcePushNotification.generated';
import { isOlderThanWaitingTime, type PushFacts, readStartDate } from './pushPromptRules';

const START_DATE_KEY = 'settings.appSettings.notification.forcePushNotification.startDate';

export function usePushNotificationData({ skip }: { skip: boolean }): PushFacts & { isLoading: boolean } {
  const optionalText = useOptionalText();
  const now = useNow();
  const { data } = useForcePushNotificationQuery({ skip });
  const { isNotificationPermissionEnabled, isLoading } = useNotificationPermission();
  const onboardedAt = data?.customer.onboardedAt;

  return {
    // A reading that failed says nothing about the customer's choice, so it asks for nothing.
    isLoading: isLoading || !data,
    isPushEnabled: data?.customer.preferences.pushEnabled ?? false,
    isNotificationPermissionEnabled,
    isOnboardedAfterStartDate: Boolean(
      onboardedAt && readStartDate(optionalText(START_DATE_KEY)).isBefore(onboardedAt),
    ),
    isNDayAfterOnboarding: Boolean(onboardedAt && isOlderThanWaitingTime(onboardedAt, toHongKongTime(now))),
  };
}
