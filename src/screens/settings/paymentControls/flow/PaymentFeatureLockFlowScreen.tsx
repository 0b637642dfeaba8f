import { useState } from 'react';
import { directionIn } from '#/components/flowController/directionIn';
import { StepTransition } from '#/components/flowController/StepTransition';
import { GroundPage } from '#/components/groundPage/GroundPage';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useOwnFlow } from '#/core/state/flow/useOwnFlow';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useZuzuvOvuvAccounts } from '#/domain/accounts/data/useZuzuvOvuvAccounts';
import type { PAYMENT_SETTING_TYPE } from '../feature';
import { ZuzuvOvuvLockFundsScreen } from '../zuzuvOvuv/ZuzuvOvuvLockFundsScreen';
import { AcknowledgeLockStep, ApplyLockStep, FEATURE_LOCK_STEPS } from './featureLockSteps';
import {
  goBack,
  jumpToStep,
  PaymentFeatureLockSteps,
  resetFlow,
  selectPaymentFeatureLock,
} from './paymentFeatureLockSlice';
import { useZuzuvOvuvProgress } from './useZuzuvOvuvProgress';
import { ZuzuvOvuvCheckboxStep } from './ZuzuvOvuvCheckboxStep';

export function PaymentFeatureLockFlowScreen({ route }: ScreenProps<'PaymentFeatureLockFlow'>) {
  return <PaymentFeatureLockFlowScreenComponent {...route.params} />;
}

export function ZuzuvOvuvLockFlowDirectScreen() {
  const { zuzuvOvuvAccountId, isLoading, hasError, refetch } = useZuzuvOvuvAccounts();
  // Once open, the flow outlasts a later reading that fails.
  const [isOpen, setIsOpen] = useState(false);
  if (!isOpen && !isLoading && !hasError) setIsOpen(true);

  if (isOpen) return <PaymentFeatureLockFlowScreenComponent type="zuzuvOvuv" isLocked={zuzuvOvuvAccountId !== ''} />;
  if (isLoading) return <FullscreenLoadingWheel withNavbar useCloseButton />;
  return <FullscreenError withNavbar leftButtonType="close" refetch={refetch} />;
}

type Props = { type: PAYMENT_SETTING_TYPE; isLocked?: boolean; denomination?: string };

function PaymentFeatureLockFlowScreenComponent({ type, isLocked, denomination }: Props) {
  const dispatch = useTypedDispatch();
  const { currentStep, stepHistory, isLoading } = useTypedSelector(selectPaymentFeatureLock);
  const { checkboxStepDetails, progressOrder } = useZuzuvOvuvProgress();
  // Whoever has locked money before has acknowledged the statements.
  const [steps] = useState<readonly PaymentFeatureLockSteps[]>(() =>
    type === 'zuzuvOvuv' ? progressOrder.slice(isLocked ? -1 : 0) : FEATURE_LOCK_STEPS[type],
  );

  const isOwn = useOwnFlow('paymentFeatureLock', resetFlow, () => void (steps[0] && dispatch(jumpToStep(steps[0]))));

  function back() {
    if (!isLoading) dispatch(goBack());
  }
  useBackHandler({ backHandler: back });

  if (!isOwn || !currentStep) return null;
  const position = steps.indexOf(currentStep);
  const bar = {
    leftComponent: { icon: stepHistory.length > 0 ? 'chevronBack' : 'close', onPress: back },
    progress: steps.length > 1 ? (position + 1) / steps.length : undefined,
  } as const;

  if (currentStep === PaymentFeatureLockSteps.MONEY_SAFE_LOCK_FUNDS) {
    return <ZuzuvOvuvLockFundsScreen bar={bar} denomination={denomination} />;
  }

  function renderStep() {
    if (type !== 'zuzuvOvuv')
      return position === 0 ? <AcknowledgeLockStep type={type} /> : <ApplyLockStep type={type} />;
    const details = checkboxStepDetails.find(({ step }) => step === currentStep);
    return details && <ZuzuvOvuvCheckboxStep {...details} nextStep={steps[position + 1]} />;
  }

  return (
    <GroundPage {...bar}>
      <StepTransition step={currentStep} getDirection={directionIn(steps)}>
        {renderStep()}
      </StepTransition>
    </GroundPage>
  );
}
