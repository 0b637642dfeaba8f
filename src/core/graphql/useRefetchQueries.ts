import { useRef, useState } from 'react';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { apolloClient } from './apolloClient';

/** Sends every query on screen again. */
export function useRefetchQueries() {
  const [isRefetching, setIsRefetching] = useState(false);
  const isRunning = useRef(false);

  async function refetchQueries(): Promise<void> {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsRefetching(true);
    await apolloClient
      .refetchObservableQueries()
      .catch((error: unknown) => Logger.error(error, {}, { squad: Squad.FEAS, journey: Journey.SHARED }));
    isRunning.current = false;
    setIsRefetching(false);
  }

  return { isRefetching, refetchQueries };
}
