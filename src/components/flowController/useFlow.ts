/*
 * Keeps the way through a flow as a list of nodes and derives the screen, its handlers, the
 * progress and the title from that list on each render. Going on appends a node and going back
 * drops the last. Both pass through `moveTo`, which also refuses an empty list, so there is a
 * current screen at any time.
 */
import { useState } from 'react';
import { useIsWayBackHeld } from '#/core/navigation/wayBack';
import type { TextKey } from '#/core/texts/defineTexts';
import { getDestinations, getProgress, type ScreenNode } from './flowGraph';

export type GoNextHandlerType = () => void;

export type RenderPropParams<Type extends string = string, Context = unknown> = {
  currentScreen: ScreenNode<Type, Context>;
  /** The screen that `goBackHandler` returns to. */
  prevScreen: ScreenNode<Type, Context> | undefined;
  /**
   * The current screen itself unless that is a modal one, else the nearest earlier screen that is
   * not; the initial screen if there is none.
   */
  lastNonModalScreen: ScreenNode<Type, Context>;
  /** One for each destination of the current screen. */
  goNextHandlers: GoNextHandlerType[];
  goBackHandler: () => void;
  isLastScreen: boolean;
  /** 1 on the first screen. */
  screenIndex: number;
};

export type FlowOptions<Type extends string, Context> = {
  titleTS: TextKey;
  initialScreen: ScreenNode<Type, Context>;
  context?: Context;
};

type Flow<Type extends string, Context> = RenderPropParams<Type, Context> & {
  progress: number | undefined;
  titleTS: TextKey;
};

export function useFlow<Type extends string, Context>({
  titleTS,
  initialScreen,
  context,
}: FlowOptions<Type, Context>): Flow<Type, Context> {
  // State takes `initialScreen` at the first render, so passing another one later does not restart
  // the flow.
  const [history, setHistory] = useState([initialScreen]);
  const isWayBackHeld = useIsWayBackHeld();
  const currentScreen = history.at(-1) ?? initialScreen;
  const destinations = getDestinations(currentScreen, context) ?? [];

  // A handler belongs to its screen: a second tap, or an answer that comes after leaving, moves nothing.
  const moveTo = (next: typeof history) =>
    setHistory((latest) => (latest.at(-1) === currentScreen && next.length > 0 ? next : latest));

  return {
    currentScreen,
    prevScreen: history.at(-2),
    lastNonModalScreen: history.findLast((node) => !node.isModalScreen) ?? initialScreen,
    goNextHandlers: destinations.map((destination) => () => moveTo([...history, destination])),
    // The hold is asked about at the press, not at the render. From [first, a] the list becomes
    // [first]; from [first] it would be empty, and nothing moves.
    goBackHandler() {
      if (!isWayBackHeld()) moveTo(history.slice(0, -1));
    },
    isLastScreen: destinations.length === 0,
    screenIndex: history.length,
    progress: getProgress(history, context),
    titleTS: currentScreen.customTitleTS ?? titleTS,
  };
}
