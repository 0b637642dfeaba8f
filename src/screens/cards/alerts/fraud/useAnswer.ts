import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useHoldWayBack } from '#/core/navigation/wayBack';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';

/** Sends one answer at a time, and holds the way back meanwhile. The screen renders `errorAlert`. */
export function useAnswer() {
  const dispatch = useTypedDispatch();
  const isSending = useTypedSelector((state) => state.transactionReview.isLoadingApi);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  useHoldWayBack(isSending);

  function answer(action: AppThunk<Promise<void>>, onSent?: () => void) {
    if (dispatch((_, getState) => getState().transactionReview.isLoadingApi)) return;
    dispatch(action).then(onSent, (error: unknown) => openErrorAlert({ errorCodeToTranslate: errorCodeOf(error) }));
  }

  return { answer, isSending, errorAlert };
}
