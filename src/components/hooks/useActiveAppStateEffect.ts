import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Calls back each time that the app returns to the foreground. */
export function useActiveAppStateEffect(callback: () => void) {
  const onReturn = useEffectEvent(callback);

  useEffect(() => {
    let previous = AppState.currentState;
    const subscription = AppState.addEventListener('change', (next) => {
      const wasAway = previous === 'background' || previous === 'inactive';
      previous = next;
      if (wasAway && next === 'active') onReturn();
    });
    return () => subscription.remove();
  }, []);
}
