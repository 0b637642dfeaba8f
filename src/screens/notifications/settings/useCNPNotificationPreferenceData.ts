import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import {
  useCnpNotificationPreferenceQuery,
  useCnpTransactionAmountThresholdQuery,
} from '#/domain/notifications/settings.generated';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    cnp_notification_setting: true;
  }
}

export function useCNPNotificationPreferenceData() {
  const skip = !useIsCustomerFeatureFlagEnabled('cnp_notification_setting');
  const preference = useCnpNotificationPreferenceQuery({ skip });
  const threshold = useCnpTransactionAmountThresholdQuery({ skip });

  return {
    cnpNotificationPreference: preference.data?.cnpNotificationPreference,
    cnpTransactionAmountThreshold: threshold.data?.cnpTransactionAmountThreshold?.amount,
    isLoading: preference.loading || threshold.loading,
    hasError: Boolean(preference.error || threshold.error),
    refetch: () => Promise.allSettled([preference.refetch(), threshold.refetch()]),
  };
}
