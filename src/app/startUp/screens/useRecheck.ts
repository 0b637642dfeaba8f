import { useState } from 'react';
import { showSnackbar } from '#/core/state/appActions';
import { useTypedDispatch } from '#/core/state/hooks';
import type { AppThunk, RootState } from '#/core/state/types';

type Recheck = {
  run: () => AppThunk<Promise<void>>;
  isStillBarred: (state: RootState) => boolean;
  /** Said when nothing has changed, or the press would seem to have done nothing. */
  message: string;
};

/** The button that looks again whether the way is free. */
export function useRecheck({ run, isStillBarred, message }: Recheck) {
  const dispatch = useTypedDispatch();
  const [isLoading, setIsLoading] = useState(false);

  const recheck: AppThunk<Promise<void>> = async (_dispatch, getState) => {
    setIsLoading(true);
    await dispatch(run()).finally(() => setIsLoading(false));
    if (isStillBarred(getState())) dispatch(showSnackbar({ message, isAboveCta: true }));
  };

  return { isLoading, onPress: () => dispatch(recheck) };
}
