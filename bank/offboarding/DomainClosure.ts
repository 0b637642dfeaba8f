import type { Decimal } from 'decimal.js';
import { sum } from '../activities/ledger.ts';
import type { Wording } from '../content/DomainContent.ts';
import type { Bank } from '../frame/bank.ts';
import type { OffboardingDestination, OffboardingSection } from '../frame/schema.generated.ts';

/** Something that has to be settled before the customer's account can close. `BEFORE_YOU_GO` holds nothing up. */
export interface Requirement {
  readonly key: string;
  readonly section: OffboardingSection;
  readonly title: Wording;
  /** What to do while it is open. */
  readonly advice: Wording;
  /** Where in the app that is done. */
  readonly destination: OffboardingDestination;
  readonly isDone: boolean;
}

/** What a domain has to say when a customer closes their account. */
export interface DomainClosure {
  /** Leave out what the customer has never had. */
  requirements?(bank: Bank, customerId: string): readonly Requirement[];
  /** Earned and not paid yet, in Hong Kong dollars. The closure forfeits it. */
  unpaidRewards?(bank: Bank, customerId: string): Decimal.Value | undefined;
  /** Ends what the domain still runs for the customer, once every requirement is met. */
  close?(bank: Bank, customerId: string): void;
}

declare module '../frame/domain.ts' {
  interface Domain {
    readonly closure?: DomainClosure;
  }
}

export function checklistOf(bank: Bank, customerId: string) {
  const closures = bank.domains.flatMap(({ closure }) => closure ?? []);
  const items = closures.flatMap((closure) => closure.requirements?.(bank, customerId) ?? []);
  return {
    items,
    obstacles: items.filter(({ section, isDone }) => section !== 'BEFORE_YOU_GO' && !isDone),
    ineligibleCashback: sum(closures.map((closure) => closure.unpaidRewards?.(bank, customerId) ?? 0)),
  };
}
