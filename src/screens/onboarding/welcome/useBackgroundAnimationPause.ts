import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

export function useBackgroundAnimationPause(resume: () => void, pause: () => void) {
  const follow = useEffectEvent((isActive: boolean) => (isActive ? resume() : pause()));

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => follow(state === 'active'));
    return () => {
      subscription.remove();
      follow(false);
    };
  }, []);
}
