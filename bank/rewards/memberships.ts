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
    /** What has been changed since, oldest first. */
    formerMemberships: Record<string, (Memberships & { readonly until: string })[]>;
  }
}

/** Now, or as they were: a purchase earns by those under which it was made, whenever it settles. */
export const membershipsOf = ({ state }: Bank, customerId: string, at?: string): Memberships =>
  (at && state.formerMemberships[customerId]?.find(({ until }) => at < until)) || (state.memberships[customerId] ?? {});

export function changeMemberships(bank: Bank, customerId: string, change: Memberships): void {
  const { state, clock } = bank;
  const current = membershipsOf(bank, customerId);
  state.formerMemberships[customerId] ??= [];
  state.formerMemberships[customerId].push({ ...current, until: clock.now().toISOString() });
  state.memberships[customerId] = { ...current, ...change };
}
