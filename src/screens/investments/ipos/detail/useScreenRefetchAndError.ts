import { useEffect, useState } from 'react';
import { type PullToRefreshQuery, usePullToRefresh } from '#/core/graphql/usePullToRefresh';

/** `errors` are those that leave the screen with nothing to show. */
export function useScreenRefetchAndError(refetchers: readonly PullToRefreshQuery[], errors: readonly unknown[]) {
  const refresh = usePullToRefresh(refetchers);
  const [hasScreenError, setHasScreenError] = useState(false);
  const [isRetrying, setIsRetrying] = useState(false);

  useEffect(() => setHasScreenError(errors.some(Boolean)), [errors]);

  const onPressErrorRetry = () => {
    setIsRetrying(true);
    return Promise.all(refetchers.map(async (refetch) => refetch?.())).finally(() => setIsRetrying(false));
  };

  return { refresh, hasScreenError, setHasScreenError, onPressErrorRetry, isRetrying };
}
