import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../accounts/accounts.ts';
import { type Execution, executePayment } from '../activities/executePayment.ts';
import { decimalPlacesOf } from '../activities/ledger.ts';
import { currentCustomer } from '../customer/customer.ts';
import { BankError } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context } from '../frame/domain.ts';
import type { CloseTimeDepositInput } from '../frame/schema.generated.ts';
import { daysBetween } from '../frame/time.ts';
import { toHkd } from '../fx/rates.ts';
import { closeEarly, ownTimeDeposit, type TimeDeposit, timeDepositsOf } from './timeDeposits.ts';

const FEE_PER_YEAR_LEFT = '0.01';
const MIN_FEE_IN_HKD = 500;

const refusal = (reason: string) =>
  new BankError('ERR_DEP_TIME_001', 'The time deposit cannot be changed.', { reason });

export function openedDeposit(bank: Bank, customerId: string, id: string): TimeDeposit {
  const deposit = ownTimeDeposit(bank, customerId, id);
  if (deposit.status !== 'OPENED') throw refusal('NOT_OPEN');
  return deposit;
}

function feeOf(bank: Bank, { principalAmount, maturityDay, currencyCode }: TimeDeposit): Decimal {
  const daysLeft = daysBetween(bank.clock.today(), maturityDay);
  const fee = Decimal.mul(principalAmount, FEE_PER_YEAR_LEFT).times(daysLeft).div(365);
  const least = Decimal.mul(MIN_FEE_IN_HKD, 10_000)
    .div(toHkd(new Decimal(10_000), currencyCode))
    .floor();
  return Decimal.max(least, fee).toDecimalPlaces(decimalPlacesOf(currencyCode), Decimal.ROUND_DOWN);
}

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

function close({ bank, customer, pending }: Execution, { requestId, accountId, reviewedFee }: CloseTimeDepositInput) {
  const deposit = openedDeposit(bank, customer.id, accountId);
  const fee = feeOf(bank, deposit);
  if (fee.gte(deposit.principalAmount)) throw new BankError('ERR_DEP_TIME_002', 'The fee would take the principal.');
  if (fee.gt(reviewedFee)) throw refusal('FEE_CHANGED');

  deposit.closure = { requestId, fee: fee.toFixed() };
  if (pending) {
    deposit.status = 'PENDING_CLOSURE';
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
  await executePayment(context, {
    operation: 'closeTimeDeposit',
    requestId: input.requestId,
    amount: new Decimal(ownTimeDeposit(context.bank, id, input.accountId).principalAmount),
    knownRefusal: () => refusal('DECLINED'),
    execute: (execution) => close(execution, input),
  });
  return closureOfRequest(context.bank, id, input.requestId);
}
