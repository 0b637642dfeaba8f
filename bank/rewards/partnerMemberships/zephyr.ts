/*
 * Links a customer to one Zephyr membership and lets them change it a limited number of times a
 * year. Both ways of saving pass through `check`, which throws before anything is written, and
 * both store the input as `asRecord` trims it. `isLinkedToZephyr` compares in that same trimmed
 * form, so a repeated save is recognised in spite of stray spaces. A change also needs the
 * customer's confirmation, while a first link is only reported to them afterwards.
 */
import { isDeepStrictEqual } from 'node:util';
import type { Wording } from '../../content/DomainContent.ts';
import { BankError } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { ZephyrMembershipInput } from '../../frame/schema.generated.ts';
import { addMonths, dayOf, startOfDay } from '../../frame/time.ts';
import { tellOfDeed } from '../../identity/stepUp.ts';

interface ZephyrMembership {
  membershipNumber: string;
  familyName: string;
  givenName: string;
  readonly linkedAt: string;
  /**
   * Gains one moment for each change and keeps those of past years; `changeLimitOf` counts only
   * the current ones.
   */
  changedAt: string[];
}

declare module '../../frame/domain.ts' {
  interface BankState {
    /** By customer. */
    zephyrMemberships: Record<string, ZephyrMembership>;
  }
}

const CHANGES_A_YEAR = 2;

export const zephyrMembershipOf = (bank: Bank, customerId: string): ZephyrMembership | undefined =>
  bank.state.zephyrMemberships[customerId];

/** A membership may be changed twice in each year that begins on the day of its linking. */
function changeLimitOf(bank: Bank, { linkedAt, changedAt }: ZephyrMembership) {
  const firstDay = dayOf(linkedAt);
  let year = 0;
  // Counts the full years since linking. After 500 days, 12 months have passed and 24 have not, so
  // `year` ends at 1: changes count from month 12 on, and the counter resets at month 24. The
  // anniversary itself already belongs to the new year.
  while (addMonths(firstDay, 12 * (year + 1)) <= bank.clock.today()) year += 1;
  const yearBegan = startOfDay(addMonths(firstDay, 12 * year));
  return {
    remainingMembershipChanges: CHANGES_A_YEAR - changedAt.filter((at) => at >= yearBegan).length,
    changeCounterResetsAt: startOfDay(addMonths(firstDay, 12 * (year + 1))),
  };
}

export function describeZephyrMembership(bank: Bank, customerId: string) {
  const membership = zephyrMembershipOf(bank, customerId);
  if (!membership) return null;
  const { membershipNumber, familyName, givenName } = membership;
  return {
    id: `zephyr-${customerId}`,
    membershipNumber,
    familyName,
    givenName: givenName || null,
    ...changeLimitOf(bank, membership),
  };
}

/** What the airline says of a membership. The last digit decides. */
function findRefusal({ membershipNumber, familyName }: ZephyrMembershipInput): string | undefined {
  // The order decides which reason is given: a number ending in 2 with a blank family name is a
  // mismatch, not unknown.
  if (!/^\d{10}$/.test(membershipNumber)) return 'ZEPHYR_INVALID_NUMBER';
  if (membershipNumber.endsWith('1') || !familyName.trim()) return 'ZEPHYR_NAME_MISMATCH';
  return membershipNumber.endsWith('2') ? 'ZEPHYR_UNKNOWN' : undefined;
}

/**
 * Picks just these three fields, which keeps `linkedAt` and `changedAt` out of the comparison in
 * `isLinkedToZephyr`.
 */
const asRecord = ({ membershipNumber, familyName, givenName }: ZephyrMembershipInput) => ({
  membershipNumber,
  familyName: familyName.trim(),
  givenName: givenName.trim(),
});

export function isLinkedToZephyr(bank: Bank, customerId: string, input: ZephyrMembershipInput): boolean {
  const linked = zephyrMembershipOf(bank, customerId);
  return linked !== undefined && isDeepStrictEqual(asRecord(linked), asRecord(input));
}

export function findZephyrRefusal(bank: Bank, customerId: string, input: ZephyrMembershipInput): string | undefined {
  // Comes before the limit, because saving the same details again changes nothing and is fine even
  // with no change left.
  if (isLinkedToZephyr(bank, customerId, input)) return undefined;
  const linked = zephyrMembershipOf(bank, customerId);
  // Checked before the number, so a customer without changes left hears of that even when the
  // number is malformed. For an unlinked customer there is no limit to check.
  const hasNoChangeLeft = linked && changeLimitOf(bank, linked).remainingMembershipChanges <= 0;
  return hasNoChangeLeft ? 'ZEPHYR_NO_CHANGE_LEFT' : findRefusal(input);
}

function check(bank: Bank, customerId: string, input: ZephyrMembershipInput, isNew: boolean): void {
  const isLinked = zephyrMembershipOf(bank, customerId) !== undefined;
  const mismatch = isNew ? 'ZEPHYR_ALREADY_LINKED' : 'ZEPHYR_NOT_LINKED';
  // The two are equal in just the wrong cases: creating while linked (both true) and updating
  // while not linked (both false).
  const refusal = isLinked === isNew ? mismatch : findZephyrRefusal(bank, customerId, input);
  if (refusal) throw new BankError(refusal, 'The membership is refused.');
}

/** The airline knows whose membership it is, and the bank doesn’t. Miles that have gone there don’t come back. */
function wordsOfLink({ membershipNumber }: ZephyrMembershipInput): Wording {
  const last4 = membershipNumber.slice(-4);
  return {
    en: `Send your miles to the Zephyr membership ending ${last4}`,
    zh: `將里數存入尾號 ${last4} 的 Zephyr 會籍`,
  };
}

export function linkZephyr(bank: Bank, customerId: string, input: ZephyrMembershipInput) {
  check(bank, customerId, input, true);
  const linkedAt = bank.clock.now().toISOString();
  bank.state.zephyrMemberships[customerId] = { ...asRecord(input), linkedAt, changedAt: [] };
  const customer = bank.state.customers[customerId];
  // Told only after the link is stored, and only if the bank has a record of the customer.
  if (customer) tellOfDeed(bank, customer, wordsOfLink(input));
  return { createdAt: linkedAt };
}

/** After the last change of the year, a stranger’s membership would stay. So the customer confirms that it is theirs. */
export function changeZephyr(
  bank: Bank,
  customerId: string,
  input: ZephyrMembershipInput,
  confirm: (summary: Wording) => void,
) {
  check(bank, customerId, input, false);
  // Asked after the checks, so nobody confirms a change that would be refused, and before the
  // write. `confirm` returns nothing, so it has to throw to stop the change.
  confirm(wordsOfLink(input));
  const now = bank.clock.now().toISOString();
  const membership = zephyrMembershipOf(bank, customerId);
  // Overwrites the details in place and leaves `linkedAt` alone, so a change doesn't start a new
  // year of changes.
  if (membership) Object.assign(membership, asRecord(input), { changedAt: [...membership.changedAt, now] });
  return { createdAt: now };
}
