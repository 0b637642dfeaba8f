import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { useBackHandler } from './useBackHandler';

const BACK_ACTIONS = ['GO_BACK', 'POP', 'POP_TO', 'POP_TO_TOP'];

/** One entry per hold: the navigation object of its screen. A step-up above that screen keeps its own way back. */
const heldScreens: unknown[] = [];

/** While `isHeld`, nothing leaves the calling screen: not the system's back, its bar, a flow's step or a pop. */
export function useHoldWayBack(isHeld: boolean): void {
  const navigation = use(NavigationContext);
  useBackHandler({ isDisabled: !isHeld });

  useEffect(() => {
    if (!isHeld) return;
    heldScreens.push(navigation);
    const stopListening = navigation?.addListener('beforeRemove', (event) => {
      if (BACK_ACTIONS.includes(event.data.action.type)) event.preventDefault();
    });
    return () => {
      heldScreens.splice(heldScreens.indexOf(navigation), 1);
      stopListening?.();
    };
  }, [isHeld, navigation]);
}

/** For a way back that is no navigation, such as a flow's previous step: ask when it is taken. */
export function useIsWayBackHeld(): () => boolean {
  const navigation = use(NavigationContext);
  return () => heldScreens.includes(navigation);
}
