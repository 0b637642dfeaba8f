import { createContext } from 'react';
import type { Hints } from './chooseHints';

/** What the hints area has to say. Each of its boxes looks for its own part. */
export const HintsContext = createContext<Hints & { dismissClosedCredit: () => void }>({
  dismissClosedCredit() {},
});
