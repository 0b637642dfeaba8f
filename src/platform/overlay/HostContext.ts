import { createContext } from 'react';

/** In a browser: the element above all screens that the windows are put into. */
export const HostContext = createContext<HTMLElement | null>(null);
