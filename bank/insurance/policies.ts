import { randomInt } from 'node:crypto';
import { forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { BancassurancePolicyStatus, InsurancePaymentFrequency, PaymentMethod } from '../frame/schema.generated.ts';
import { addMonths, dayOf } from '../frame/time.ts';
import { PRODUCTS } from './plans.ts';
import type { ProductCover, ProductId } from './productDetails.ts';

export interface Premium {
  /** When it falls due, and the first day that it pays for. */
  readonly day: string;
  readonly amount: string;
  status: 'DUE' | 'PAID' | 'FAILED';
  /** Where it was taken from, and where a refund goes. */
  paidFrom?: string;
  paidAt?: string;
  paymentId?: string;
}

/** What a product's underwriting decides. Amounts are Hong Kong dollars, with the levy. */
export type PolicyTerms = ProductCover & {
  planId: string;
  startDay: string;
  /** The last day of the current term. */
  endDay: string;
  frequency: InsurancePaymentFrequency;
  premium: string;
  /** A policy that renews runs on a year at a time. */
  renews: boolean;
  /** The first premiums of the first term, where a promotion makes them differ from the regular one. */
  openingPremiums?: string[];
  /** Paid back once so many premiums have been paid. */
  rebate?: { amount: string; afterPremiums: number };
};

export type Policy = PolicyTerms & {
  /** Also its number. */
  readonly id: string;
  readonly customerId: string;
  readonly createdAt: string;
  readonly requestId: string | null;
  /** As its holder chose for this policy. */
  paymentMethod?: PaymentMethod;
  status: BancassurancePolicyStatus;
  /** Those of past terms and of the current one, the earliest first. */
  premiums: Premium[];
  /** While it is in review. */
  decidesAt?: string;
  /** The last day of which the customer has been reminded. */
  remindedOfEnd?: string;
  /** They know that the free months end. */
  isRemindedOfPrice?: boolean;
  /** The day after the latest year without a claim that earned a bonus. */
  bonusUntil?: string;
  /** While it is in grace. */
  grace?: { retryDay: string; lastDay: string };
};

export type PolicyOf<Id extends ProductId> = Extract<Policy, { productId: Id }>;

export type InsurerNotice = 'typhoon-alert' | 'ostrel-maintenance';

declare module '../frame/domain.ts' {
  interface BankState {
    insurance: {
      policies: Policy[];
      /** For the next application, by customer, product and plan. */
      paymentMethods: Record<string, PaymentMethod>;
      /** What the insurer will say to a customer's next application. It accepts at once otherwise. */
      nextDecisions: Record<string, 'REVIEW' | 'REJECT'>;
      notices: InsurerNotice[];
    };
  }
  interface Sources {
    InsurancePolicy: Policy;
  }
}

const ACTIVE: readonly BancassurancePolicyStatus[] = ['IN_FORCE', 'IN_GRACE', 'IN_FORCE_CANCELING'];

export const isActive = ({ status }: Policy) => ACTIVE.includes(status);

/** Active, or applied for. */
export const isHeld = (policy: Policy) => isActive(policy) || policy.status === 'PENDING_APPROVAL';

export const isForOneTrip = ({ frequency }: Policy): boolean => frequency === 'ONCE';

/** The newest first. */
export const policiesOf = (bank: Bank, customerId: string, productId?: ProductId): Policy[] =>
  bank.state.insurance.policies
    .filter((policy) => policy.customerId === customerId && policy.productId === (productId ?? policy.productId))
    .reverse()
    .sort((a, b) => b.createdAt.localeCompare(a.createdAt));

export function ownPolicy(bank: Bank, customerId: string, policyId: string): Policy {
  const policy = bank.state.insurance.policies.find(({ id }) => id === policyId);
  if (policy?.customerId !== customerId) throw forbidden('policy');
  return policy;
}

/** The premiums from a day to the end of the term. Months count from the start, so a 31st stays a 31st. */
export function premiumsFrom({ frequency, startDay, endDay, premium }: PolicyTerms, firstDay: string): Premium[] {
  if (frequency !== 'MONTHLY') return [{ day: firstDay, amount: premium, status: 'DUE' }];
  const premiums: Premium[] = [];
  for (let month = 0; addMonths(startDay, month) <= endDay; month++) {
    const day = addMonths(startDay, month);
    if (day >= firstDay) premiums.push({ day, amount: premium, status: 'DUE' });
  }
  return premiums;
}

function newPolicyNumber(bank: Bank, productId: ProductId): string {
  const id = `${PRODUCTS[productId].numberPrefix}-${randomInt(1000, 10_000)}-${randomInt(1000, 10_000)}`;
  return bank.state.insurance.policies.some((policy) => policy.id === id) ? newPolicyNumber(bank, productId) : id;
}

/** An application that the insurer has not decided yet. */
export function recordApplication(
  bank: Bank,
  { customerId, requestId = null, id }: { customerId: string; requestId?: string | null; id?: string },
  terms: PolicyTerms,
): Policy {
  const policy: Policy = {
    ...terms,
    id: id ?? newPolicyNumber(bank, terms.productId),
    customerId,
    requestId,
    createdAt: bank.clock.now().toISOString(),
    status: 'PENDING_APPROVAL',
    premiums: premiumsFrom(terms, terms.startDay).map((premium, index) => ({
      ...premium,
      amount: terms.openingPremiums?.[index] ?? premium.amount,
    })),
  };
  bank.state.insurance.policies.push(policy);
  return policy;
}

export function closePolicy(policy: Policy, status: Policy['status']): void {
  policy.status = status;
  policy.premiums = policy.premiums.filter((premium) => premium.status !== 'DUE');
  policy.renews = false;
  policy.decidesAt = undefined;
  policy.grace = undefined;
}

/** When it was paid, or else falls due. Cover that starts later is paid for at once. */
export const dayOfPremium = ({ day, paidAt }: Premium) => (paidAt ? dayOf(paidAt) : day);

export const nextPremiumOf = ({ premiums }: Policy) => premiums.find(({ status }) => status !== 'PAID');
