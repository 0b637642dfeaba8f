import { useEffect, useRef } from 'react';
import { DEBOUNCE_TIME } from '#/components/hooks/DEBOUNCE_TIME';
import { useTypedDispatch } from '#/core/state/hooks';
import { continueToNextStateWithoutSideEffects } from './movement';

/** For pages that only show something: however often their button is pressed, it moves on by one page. */
export function useNavigationFlowComms() {
  const dispatch = useTypedDispatch();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    onNavigateToNextState() {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => dispatch(continueToNextStateWithoutSideEffects()), DEBOUNCE_TIME);
    },
  };
}
