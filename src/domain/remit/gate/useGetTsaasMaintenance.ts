/*
 * Tells whether the service is in a maintenance window for this customer. The value from rendering
 * uses the time when the hook was mounted, while `checkMaintenance` asks the server again and
 * compares with the present time.
 */
import { useState } from 'react';
import { useTypedSelector } from '#/core/state/hooks';
import { useGetTsaasMaintenanceScheduleQuery } from './gate.generated';

type MaintenanceSchedule = { startAt: string; endAt: string; whitelistedCustomerIds?: readonly string[] | null };

/**
 * Both ends belong to the window, so a window from 01:00 to 03:00 still blocks at 03:00 sharp. A
 * date that can't be parsed gives NaN, which fails both comparisons and so blocks nobody.
 */
function isInMaintenanceWindow(
  schedule: MaintenanceSchedule | null | undefined,
  customerId: string | null | undefined,
  now: number,
): boolean {
  if (!schedule || (customerId && schedule.whitelistedCustomerIds?.includes(customerId))) return false;
  return Date.parse(schedule.startAt) <= now && now <= Date.parse(schedule.endAt);
}

/** A window blocks only once it has been read. `checkMaintenance` reads it again, and looks at the clock again. */
export function useGetTsaasMaintenance() {
  const customerId = useTypedSelector((state) => state.auth.customerId);
  // `Date.now` is passed as the initializer, so it runs on mount only and later renders keep that
  // time.
  const [openedAt] = useState(Date.now);
  const { data, loading, error, refetch } = useGetTsaasMaintenanceScheduleQuery({
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  const schedule = data?.tsaasMaintenanceSchedule;

  async function checkMaintenance(): Promise<boolean> {
    // When the read fails, the schedule from the last render is used, so a failed request doesn't
    // reject the check.
    const latest = await refetch().then(
      (answer) => answer.data?.tsaasMaintenanceSchedule,
      () => schedule,
    );
    return isInMaintenanceWindow(latest, customerId, Date.now());
  }
  return {
    isUnderMaintenance: isInMaintenanceWindow(schedule, customerId, openedAt),
    checkMaintenance,
    isLoading: loading,
    error,
    refetch,
  };
}
