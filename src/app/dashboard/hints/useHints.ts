import { use } from 'react';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useAsyncStorageValue } from '#/components/hooks/useAsyncStorageValue';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { DashboardContext } from '#/domain/notifications/notices/DashboardContext';
import { DashboardNoticeType } from '#/domain/notifications/notices/noticeTypes';
import { useFeatureCardsQuery } from '../wallet/featureCards.generated';
import { chooseHints } from './chooseHints';
import { useDashboardHintsQuery } from './hints.generated';
import { useZephyrShowForThirtyDays } from './useZephyrShowForThirtyDays';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    DASHBOARD_CREDIT_CLOSED_DISMISSED: true;
  }
}

export function useHints() {
  const today = useHongKongToday();
  const { noticeItems } = use(DashboardContext);
  const hasTransferLimits = useIsCustomerFeatureFlagEnabled('mcv_same_name_transfer_limit');
  const { data, previousData } = useDashboardHintsQuery();
  const { data: policies } = useFeatureCardsQuery();
  const { shouldKeepShowing } = useZephyrShowForThirtyDays();
  const dismissed = useAsyncStorageValue<string>(AsyncStorageKeys.DASHBOARD_CREDIT_CLOSED_DISMISSED);

  const hints = chooseHints(data ?? previousData, {
    today,
    policies,
    hasTransferLimits,
    hasLoanNotice: noticeItems.includes(DashboardNoticeType.LOAN),
    dismissedClosure: dismissed.value,
  });

  return {
    ...hints,
    hasUnlinkedMiles: hints.hasUnlinkedMiles && shouldKeepShowing,
    closedCredit: dismissed.isLoading ? undefined : hints.closedCredit,
    dismissClosedCredit() {
      void setItem(AsyncStorageKeys.DASHBOARD_CREDIT_CLOSED_DISMISSED, hints.closedCredit).then(dismissed.reload);
    },
  };
}
