import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { callbackOf } from './completeFlow';

/** Leaves the flow, by a button or the way back, and tells whoever opened it. */
export function useCloseResult(onClose: unknown) {
  const leaveFlow = useLeaveFlow();
  function close() {
    leaveFlow();
    callbackOf(onClose)?.();
  }
  useBackHandler({ backHandler: close });
  return close;
}
