import { useVerificationCall } from '#/auth/videoVerification/useVerificationCall';
import { AppError } from '#/core/errors/AppError';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { checkVideoActionStepupServiceHour } from '#/domain/service/videoCall/serviceHours';
import { toVideoActionCode } from '#/domain/service/videoCall/VideoActionCode';
import { VideoCallErrorCodes } from '#/domain/service/videoCall/VideoCallErrors';
import { submitStepUpVideoOtp } from './actions';
import type { FactorPageProps } from './FactorPageProps';

async function requireAgentOnDuty() {
  const { isServiceHour } = await checkVideoActionStepupServiceHour();
  if (!isServiceHour) throw new AppError(VideoCallErrorCodes.OutOfServiceHour);
}

export function useMakeStepUpCall(page: FactorPageProps) {
  const dispatch = useTypedDispatch();
  const request = useTypedSelector((state) => state.auth.stepUpAdditionalData);

  return useVerificationCall({
    subject: {
      actionCode: toVideoActionCode(request?.userAction ?? ''),
      resourceId: request?.userActionReferenceId ?? '',
    },
    prepare: requireAgentOnDuty,
    submitCode: (code) => dispatch(submitStepUpVideoOtp(code)),
    ...page,
  });
}
