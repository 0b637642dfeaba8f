import { useState } from 'react';

const STEP = 5 * 60_000;

/**
 * The moment for which dated content is asked, kept while the screen is open. Openings within a few minutes of each
 * other ask for the same one, so that they share an answer and do not fill the cache.
 */
export function useContentDate(): string {
  const [date] = useState(() => new Date(Math.ceil(Date.now() / STEP) * STEP).toISOString());
  return date;
}
