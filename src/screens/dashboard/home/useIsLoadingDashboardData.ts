import {
  STANDARD_FILTER_ACTIONABLE_STATUSES,
  STANDARD_FILTER_STATUSES,
} from '#/screens/activity/records/statusFilters';
import { useDashboardQuery, useDashboardSlowQuery } from './dashboard.generated';

export const DASHBOARD_SLOW_VARIABLES = {
  pendingStatuses: STANDARD_FILTER_ACTIONABLE_STATUSES,
  otherStatuses: STANDARD_FILTER_STATUSES,
};

const ONLY_WAIT = { errorPolicy: 'all', nextFetchPolicy: 'cache-only' } as const;

/** Other features hold their queries back while this is true, so that the home's goes first. A failure ends the wait. */
export function useIsLoadingDashboardData(): boolean {
  return useDashboardQuery(ONLY_WAIT).loading;
}

export function useIsLoadingDashboardSlowData(): boolean {
  return useDashboardSlowQuery({
    ...ONLY_WAIT,
    variables: DASHBOARD_SLOW_VARIABLES,
  }).loading;
}
