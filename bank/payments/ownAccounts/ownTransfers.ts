/*
 * Moves money between two accounts that a customer owns or shares, and keeps the outcome under the
 * customer and request id. `moveOwnMoney` makes its checks before it changes anything, then books
 * or holds the money, tells the members of a shared account and uses up limits. A hold that is to
 * be rejected carries `rejectsAt`, from which `dueRejections` makes the work that fails the
 * activity and gives back the limits. A stored transfer has no status of its own:
 * `findOwnTransfer` reads it from the activity.
 */
import type { Decimal } from 'decimal.js';
import { type AccountKind, ownAccount, ownOpenAccount } from '../../accounts/accounts.ts';
import { ownTransfer } from '../../accounts/transfers.ts';
import {
  type Activity,
  authorise,
  book,
  type Description,
  findActivity,
  record,
  settle,
} from '../../activities/activities.ts';
import type { Execution } from '../../activities/executePayment.ts';
import { canAfford, decimalPlacesOf, type Transfer } from '../../activities/ledger.ts';
import { followEnrolledBalance } from '../../deposits/ramplet.ts';
import { printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import type { OwnTransferInput } from '../../frame/schema.generated.ts';
import { waitingIn } from '../../frame/tallies.ts';
import { later, SECOND } from '../../frame/time.ts';
import { mayLeave } from '../../investments/cash/cashAccount.ts';
import { NONE_FOLLOW } from '../../notifications/reasons.ts';
import { announceBalance, describeMove, findJoined } from '../../sharedAccounts/money.ts';
import { notifyMoved } from '../../sharedAccounts/notifications.ts';
import { identifierOf, type SharedAccount } from '../../sharedAccounts/stakes.ts';
import { checkLimits, localTransferCategories, releaseLimits, spendLimits } from '../limits/limits.ts';
import { isRegisteredPayee } from '../payees/payees.ts';
import { refusal } from '../refusal.ts';
import { notifyNotMoved } from '../transfers/notifications.ts';

interface OwnTransfer {
  readonly customerId: string;
  readonly requestId: string;
  readonly activityId: string;
  /**
   * Set while a rejection is still to come, and cleared when it runs.
   */
  rejectsAt?: string;
  /** Of several, which end with it if it is rejected. */
  isFirst?: boolean;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    ownTransfers: OwnTransfer[];
  }
}

const DESTINATIONS: readonly AccountKind[] = ['main', 'goal', 'investmentCash'];
/**
 * A bonus interest account can be emptied but not topped up. Kinds in neither list, such as time
 * deposits, are refused at both ends.
 */
const SOURCES: readonly AccountKind[] = [...DESTINATIONS, 'bonusInterest'];

/** Other members can take the money out, so the limits are those of a payment to the account. */
function useForShared(bank: Bank, customerId: string, account: SharedAccount, amount: Decimal) {
  // The amount needs no conversion: `moveOwnMoney` has by then refused anything but HKD for a
  // shared account.
  const categories = localTransferCategories(isRegisteredPayee(bank, customerId, identifierOf(account)));
  return { customerId, categories, amountInHkd: amount.toFixed() };
}

/**
 * The members hear of each change, and who made it. Money for a shared account shows as going there; what another one
 * gave is in the history only once it has moved.
 */
export function followShared(bank: Bank, activity: Activity): void {
  const { customerId, fromAccountId: from, toAccountId: to, currencyCode: unit, amount, status } = activity;
  const [takenFrom, givenTo] = [from, to].map((id) => bank.state.sharedAccounts.find((account) => account.id === id));
  // Between two shared accounts, the activity itself describes the money going to `givenTo`. The
  // side that gives needs a record of its own, made once the money has moved, with
  // `countedElsewhere` set to the full amount.
  if (takenFrom && givenTo && status === 'COMPLETED') {
    const taking = { ...describeMove(customerId, takenFrom, 'CREDIT'), countedElsewhere: amount };
    record(bank, { from, to, unit, amount }, taking, status);
  }
  for (const account of [takenFrom, givenTo]) {
    if (!account) continue;
    // Announced whatever the status, because a hold and its rejection change the balance too. The
    // notification below waits for money that has really moved.
    announceBalance(bank, account);
    const money = printedMoney(amount, unit);
    if (status === 'COMPLETED') notifyMoved(bank, account, customerId, { money, isIn: account === givenTo });
  }
}

export function moveOwnMoney(execution: Execution, input: OwnTransferInput): void {
  const { bank, customer } = execution;
  const { requestId, amount, currency: unit } = input;

  const [givingTo, takingFrom] = [input.toAccountId, input.fromAccountId].map((id) =>
    findJoined(bank, customer.id, id),
  );

  // Checks an account that isn't shared: it must be the customer's, open, of a listed kind, and
  // list the currency. No balance in that currency is needed, so a main account can receive its
  // first dollars.
  function usable(accountId: string, kinds: readonly AccountKind[]) {
    const { id, kind, currencies } = ownOpenAccount(bank, customer.id, accountId);
    if (!kinds.includes(kind) || !currencies.includes(unit)) throw refusal('Invalid');
    return id;
  }

  const from = takingFrom?.id ?? usable(input.fromAccountId, SOURCES);
  const to = givingTo?.id ?? usable(input.toAccountId, DESTINATIONS);
  // In HKD, 0.001 has more decimal places than the currency allows, so it is refused just as zero,
  // a negative amount or a transfer to the same account is.
  if (from === to || amount.lte(0) || amount.decimalPlaces() > decimalPlacesOf(unit)) throw refusal('Invalid');
  const shared = givingTo ?? takingFrom;
  if (shared && unit !== 'HKD') throw refusal('Invalid');
  // A shared account is tested by its balance alone; one of the customer's own has to pass
  // `mayLeave` as well.
  const isCovered = takingFrom
    ? canAfford(bank, from, unit, amount)
    : mayLeave(bank, ownAccount(bank, customer.id, from), unit, amount);
  if (!isCovered) throw refusal('InsufficientBalance');

  const limitUse = givingTo && useForShared(bank, customer.id, givingTo, amount);
  // Checked before the money moves, so that a refusal leaves nothing behind. The use is spent
  // after the booking, because it is stored under the activity's id, by which `dueRejections`
  // releases it.
  if (limitUse) checkLimits(bank, limitUse);
  const description = shared
    ? {
        ...describeMove(customer.id, shared, givingTo ? 'DEBIT' : 'CREDIT'),
        // Between two shared accounts, it is neither income nor spending.
        countedElsewhere: takingFrom && givingTo && amount.toFixed(),
      }
    : ownTransfer(customer.id);
  const activity = bookOrHold(execution, requestId, { from, to, unit, amount }, description);
  followShared(bank, activity);
  if (limitUse) spendLimits(bank, { id: activity.id, ...limitUse });
}

/** Lets `findOwnTransfer` find it. */
export function keepOutcome(
  bank: Bank,
  { customerId, requestId }: Pick<OwnTransfer, 'customerId' | 'requestId'>,
  { id: activityId }: Activity,
  rejection?: Pick<OwnTransfer, 'rejectsAt' | 'isFirst'>,
): void {
  bank.state.ownTransfers.push({ customerId, requestId, activityId, ...rejection });
}

/** Moves a customer's own money, and keeps the outcome under the request id. */
export function bookOrHold(
  { bank, customer, pending }: Execution,
  requestId: string,
  transfer: Transfer,
  description: Description,
  isFirst?: boolean,
): Activity {
  // Pending money is only held, so that nobody spends it at the other end. A rejection comes before the hold settles.
  const activity = pending
    ? authorise(bank, transfer, description, later(pending.until, pending.isRejected ? SECOND : 0))
    : book(bank, transfer, description);
  // If `until` is 12:00:00, a transfer that is to be rejected fails at 12:00:00, one second before
  // its hold would settle. Without a rejection, the hold settles at 12:00:00.
  const rejection = pending?.isRejected ? { rejectsAt: pending.until, isFirst } : undefined;
  keepOutcome(bank, { customerId: customer.id, requestId }, activity, rejection);
  // Taking money out of an enrolled account bears on its enrolment, which must not pay out again
  // what has already left. `dueRejections` does the same when the money comes back.
  followEnrolledBalance(bank, transfer.from);
  return activity;
}

const activityOf = (bank: Bank, transfer?: OwnTransfer) => findActivity(bank, transfer?.activityId);

export function findOwnTransfer(bank: Bank, customerId: string, requestId: string) {
  // Both must match, since two customers may use the same request id. The result is undefined when
  // there is no such transfer.
  const transfer = bank.state.ownTransfers.find(
    (entry) => entry.customerId === customerId && entry.requestId === requestId,
  );
  const activity = activityOf(bank, transfer);
  return activity && { transactionId: activity.originalId, status: activity.status, timestamp: activity.timestamp };
}

const rejectedIn = waitingIn<OwnTransfer>(({ rejectsAt }) => rejectsAt);

export function* dueRejections(bank: Bank): Iterable<DueWork> {
  for (const [transfer, at] of rejectedIn(bank.state.ownTransfers)) {
    yield {
      at,
      run() {
        // Cleared first, so that the entry no longer waits for a rejection, even if its activity
        // can't be found.
        transfer.rejectsAt = undefined;
        bank.changed(transfer);
        const activity = activityOf(bank, transfer);
        if (!activity) return;
        // Settled before the steps below, so that the balances they announce and follow already
        // include the returned money.
        settle(bank, activity, 'FAILED');
        releaseLimits(bank, activity.id);
        notifyNotMoved(bank, activity, transfer.isFirst ? NONE_FOLLOW : undefined);
        followShared(bank, activity);
        followEnrolledBalance(bank, activity.fromAccountId);
      },
    };
  }
}
