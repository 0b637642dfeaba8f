import type { Bank } from '../../frame/bank.ts';

declare module '../../frame/domain.ts' {
  interface BankState {
    /** When customers withdrew their consent to be identified to the exchange, without which nobody may buy. */
    revokedInvestmentConsents: Record<string, string>;
  }
}

export const hasRevokedConsent = (bank: Bank, customerId: string) => customerId in bank.state.revokedInvestmentConsents;

export function revokeConsent(bank: Bank, customerId: string) {
  bank.state.revokedInvestmentConsents[customerId] ??= bank.clock.now().toISOString();
}

/** A new investment account begins with a new consent. */
export function renewConsent(bank: Bank, customerId: string) {
  delete bank.state.revokedInvestmentConsents[customerId];
}
