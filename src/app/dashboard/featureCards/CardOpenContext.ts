import { createContext } from 'react';

/** Whether a card's detail shows. Its tagline then leaves out what stands in the detail too. */
export const CardOpenContext = createContext(false);
