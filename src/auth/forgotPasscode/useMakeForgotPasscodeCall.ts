/*
 * Sets up the video call that verifies a customer who forgot their passcode. It gives
 * useVerificationCall the subject, the preparation and the code submission, and passes the
 * caller's callbacks on.
 */
import { fetchPreregistrationToken } from '#/auth/videoVerification/fetchPreregistrationToken';
import { useVerificationCall } from '#/auth/videoVerification/useVerificationCall';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { requireVideoServiceHour } from '#/domain/service/videoCall/serviceHours';
import { VideoActionCode } from '#/domain/service/videoCall/VideoActionCode';
import { submitVideoOtp } from './actions';

export function useMakeForgotPasscodeCall(onNextStep: () => void, onCancel: () => void) {
  const dispatch = useTypedDispatch();
  const deviceId = useTypedSelector((state) => state.auth.idxDeviceId);

  return useVerificationCall({
    subject: { actionCode: VideoActionCode.FORGOT_PASSCODE, resourceId: deviceId ?? '' },
    async prepare() {
      // The two steps run in order: if the first rejects, the second is not started and prepare
      // rejects too.
      await dispatch(fetchPreregistrationToken());
      await dispatch(requireVideoServiceHour());
    },
    submitCode: (code) => dispatch(submitVideoOtp(code)),
    onNext: onNextStep,
    onCancel,
  });
}
