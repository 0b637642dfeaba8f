import type { Bank } from '../frame/bank.ts';
import type { CvpProgramType, KivPlusPlanType } from '../frame/schema.generated.ts';

interface Memberships {
  kivPlusPlan?: KivPlusPlanType;
  hasKivPicks?: boolean;
  /** What the card earns. */
  programme?: CvpProgramType;
}

declare module '../frame/domain.ts' {
  interface BankState {
    memberships: Record<string, Memberships>;
  }
}

export const membershipsOf = (bank: Bank, customerId: string): Memberships => bank.state.memberships[customerId] ?? {};
