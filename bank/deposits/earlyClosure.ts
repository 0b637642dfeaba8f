/*
 * Changes or ends an open time deposit before its term is over. Each action first finds the
 * customer's own deposit, then checks its status and the term the customer was looking at, and
 * only then writes. Closing runs through executePayment, and the outcome is kept on the deposit,
 * where closureOfRequest finds it again by request id.
 */
import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../accounts/accounts.ts';
import { type Execution, executePayment } from '../activities/executePayment.ts';
import { currentCustomer } from '../customer/customer.ts';
import { BankError } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context } from '../frame/domain.ts';
import type { CloseTimeDepositInput, TimeDepositRenewalInput } from '../frame/schema.generated.ts';
import { dayOf, daysBetween } from '../frame/time.ts';
import { earlyClosureFee } from './earlyClosureFee.ts';
import { closeEarly, isRenewalOffered, ownTimeDeposit, type TimeDeposit, timeDepositsOf } from './timeDeposits.ts';

const refusal = (reason: string) =>
  new BankError('ERR_DEP_TIME_001', 'The time deposit cannot be changed.', { reason });

export function openedDeposit(bank: Bank, customerId: string, id: string): TimeDeposit {
  const deposit = ownTimeDeposit(bank, customerId, id);
  // An ended deposit has its own code, so that a caller can tell it from one that is pending or
  // was rejected, which both give NOT_OPEN.
  if (deposit.status === 'CLOSED') throw new BankError('ERR_DEP_TIME_005', 'The time deposit has ended.');
  if (deposit.status !== 'OPENED') throw refusal('NOT_OPEN');
  return deposit;
}

/** What was decided for a term that has ended doesn't count for the next. */
function checkTerm({ maturityDay }: TimeDeposit, reviewedMaturityDate: string | null | undefined): void {
  // Compared by day, so the time within the reviewed date doesn't matter. Without a date the check
  // is skipped.
  if (reviewedMaturityDate && dayOf(reviewedMaturityDate) !== maturityDay)
    throw new BankError('ERR_DEP_TIME_004', 'The time deposit has been renewed since.');
}

export function changeRenewal(
  bank: Bank,
  customerId: string,
  { accountId, renewalStrategy, reviewedMaturityDate }: TimeDepositRenewalInput,
): TimeDeposit {
  const deposit = openedDeposit(bank, customerId, accountId);
  checkTerm(deposit, reviewedMaturityDate);
  if (!isRenewalOffered(renewalStrategy, deposit)) throw refusal('RENEWAL_NOT_OFFERED');
  return Object.assign(deposit, { renewalStrategy });
}

/**
 * The fee falls as maturity comes nearer, until it reaches the minimum, so it has to be worked out
 * again at the time of closing.
 */
const feeOf = (bank: Bank, { principalAmount, maturityDay, currencyCode }: TimeDeposit): Decimal =>
  earlyClosureFee(principalAmount, currencyCode, daysBetween(bank.clock.today(), maturityDay));

export function simulateClosure(bank: Bank, customerId: string, id: string) {
  const deposit = openedDeposit(bank, customerId, id);
  return {
    principalAmount: deposit.principalAmount,
    earlyClosureFee: feeOf(bank, deposit),
    // Every product pays at maturity.
    upfrontInterestAmount: '0',
    payoutAccountId: mainAccountOf(bank, customerId).id,
  };
}

/**
 * Every refusal comes before the first write, so a refused closure leaves the deposit as it was.
 */
function close({ bank, customer, pending }: Execution, input: CloseTimeDepositInput) {
  const { requestId, accountId, reviewedFee, reviewedMaturityDate } = input;
  const deposit = openedDeposit(bank, customer.id, accountId);
  checkTerm(deposit, reviewedMaturityDate);
  const fee = feeOf(bank, deposit);
  if (fee.gte(deposit.principalAmount)) throw new BankError('ERR_DEP_TIME_002', 'The fee would take the principal.');
  // Only a higher fee is refused. With 600 reviewed and 590 due, the closure goes ahead at 590.
  if (fee.gt(reviewedFee)) throw refusal('FEE_CHANGED');

  // Recorded for both branches, because closureOfRequest needs the request id. It also fixes the
  // fee for a closure that is decided later.
  deposit.closure = { requestId, fee: fee.toFixed() };
  if (pending) {
    deposit.status = 'PENDING_CLOSURE';
    // The outcome is settled here and takes effect at the given time: KEPT if the bank will reject
    // the closure, otherwise CLOSED.
    deposit.pending = { until: pending.until, outcome: pending.isRejected ? 'KEPT' : 'CLOSED' };
  } else {
    closeEarly(bank, deposit);
  }
  return {};
}

export function closureOfRequest(bank: Bank, customerId: string, requestId: string) {
  const deposit = timeDepositsOf(bank, customerId).find(({ closure }) => closure?.requestId === requestId);
  if (!deposit?.closure) return null;
  const { fee, activityId } = deposit.closure;
  // Without an activity nothing has been paid: the closure is still waiting, or it was turned
  // down.
  const undone = deposit.status === 'PENDING_CLOSURE' ? ('PENDING' as const) : ('REJECTED' as const);
  return {
    status: activityId ? ('COMPLETED' as const) : undone,
    currencyCode: deposit.currencyCode,
    principalAmount: deposit.principalAmount,
    fee,
    payoutAmount: Decimal.sub(deposit.principalAmount, fee),
    activityId,
  };
}

export async function closeTimeDeposit(context: Context, input: CloseTimeDepositInput) {
  const { id } = currentCustomer(context);
  // The amount is looked up with ownTimeDeposit and not openedDeposit, since a repeated request
  // may find its deposit already closed and should still get its answer.
  await executePayment(context, {
    operation: 'closeTimeDeposit',
    requestId: input.requestId,
    amount: new Decimal(ownTimeDeposit(context.bank, id, input.accountId).principalAmount),
    knownRefusal: () => refusal('DECLINED'),
    execute: (execution) => close(execution, input),
  });
  return closureOfRequest(context.bank, id, input.requestId);
}
