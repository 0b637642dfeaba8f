import { getFeatures } from '#/core/features/registry';
import { useRefetchQueries } from '#/core/graphql/useRefetchQueries';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { useTypedDispatch } from '#/core/state/hooks';
import type { AppDispatch, AppThunk } from '#/core/state/types';
import { PullToRefresh, type PullToRefreshProps } from './PullToRefresh';

declare module '#/core/features/feature' {
  interface Feature {
    /** Loads the action that reloads the KivPlus plan, which the store holds and no query refreshes. */
    fetchKivPlusInfo?: () => Promise<() => AppThunk<unknown>>;
  }
}

async function reloadKivPlusInfo(dispatch: AppDispatch) {
  const load = getFeatures().find((feature) => feature.fetchKivPlusInfo)?.fetchKivPlusInfo;
  if (!load) return;
  try {
    const fetchKivPlusInfo = await load();
    await dispatch(fetchKivPlusInfo());
  } catch (error) {
    Logger.error(error, {}, { squad: Squad.FEAS, journey: Journey.SHARED });
  }
}

/** Pull to refresh for a screen that simply wants everything on it fresh. */
export function GeneralPullToRefresh(props: Omit<PullToRefreshProps, 'isRefetching' | 'refetchQueries'>) {
  const dispatch = useTypedDispatch();
  const { isRefetching, refetchQueries } = useRefetchQueries();

  const refresh = async () => {
    await refetchQueries();
    void reloadKivPlusInfo(dispatch);
  };

  return <PullToRefresh {...props} isRefetching={isRefetching} refetchQueries={refresh} />;
}
