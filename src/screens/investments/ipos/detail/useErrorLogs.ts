import { useCallback, useRef } from 'react';
import { Journey, Logger, Squad } from '#/core/log/Logger';

/** Logs each message once, however often the screen is drawn with the same failure. */
export function useErrorLogs() {
  const logged = useRef(new Set<string>());

  return useCallback((message: string, debugData?: unknown) => {
    if (logged.current.has(message)) return;
    logged.current.add(message);
    Logger.error(
      `InvestmentsIpoDetailScreen error: ${message}`,
      { debugData },
      { squad: Squad.INVESTMENTS, journey: Journey.INVESTMENT_IPO },
    );
  }, []);
}
