import { useCreditAccountScreenQuery } from '#/domain/credit/credit.generated';
import { SHOW_BLOCK_DPD_REMINDER_DAYS, SHOW_PRE_BLOCK_DPD_REMINDER_DAYS } from '#/domain/credit/lendingConstants';
import { useIsLoadingDashboardData } from '#/domain/customer/overview/useIsLoadingDashboardData';
import { DPD_DUE_DAYS } from './DPD_DUE_DAYS';

export function getRepaymentReminder(daysPastDue: number | null | undefined): DPD_DUE_DAYS {
  if (!daysPastDue || daysPastDue <= SHOW_PRE_BLOCK_DPD_REMINDER_DAYS) return DPD_DUE_DAYS.NO_LOGIN_REMINDER;
  return daysPastDue <= SHOW_BLOCK_DPD_REMINDER_DAYS + 1
    ? DPD_DUE_DAYS.FIRST_LOGIN_REMINDER
    : DPD_DUE_DAYS.SECOND_LOGIN_REMINDER;
}

/** Null until the home screen has its data. The account is read for the whole home screen, so this only looks at it. */
export function useDelinquentCustomerRepay(): { shouldShowOverlay: DPD_DUE_DAYS | null } {
  const isDashboardLoading = useIsLoadingDashboardData();
  const { data, loading } = useCreditAccountScreenQuery({ fetchPolicy: 'cache-only', skip: isDashboardLoading });
  if (isDashboardLoading || loading) return { shouldShowOverlay: null };
  return { shouldShowOverlay: getRepaymentReminder(data?.creditAccount?.creditAccountDpd.currentDpd) };
}
