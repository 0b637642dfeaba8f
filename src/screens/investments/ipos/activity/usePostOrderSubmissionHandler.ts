import { useCallback } from 'react';
import { useTypedDispatch } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { addOrderProcessingIpoId, type IpoExpectation } from '../../state/investmentsSlice';

/** The lists still show the earlier state then, and from here on a mark beside it. */
const MARK_DELAY = 2000;

const markLater =
  (ipoId: string, expectation: IpoExpectation): AppThunk<void> =>
  (dispatch, getState) => {
    const { customerId } = getState().auth;
    setTimeout(() => {
      if (getState().auth.customerId === customerId) dispatch(addOrderProcessingIpoId(ipoId, expectation));
    }, MARK_DELAY);
  };

/** Marks an IPO as processing until its list shows what was submitted. The mark comes even when the screen has gone. */
export function usePostOrderSubmissionHandler() {
  const dispatch = useTypedDispatch();
  return useCallback(
    (ipoId: string, expectation: IpoExpectation) => dispatch(markLater(ipoId, expectation)),
    [dispatch],
  );
}
