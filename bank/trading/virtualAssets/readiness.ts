import type { Bank } from '../../frame/bank.ts';

interface Readiness {
  /** Missing until the question is answered. */
  hasTradingExperience?: boolean;
  hasAcceptedDisclosure?: boolean;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    /** What customers answered before their first purchase, by customer. */
    virtualAssetReadiness: Record<string, Readiness>;
  }
}

export function readinessOf(bank: Bank, customerId: string) {
  const { hasTradingExperience = null, hasAcceptedDisclosure = false } =
    bank.state.virtualAssetReadiness[customerId] ?? {};
  return { hasTradingExperience, hasAcceptedDisclosure };
}

export function noteReadiness(bank: Bank, customerId: string, change: Readiness) {
  bank.state.virtualAssetReadiness[customerId] = { ...bank.state.virtualAssetReadiness[customerId], ...change };
  return readinessOf(bank, customerId);
}

/** A new investment account begins with the questions again, and with the first limit. */
export function forgetReadiness({ state }: Bank, customerId: string): void {
  delete state.virtualAssetReadiness[customerId];
  delete state.virtualAssetLimits[customerId];
}
