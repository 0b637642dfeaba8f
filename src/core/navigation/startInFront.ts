import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationRef } from './NavigationService';

type State = NavigationState | PartialState<NavigationState>;

const getFront = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);

const holds = ({ routes }: State, key: string): boolean =>
  routes.some((route) => route.key === key || (route.state !== undefined && holds(route.state, key)));

/**
 * What `useRunInFront` is to a component, for an action that stands outside: it belongs to the screen that is in front
 * when it starts. `const runInFront = startInFront();`
 */
export function startInFront(): (work: () => void) => void {
  const origin = getFront();
  return (work) => {
    if (getFront() === origin || !origin) return work();
    const stopListening = navigationRef.addListener('state', () => {
      const state = navigationRef.getRootState();
      const isGone = !state || !holds(state, origin);
      if (!isGone && getFront() !== origin) return;
      stopListening();
      if (!isGone) work();
    });
  };
}
