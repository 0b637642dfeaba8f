import { useLayoutEffect } from 'react';
import { useTypedDispatch } from '#/core/state/hooks';
import { resetFlow } from '../state/cashLoanSlice';

/** Consents and outcome belong to one application: the slice is empty when its flow opens, and when it is gone. */
export function useFreshLoanFlow() {
  const dispatch = useTypedDispatch();
  useLayoutEffect(() => {
    dispatch(resetFlow());
    return () => void dispatch(resetFlow());
  }, [dispatch]);
}
