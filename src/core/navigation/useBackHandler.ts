import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { onBackPress } from '#/platform/backButton/backButton';

export interface BackHandlerOptions {
  backHandler?: () => unknown;
  isDisabled?: boolean;
  /** Only an explicit `false` lets the screen go back as well. */
  preventDefault?: boolean;
}

type Navigation = NavigationProp<ParamListBase>;

const swipeLocks = new WeakMap<Navigation, number>();

/** On iOS the edge swipe is the back button, and it would leave the screen without asking. */
function lockSwipeBack(navigation: Navigation | undefined, change: 1 | -1) {
  for (let level = navigation; level; level = level.getParent()) {
    const locks = (swipeLocks.get(level) ?? 0) + change;
    swipeLocks.set(level, locks);
    level.setOptions({ gestureEnabled: locks === 0 });
  }
}

/** Takes the system's back press while the calling screen is in front. The latest caller comes first. */
export function useBackHandler({ backHandler, isDisabled = false, preventDefault = true }: BackHandlerOptions = {}) {
  const navigation = use(NavigationContext);

  const handlePress = useEffectEvent(() => {
    if (navigation && !navigation.isFocused()) return false;
    backHandler?.();
    return preventDefault;
  });

  useEffect(() => {
    if (isDisabled) return;
    return onBackPress(() => handlePress());
  }, [isDisabled]);

  useEffect(() => {
    if (isDisabled || !preventDefault) return;
    lockSwipeBack(navigation, 1);
    return () => lockSwipeBack(navigation, -1);
  }, [navigation, isDisabled, preventDefault]);
}
