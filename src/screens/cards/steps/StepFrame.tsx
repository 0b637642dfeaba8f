import type { ReactNode } from 'react';
import type { Directions } from '#/components/flowController/Directions';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { StepTransition } from '#/components/flowController/StepTransition';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';

type Props<Step> = {
  title: string;
  progress?: number;
  step: Step;
  getDirection: (from: Step, to: Step) => Directions;
  /** Left out where the way back leaves the flow. */
  onBack?: () => void;
  onClose?: () => void;
  /** Off on the page of the outcome. */
  hasBar?: boolean;
  children: ReactNode;
};

/** The bar, the way back and the slide of a flow whose steps share one screen. */
export function StepFrame<Step extends string>(props: Props<Step>) {
  const {
    title,
    progress,
    step,
    getDirection,
    onBack,
    onClose = NavigationService.goBack,
    hasBar = true,
    children,
  } = props;
  useBackHandler({ backHandler: onBack ?? onClose });

  return (
    <FlowWrapper
      hasHeader={hasBar}
      centerComponent={title}
      progress={progress}
      leftComponent={onBack ? { icon: 'chevronBack', onPress: onBack } : { icon: 'close', onPress: onClose }}
    >
      <StepTransition step={step} getDirection={getDirection}>
        {children}
      </StepTransition>
    </FlowWrapper>
  );
}
