import { useState } from 'react';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { asPull } from './readBeside';

export type PullToRefreshQuery = (() => unknown) | null | undefined;

/** Goes into `PullToRefresh` as a whole: `<PullToRefresh {...refresh}>` shows the wheel, and says when it fails. */
export function usePullToRefresh(refetchers: readonly PullToRefreshQuery[]) {
  const [isRefetching, setIsRefetching] = useState(false);
  const { errorAlert, openErrorAlert } = useErrorAlert();

  async function refetchQueries(): Promise<void> {
    setIsRefetching(true);
    await asPull(() => Promise.all(refetchers.map(async (refetch) => refetch?.()))).catch(() => openErrorAlert());
    setIsRefetching(false);
  }

  return { isRefetching, refetchQueries, errorAlert };
}

export type PullToRefreshState = ReturnType<typeof usePullToRefresh>;
