/*
 * Shares the account sections with the pages; without a provider there are none.
 */
import { createContext } from 'react';
import type { AccountSection } from './accountSections';

export const OwnAccountsContext = createContext<readonly AccountSection[]>([]);
