import { useDashboardQuery } from './dashboard.generated';

/** Other features hold their queries back while this is true, so that the home's goes first. A failure ends the wait. */
export function useIsLoadingDashboardData(): boolean {
  return useDashboardQuery({ nextFetchPolicy: 'cache-only' }).loading;
}
