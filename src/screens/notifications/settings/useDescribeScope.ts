import './texts';
import { amountWithCurrency } from '#/components/numbers/money';
import type { CnpNotificationScope } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';

export function useDescribeScope() {
  const t = useTranslation();
  return (scope: CnpNotificationScope, threshold: number) =>
    t(`settings.appSettings.notification.cnp.scope.${scope}`, { amount: amountWithCurrency(threshold, 'HKD') });
}
