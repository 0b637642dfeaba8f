import { useState } from 'react';
import { useErrorAlert } from '#/core/errors/useErrorAlert';

export type PullToRefreshQuery = (() => unknown) | null | undefined;

export function usePullToRefresh(refetchers: readonly PullToRefreshQuery[]) {
  const [isPullToRefreshing, setIsPullToRefreshing] = useState(false);
  const alert = useErrorAlert();

  async function pullToRefresh(): Promise<void> {
    setIsPullToRefreshing(true);
    await Promise.all(refetchers.map(async (refetch) => refetch?.())).catch(() => alert.openErrorAlert());
    setIsPullToRefreshing(false);
  }

  return { isPullToRefreshing, pullToRefresh, ...alert };
}
