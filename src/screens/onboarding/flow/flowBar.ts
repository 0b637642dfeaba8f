import { createContext, use, useLayoutEffect } from 'react';

export const FlowBarContext = createContext<(isHidden: boolean) => void>(() => {});

/** For a step whose own page has the only ways on: back and "Quit application" would undo what the bank may have. */
export function useHideFlowBar(isHidden: boolean) {
  const setIsBarHidden = use(FlowBarContext);
  useLayoutEffect(() => {
    setIsBarHidden(isHidden);
    return () => setIsBarHidden(false);
  }, [isHidden, setIsBarHidden]);
}
