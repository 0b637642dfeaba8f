import { useState } from 'react';
import { useStore } from 'react-redux';
import { awaitStartUp } from '#/core/state/awaitStartUp';
import { useTypedDispatch } from '#/core/state/hooks';
import type { AppThunk, RootState } from '#/core/state/types';

/** A way in from the welcome screen. A press that comes before the start-up has ended waits for it. */
export function useWelcomeEntry(enter: () => AppThunk<unknown>) {
  const store = useStore<RootState>();
  const dispatch = useTypedDispatch();
  const [isLoading, setIsLoading] = useState(false);

  function onPress() {
    setIsLoading(true);
    void awaitStartUp(store)
      .then((isFree) => isFree && dispatch(enter()))
      .finally(() => setIsLoading(false));
  }

  return { onPress, isLoading };
}
