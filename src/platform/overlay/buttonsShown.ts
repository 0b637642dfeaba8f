import { createContext, use, useLayoutEffect } from 'react';

/** Hears from each button that comes in, and gives the function that takes it back. */
export const ButtonsShownContext = createContext<(() => () => void) | undefined>(undefined);

/** For every button: what asks by itself counts the customer's reading time from here. */
export function useReportButton(): void {
  const report = use(ButtonsShownContext);
  useLayoutEffect(() => report?.(), [report]);
}
