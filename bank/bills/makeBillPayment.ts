import { Decimal } from 'decimal.js';
import { findActivities } from '../activities/activities.ts';
import { type Execution, executePayment } from '../activities/executePayment.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context, Source } from '../frame/domain.ts';
import type { BillPaymentInput } from '../frame/schema.generated.ts';
import { dayOf } from '../frame/time.ts';
import { refusal } from '../payments/refusal.ts';
import {
  checkSchedule,
  isBillPlannedFor,
  isFirstOfSeveral,
  nextDayOf,
  startOfLikelyRepeats,
  stateOfInstruction,
} from '../payments/transfers/instructions.ts';
import { checkOrConfirm } from './billNumbers.ts';
import { type BillOrder, checkBillPayment, checkLaterBill } from './billOrders.ts';
import { addBillRule } from './billRules.ts';
import { FINANCIAL_CATEGORY, isSameBill, termsOf, toAddress } from './merchants.ts';
import { payBill } from './payBill.ts';
import { billRefusal } from './refusal.ts';

type Taken = { fromAccountId: string; transactionId?: string; scheduledPaymentId?: string };

declare module '../frame/domain.ts' {
  interface BankState {
    /** What each request that was taken on led to, by customer and request id. */
    billRequests: Record<string, Taken>;
  }
}

function toResult(bank: Bank, taken: Taken): Source<'BillPaymentResult'> {
  const { transactionId, scheduledPaymentId } = taken;
  // What was ordered for a later day may have been paid since.
  const payment = bank.state.billPayments.find(({ id, ruleId }) =>
    transactionId ? id === transactionId : ruleId !== undefined && ruleId === scheduledPaymentId,
  );
  const { state = stateOfInstruction(bank, scheduledPaymentId), errorCode } = payment ?? {};
  return { ...taken, transactionId: payment?.id, state, errorCode };
}

export function billPaymentOfRequest(bank: Bank, customerId: string, requestId: string) {
  const taken = bank.state.billRequests[`${customerId} ${requestId}`];
  return taken ? toResult(bank, taken) : null;
}

/** The day on which it was or will be paid: by a customer who has forgotten it, or on another phone, or by a rule. */
function dayOfSameOrder(bank: Bank, order: BillOrder, day: string): string | undefined {
  const isSame = (other: BillOrder) =>
    other.customerId === order.customerId && isSameBill(other, order) && new Decimal(other.amount).eq(order.amount);
  const paid = bank.state.billPayments
    .filter((payment) => payment.state !== 'REJECTED' && isSame(payment.order))
    .flatMap(({ activityIds }) => findActivities(bank, activityIds))
    .findLast(({ timestamp }) => timestamp > startOfLikelyRepeats(day));
  if (paid) return dayOf(paid.timestamp);
  const planned = bank.state.billRules.find((rule) => isBillPlannedFor(rule, day) && isSame(rule.order));
  return planned && nextDayOf(planned);
}

function takeOn(context: Context, { bank, customer, pending }: Execution, input: BillPaymentInput): Taken {
  const { schedule, fromAccountId, amount } = input;
  const wanted: BillOrder = {
    ...toAddress(input),
    customerId: customer.id,
    fromAccountId,
    amount: amount.toFixed(),
    currency: 'HKD',
  };
  if (termsOf(wanted).merchant.categoryCode === FINANCIAL_CATEGORY && customer.idType === 'CNID') {
    throw billRefusal('Restricted');
  }
  if (schedule) checkSchedule(bank, schedule);
  const today = bank.clock.today();
  const isDueNow = !schedule || schedule.startDate === today;
  const dayOfSame = input.isAnother === false && dayOfSameOrder(bank, wanted, schedule?.startDate ?? today);
  if (dayOfSame) throw refusal('BillPaidAlready', { day: dayOfSame });
  const order = checkOrConfirm(
    context,
    wanted,
    () => (isDueNow ? checkBillPayment(bank, wanted) : checkLaterBill(bank, wanted, schedule.startDate)),
    { schedule },
  );
  const payment = isDueNow ? payBill(bank, order, pending) : undefined;
  if (payment) payment.isFirst = isFirstOfSeveral(schedule);
  // The customer is told that the order failed, so nothing of it may live on.
  const stands = schedule && !payment?.pending?.isRejected;
  const rule = stands ? addBillRule(bank, order, { ...schedule }, isDueNow ? 1 : 0) : undefined;

  const taken = { fromAccountId, transactionId: payment?.id, scheduledPaymentId: rule?.id };
  bank.state.billRequests[`${customer.id} ${input.requestId}`] = taken;
  return taken;
}

export async function makeBillPayment(context: Context, input: BillPaymentInput) {
  const taken = await executePayment(context, {
    operation: 'makeBillPayment',
    requestId: input.requestId,
    amount: input.amount,
    knownRefusal: () => billRefusal('Amount'),
    execute: (execution) => takeOn(context, execution, input),
  });
  return toResult(context.bank, taken);
}
