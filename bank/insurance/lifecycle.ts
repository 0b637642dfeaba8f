import type { Decimal } from 'decimal.js';
import { sum } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import { addDays, addMonths, HOUR, later, MINUTE, startOfDay } from '../frame/time.ts';
import { isContinued } from './continuation.ts';
import { mayRenew } from './eligibility.ts';
import {
  tellOfComingEnd,
  tellOfDecision,
  tellOfEnd,
  tellOfFailedPremium,
  tellOfFirstPrice,
  tellOfLapse,
  tellOfRenewal,
} from './notifications.ts';
import {
  closePolicy,
  isActive,
  isForOneTrip,
  nextPremiumOf,
  type Policy,
  policiesOf,
  premiumsFrom,
} from './policies.ts';
import { collect, payBack, premiumFromAccount } from './premiums.ts';
import { refusal } from './refusal.ts';
import { isClaimedOn, standingClaimsOf } from './servicing/claims.ts';
import { rewardYearWithoutClaim } from './servicing/noClaimBonus.ts';

export const GRACE_DAYS = 30;
const DAYS_OF_NOTICE = 14;
const COLLECTION_HOUR = 9 * HOUR;
export const COOLING_OFF_DAYS = 21;

export const lastDayOfYearFrom = (day: string) => addDays(addMonths(day, 12), -1);

/** The first premium is taken at once, also for cover that starts later. */
export function acceptApplication(bank: Bank, policy: Policy): void {
  const [first] = policy.premiums;
  const wasInReview = policy.decidesAt !== undefined;
  policy.decidesAt = undefined;
  if (first && collect(bank, policy, first)) policy.status = 'IN_FORCE';
  else closePolicy(policy, 'FAILED');
  if (wasInReview) tellOfDecision(bank, policy);
}

/** The cover goes on for a while, and the premium is tried again each day. The customer hears of the first failure. */
export function enterGrace(bank: Bank, policy: Policy): void {
  const lastDay = policy.grace?.lastDay ?? addDays(bank.clock.today(), GRACE_DAYS);
  if (!policy.grace) tellOfFailedPremium(bank, policy, lastDay);
  policy.status = 'IN_GRACE';
  policy.grace = { retryDay: addDays(bank.clock.today(), 1), lastDay };
}

export function collectNextPremium(bank: Bank, policy: Policy): void {
  const premium = nextPremiumOf(policy);
  if (premium && !collect(bank, policy, premium)) {
    enterGrace(bank, policy);
    return;
  }
  policy.status = 'IN_FORCE';
  policy.grace = undefined;
}

/** Late on the last day of grace the premium is tried once more, for whoever has paid in since the morning. */
function endGrace(bank: Bank, policy: Policy, lastDay: string) {
  const premium = nextPremiumOf(policy);
  if (!premium || collect(bank, policy, premium)) {
    policy.status = 'IN_FORCE';
    policy.grace = undefined;
    return;
  }
  policy.endDay = lastDay;
  closePolicy(policy, 'LAPSED');
  tellOfLapse(bank, policy);
}

function renew(bank: Bank, policy: Policy, firstDay: string) {
  policy.endDay = lastDayOfYearFrom(firstDay);
  policy.renews = mayRenew(bank.state.customers[policy.customerId], policy);
  policy.premiums.push(...premiumsFrom(policy, firstDay));
  tellOfRenewal(bank, policy);
}

function endTerm(bank: Bank, policy: Policy) {
  const nextDay = addDays(policy.endDay, 1);
  if (policy.renews) {
    renew(bank, policy, nextDay);
  } else {
    closePolicy(policy, policy.status === 'IN_FORCE_CANCELING' ? 'CANCELED' : 'EXPIRED');
    // Cover for a trip ends with it, as the customer chose, and needs no word.
    if (!isForOneTrip(policy) && !isContinued(bank, policy)) tellOfEnd(bank, policy);
  }
  rewardYearWithoutClaim(bank, policy, nextDay, standingClaimsOf(bank, policy.id));
}

/** Once for each customer, who would otherwise be covered for nothing by one policy after the other. */
const isCoolingOff = (bank: Bank, { id, customerId, productId, startDay }: Policy): boolean =>
  productId === 'LIFE' &&
  bank.clock.today() <= addDays(startDay, COOLING_OFF_DAYS) &&
  !isClaimedOn(bank, id) &&
  policiesOf(bank, customerId, 'LIFE').every(({ status }) => status !== 'CANCELED_FROM_INCEPTION');

/** Cover that has not begun, and a life policy that was bought a short while ago. */
export const isRefundedWhenCancelled = (bank: Bank, policy: Policy): boolean =>
  bank.clock.today() < policy.startDay || isCoolingOff(bank, policy);

const paidPremiumsOf = ({ premiums }: Policy) => premiums.filter(({ status }) => status === 'PAID');

export const refundWhenCancelled = (bank: Bank, policy: Policy): Decimal =>
  sum(isRefundedWhenCancelled(bank, policy) ? paidPremiumsOf(policy).map(({ amount }) => amount) : []);

/** It gives back all that was paid, or lets cover run to the end of what has been paid for. */
export function cancelPolicy(bank: Bank, policy: Policy): void {
  if (!isActive(policy) || policy.status === 'IN_FORCE_CANCELING') throw refusal('NOT_CANCELLABLE');

  if (isRefundedWhenCancelled(bank, policy)) {
    if (policy.startDay <= bank.clock.today()) policy.endDay = bank.clock.today();
    for (const premium of paidPremiumsOf(policy)) payBack(bank, policy, premium.amount, premium);
    closePolicy(policy, 'CANCELED_FROM_INCEPTION');
    return;
  }
  const unpaid = nextPremiumOf(policy);
  const paidUntil = unpaid ? addDays(unpaid.day, -1) : policy.endDay;
  const isOver = paidUntil < bank.clock.today();
  policy.endDay = isOver ? bank.clock.today() : paidUntil;
  closePolicy(policy, isOver ? 'CANCELED' : 'IN_FORCE_CANCELING');
}

const collectionOn = (day: string) => later(startOfDay(day), COLLECTION_HOUR);
const endOf = (day: string) => startOfDay(addDays(day, 1));

function nextStepOf(bank: Bank, policy: Policy): DueWork | undefined {
  const { decidesAt, grace } = policy;
  if (decidesAt) return { at: decidesAt, run: () => acceptApplication(bank, policy) };
  if (!isActive(policy)) return undefined;
  if (grace && grace.retryDay > grace.lastDay) {
    return { at: later(endOf(grace.lastDay), -MINUTE), run: () => endGrace(bank, policy, grace.lastDay) };
  }
  const premium = nextPremiumOf(policy);
  const day = grace?.retryDay ?? premium?.day;
  if (day) {
    return {
      at: collectionOn(day),
      run: () => collectNextPremium(bank, policy),
      moves: () => (premium ? premiumFromAccount(bank, policy, premium) : []),
    };
  }
  return { at: endOf(policy.endDay), run: () => endTerm(bank, policy) };
}

/** It waits while a premium is overdue, since the policy may lapse instead. */
function reminderOf(bank: Bank, policy: Policy): DueWork | undefined {
  if (policy.status !== 'IN_FORCE' || isForOneTrip(policy) || policy.remindedOfEnd === policy.endDay) return undefined;
  return {
    at: collectionOn(addDays(policy.endDay, -DAYS_OF_NOTICE)),
    run() {
      policy.remindedOfEnd = policy.endDay;
      // A premium that was made up late can leave no time for a reminder.
      if (bank.clock.today() >= policy.endDay) return;
      // One that renews is paid again, also beside the next one.
      if (policy.renews || !isContinued(bank, policy)) tellOfComingEnd(bank, policy);
    },
  };
}

/** After free months nobody should begin to pay for cover that they have forgotten. */
function priceReminderOf(bank: Bank, policy: Policy): DueWork | undefined {
  const firstPaid = policy.openingPremiums && policy.premiums[policy.openingPremiums.length];
  if (policy.status !== 'IN_FORCE' || policy.isRemindedOfPrice || firstPaid?.status !== 'DUE') return undefined;
  return {
    at: collectionOn(addDays(firstPaid.day, -DAYS_OF_NOTICE)),
    run() {
      policy.isRemindedOfPrice = true;
      tellOfFirstPrice(bank, policy, firstPaid.day);
    },
  };
}

export const duePolicyWork = (bank: Bank): DueWork[] =>
  bank.state.insurance.policies.flatMap((policy) =>
    [nextStepOf(bank, policy), reminderOf(bank, policy), priceReminderOf(bank, policy)].filter(
      (work) => work !== undefined,
    ),
  );
