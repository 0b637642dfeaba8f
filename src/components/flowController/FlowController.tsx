/*
 * Joins the state of `useFlow` to the bar and to the step that the caller draws. Progress and
 * title go to the bar, and the remaining params to the `children` function. One `goBack` serves
 * both the bar's button and the back handler, so the two cannot differ.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTranslation } from '#/core/texts/useTranslation';
import { useStepFocus } from '#/platform/accessibility/useStepFocus';
import { DoubleTapShield } from '#/platform/overlay/DoubleTapShield';
import { FlowWrapper } from './FlowWrapper';
import { type FlowOptions, type RenderPropParams, useFlow } from './useFlow';

type FlowControllerProps<Type extends string, Context> = FlowOptions<Type, Context> & {
  /** The customer leaves from the first or a last screen. Goes back when left out. */
  onExit?: () => void;
  children: (params: RenderPropParams<Type, Context>) => ReactNode;
};

/** Runs a journey of several steps inside one screen, under a bar with its title and progress. */
export function FlowController<Type extends string, Context>({
  onExit = NavigationService.goBack,
  children,
  ...options
}: FlowControllerProps<Type, Context>) {
  const t = useTranslation();
  const { progress, titleTS, ...params } = useFlow(options);
  // The index changes with each move, forward or back, and so tells the hook that another step is
  // shown.
  const view = useStepFocus(String(params.screenIndex));
  const isFirstScreen = params.screenIndex === 1;

  // On the first screen `goBackHandler` would move nothing, and on a last one it would reopen the
  // step before, so both leave through `onExit`.
  const goBack = () => (isFirstScreen || params.isLastScreen ? onExit() : params.goBackHandler());
  useBackHandler({ backHandler: goBack });

  // Keyed by the index, the shield is mounted anew after each move.
  return (
    <FlowWrapper
      hasHeader={!params.currentScreen.hideHeader}
      progress={progress}
      centerComponent={t(titleTS)}
      leftComponent={{ icon: isFirstScreen ? 'close' : 'chevronBack', onPress: goBack }}
    >
      <View ref={view} style={styles.step}>
        {children(params)}
      </View>
      {!isFirstScreen && <DoubleTapShield key={params.screenIndex} />}
    </FlowWrapper>
  );
}

const styles = StyleSheet.create({ step: { flex: 1 } });
