import { RebindingStep } from '#/auth/rebinding/RebindingStep';
import { setCurrentStep } from '#/auth/rebinding/rebindingSlice';
import { SelfieVerificationScreen } from '#/auth/selfie/SelfieVerificationScreen';
import { VerificationPurpose } from '#/auth/selfie/VerificationPurpose';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { startVideoRebindingFlow } from '../actions/videoCall';

export function FirstFactorSelfieScreen() {
  const dispatch = useTypedDispatch();

  return (
    <SelfieVerificationScreen
      purpose={VerificationPurpose.REBINDING_FIRST_FACTOR}
      onContactService={() => void dispatch(startVideoRebindingFlow())}
    />
  );
}

export function SecondFactorSelfieScreen() {
  const dispatch = useTypedDispatch();
  const hasOtherMethod = useTypedSelector((state) => state.rebinding.availableSecondAuthenticators.length > 1);

  return (
    <SelfieVerificationScreen
      purpose={VerificationPurpose.REBINDING_SECOND_FACTOR}
      onTryOtherMethod={hasOtherMethod ? () => dispatch(setCurrentStep(RebindingStep.STEP_3_ALTERNATIVES)) : undefined}
      onContactService={() => void dispatch(startVideoRebindingFlow())}
    />
  );
}
