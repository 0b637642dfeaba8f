import { useEffect } from 'react';
import { Logger } from '#/core/log/Logger';

const DELAY = 300;

/** Records how long a screen is on view. One that is gone at once was not seen. */
export function useTrackInvestmentView(viewName: string): void {
  useEffect(() => {
    const timer = setTimeout(() => Logger.startView(viewName, viewName), DELAY);
    return () => {
      clearTimeout(timer);
      Logger.stopView(viewName);
    };
  }, [viewName]);
}
