import type { ReactNode } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTranslation } from '#/core/texts/useTranslation';
import { DoubleTapShield } from '#/platform/overlay/DoubleTapShield';
import { FlowWrapper } from './FlowWrapper';
import { type FlowOptions, type RenderPropParams, useFlow } from './useFlow';

export type FlowControllerProps<Type extends string, Context> = FlowOptions<Type, Context> & {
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
  const isFirstScreen = params.screenIndex === 1;

  const goBack = () => (isFirstScreen || params.isLastScreen ? onExit() : params.goBackHandler());
  useBackHandler({ backHandler: goBack });

  return (
    <FlowWrapper
      hasHeader={!params.currentScreen.hideHeader}
      progress={progress}
      centerComponent={t(titleTS)}
      leftComponent={{ icon: isFirstScreen ? 'close' : 'chevronBack', onPress: goBack }}
    >
      {children(params)}
      {!isFirstScreen && <DoubleTapShield key={params.screenIndex} />}
    </FlowWrapper>
  );
}
