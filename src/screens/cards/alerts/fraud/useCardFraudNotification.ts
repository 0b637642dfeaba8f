import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useGetUnrespondedNotificationsQuery } from '../alerts.generated';
import type { FraudNotificationFragment } from './fraud.generated';
import { RiskLevel } from './RiskLevel';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    enable_card_fraud_notification_v2: true;
  }
}

export const facadeTransInfo = (item: FraudNotificationFragment) => ({
  ...item,
  amount: item.tranAmount,
  merchant: item.tranMerchantName,
  currency: item.currency ?? '',
  last4Acct: item.last4Acct ?? '',
  riskLevel: Object.entries(RiskLevel).find(([name]) => name === item.riskLevel)?.[1],
});

export function useCardFraudNotification() {
  const isEnabled = useIsCustomerFeatureFlagEnabled('enable_card_fraud_notification_v2');
  const { data, loading } = useGetUnrespondedNotificationsQuery({ fetchPolicy: 'network-only', skip: !isEnabled });
  const first = data?.getUnrespondedNotifications.unrespondedNotificationsList[0];
  return { loading, shouldShowOverlay: first !== undefined, firstPrioCNINotification: first && facadeTransInfo(first) };
}
