import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { afterIdleCheck } from './afterIdleCheck';

const readIsAppInFront = () => AppState.currentState !== 'background';

/** False in the background, and on the return until it is known that the login has not run out. */
export function useIsAppInFront(): boolean {
  const [isAppInFront, setIsAppInFront] = useState(readIsAppInFront);

  useEffect(() => {
    const update = () => void afterIdleCheck(() => setIsAppInFront(readIsAppInFront()));
    const subscription = AppState.addEventListener('change', update);
    update();
    return () => subscription.remove();
  }, []);

  return isAppInFront;
}
