/*
 * Gives an enablement flow its common frame: a bar with title and progress, an animated change
 * between steps, and the error alert. useViewTransition combines the position in the step list
 * with the title and alert of the moment, and EnablementFrame draws that result around the view of
 * the current step. Both are generic over the step names, so different flows can use them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StepTransition } from '#/components/flowController/StepTransition';
import { useHorizontalTransition } from '#/components/hooks/useHorizontalTransition';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';

type Flow<Step extends string> = {
  /**
   * The tuple type requires at least one step, so an empty list is a type error.
   */
  steps: readonly [Step, ...Step[]];
  getTitleAndSubtitle: (t: TranslationFunction, step: Step) => { title: string } | undefined;
  stepsWithoutHeader: readonly Step[];
  stepsWithoutProgress: readonly Step[];
};

/** Walks through the steps of an enablement, each with its title and its bar. */
export function useViewTransition<Step extends string>({ steps, getTitleAndSubtitle, ...without }: Flow<Step>) {
  const t = useTranslation();
  const transition = useHorizontalTransition(steps);
  const { currentStep } = transition;
  // Spreading undefined adds nothing, so a step without a title simply leaves title unset. Both
  // flags are worked out again on each render from the current step.
  return {
    ...transition,
    ...getTitleAndSubtitle(t, currentStep),
    ...useErrorAlert(),
    isStepWithoutHeader: without.stepsWithoutHeader.includes(currentStep),
    isStepWithoutProgress: without.stepsWithoutProgress.includes(currentStep),
  };
}

type Props<Step extends string> = {
  flow: ReturnType<typeof useViewTransition<Step>>;
  backIcon?: 'chevronBack' | 'close';
  /**
   * The frame does not move between steps itself; the caller decides what going back means.
   */
  onBack: () => void;
  /** The view of the current step. */
  children: ReactNode;
};

export function EnablementFrame<Step extends string>({
  flow,
  backIcon = 'chevronBack',
  onBack,
  children,
}: Props<Step>) {
  // Without a header the progress goes too, since the bar draws it. The alert sits outside the
  // transition, so it is not part of the view that is exchanged when the step changes.
  return (
    <View style={styles.page}>
      {!flow.isStepWithoutHeader && (
        <TopNavBar
          centerComponent={flow.title}
          leftComponent={{ icon: backIcon, onPress: onBack }}
          progress={flow.isStepWithoutProgress ? undefined : flow.currentProgress}
        />
      )}
      <StepTransition step={flow.currentStep} getDirection={flow.getTransitionDirection}>
        {children}
      </StepTransition>
      {flow.errorAlert}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
