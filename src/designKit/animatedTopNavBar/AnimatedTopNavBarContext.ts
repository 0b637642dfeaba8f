import { type ComponentRef, createContext, type RefObject } from 'react';
import type { View } from 'react-native';
import { type DerivedValue, makeMutable, type SharedValue } from 'react-native-reanimated';
import type { Trigger } from './layerVisibility';

type AnimatedTopNavBarState = {
  /** One per layer, in layer order: 0 (hidden) to 1. */
  topNavBarVisibilities: readonly DerivedValue<number>[];
  /** The static triggers, then those of trigger elements from the top of the page. */
  triggers: readonly Trigger[];
  scrollY: SharedValue<number>;
  scrollViewPositionY: number;
  topNavBarHeight: number;
  isTopNavBarFloating: boolean;
  /** The view that holds bars and page. Trigger elements measure themselves against it. */
  frameRef?: RefObject<ComponentRef<typeof View> | null>;
  upsertTrigger: (id: string, trigger: Trigger) => void;
  removeTrigger: (id: string) => void;
  /** Returns what takes the layer out again. */
  addTopNavBar: (order: number, visibility: DerivedValue<number>) => () => void;
  setTopNavBarHeight: (height: number) => void;
  setScrollViewPositionY: (y: number) => void;
};

const doNothing = () => {};

export const AnimatedTopNavBarContext = createContext<AnimatedTopNavBarState>({
  topNavBarVisibilities: [],
  triggers: [],
  scrollY: makeMutable(0),
  scrollViewPositionY: 0,
  topNavBarHeight: 0,
  isTopNavBarFloating: false,
  upsertTrigger: doNothing,
  removeTrigger: doNothing,
  addTopNavBar: () => doNothing,
  setTopNavBarHeight: doNothing,
  setScrollViewPositionY: doNothing,
});
