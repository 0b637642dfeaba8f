import type { Bank } from '../frame/bank.ts';

export interface Memberships {
  kivPlusPlan?: 'TRIAL' | 'STANDARD';
  hasKivPicks?: boolean;
  programme?: 'CASHBACK' | 'ZEPHYR';
  freeSelectionUntil?: string;
  campaignIds?: string[];
}

declare module '../frame/domain.ts' {
  interface BankState {
    memberships: Record<string, Memberships>;
  }
}

export const membershipsOf = (bank: Bank, customerId: string): Memberships => bank.state.memberships[customerId] ?? {};
