import { useEffect, useState } from 'react';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { getReferenceDataFromService } from './getReferenceDataFromService';

/** Loads the bank's lists unless they are there. Pickers that ask at the same time share one request. */
export function useGetReferenceDataFromService() {
  const dispatch = useTypedDispatch();
  const isMissing = useTypedSelector((state) => state.referenceData.countries.length === 0);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (isMissing && !hasFailed) dispatch(getReferenceDataFromService()).catch(() => setHasFailed(true));
  }, [isMissing, hasFailed, dispatch]);

  return { isLoading: isMissing && !hasFailed, hasError: isMissing && hasFailed, refetch: () => setHasFailed(false) };
}
