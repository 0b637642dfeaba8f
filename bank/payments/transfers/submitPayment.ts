import { type Execution, executePayment } from '../../activities/executePayment.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context, Source } from '../../frame/domain.ts';
import type { PaymentInput, PaymentScheduleInput as Schedule } from '../../frame/schema.generated.ts';
import { dayOf } from '../../frame/time.ts';
import { toBillNumber } from '../billNumber.ts';
import { toMessage } from '../messages.ts';
import { checkIdentifier } from '../payees/identifiers.ts';
import { checkIsAsSaved } from '../payees/payees.ts';
import { refusal } from '../refusal.ts';
import { checkOrConfirm, confirmPayee, payeeOf } from './confirmPayee.ts';
import {
  addInstruction,
  checkSchedule,
  isBillPlannedFor,
  isFirstOfSeveral,
  isPlannedFor,
  nextDayOf,
  startOfLikelyRepeats,
  stateOfInstruction,
} from './instructions.ts';
import { checkLaterPayment, checkPayment, feeOf, type Order } from './orders.ts';
import { findPayment, pay, paymentOfInstruction } from './pay.ts';
import { confirmRecipient, keepChosenBank } from './proxyLookups.ts';

type Taken = { transactionId?: string; instructionId?: string };

declare module '../../frame/domain.ts' {
  interface BankState {
    /** What each request that was taken on led to, by customer and request id. */
    paymentPostings: Record<string, Taken>;
  }
}

export const findPosting = (bank: Bank, customerId: string, requestId: string): Taken | undefined =>
  bank.state.paymentPostings[`${customerId} ${requestId}`];

function postingOf(bank: Bank, customerId: string, requestId: string): Source<'CustomerPosting'> | null {
  const taken = findPosting(bank, customerId, requestId);
  return taken ? toPosting(bank, taken) : null;
}

/** Lets `customerPosting` find it. */
export function filePosting(bank: Bank, customerId: string, requestId: string, taken: Taken): Taken {
  bank.state.paymentPostings[`${customerId} ${requestId}`] = taken;
  return taken;
}

export function toPosting(bank: Bank, { transactionId, instructionId }: Taken): Source<'CustomerPosting'> {
  const payment = findPayment(bank, transactionId) ?? paymentOfInstruction(bank, instructionId);
  const { state = stateOfInstruction(bank, instructionId), errorCode, fee } = payment ?? {};
  const { order } = payment ?? bank.state.paymentInstructions.find(({ id }) => id === instructionId) ?? {};
  return {
    state,
    errorCode,
    feeAmount: fee,
    fromAccountId: order?.fromAccountId,
    description: order?.description,
    laiseeCover: order?.laisee?.coverId,
    debitTransactionTmId: payment?.id,
    paymentInstructionDbId: instructionId,
  };
}

function toOrder(bank: Bank, customerId: string, input: PaymentInput): Order {
  const identifier = checkIdentifier(input.identifier);
  checkIsAsSaved(bank, customerId, identifier, input.payeeId);
  const laisee = input.purpose === 'ELAISEE' ? input.laisee : undefined;
  return {
    customerId,
    fromAccountId: input.fromAccountId,
    identifier,
    ...confirmRecipient(bank, customerId, identifier, input.proxyLookupId),
    amount: input.amount.toFixed(),
    currency: input.currency,
    description: toMessage(laisee ? laisee.message : input.description),
    billNumber: input.billNumber || undefined,
    merchantReference: input.merchantReference || undefined,
    laisee: laisee ? { coverId: laisee.cover } : undefined,
  };
}

/** Only a number tells one bill from the next, and a merchant's reference what else is bought there. */
const purposeOf = ({ billNumber, merchantReference }: Order) =>
  billNumber ? toBillNumber(billNumber) : merchantReference;

const isSameOrder = (a: Order, b: Order) =>
  a.customerId === b.customerId &&
  a.recipient.bankCode === b.recipient.bankCode &&
  a.recipient.accountNumber === b.recipient.accountNumber &&
  purposeOf(a) === purposeOf(b) &&
  a.amount === b.amount &&
  a.currency === b.currency;

const findSamePaid = (bank: Bank, order: Order, day: string) =>
  bank.state.payments.findLast(
    (paid) => paid.state !== 'REJECTED' && isSameOrder(paid.order, order) && paid.createdAt > startOfLikelyRepeats(day),
  );

/** Another phone may have given the same order while its customer still reads the confirmation here. */
function checkIsNew(bank: Bank, order: Order, schedule: Schedule | null | undefined): void {
  const day = schedule?.startDate ?? bank.clock.today();
  const isForDay = order.billNumber ? isBillPlannedFor : isPlannedFor;
  const planned = bank.state.paymentInstructions.find(
    (instruction) => isSameOrder(instruction.order, order) && isForDay(instruction, day),
  );
  if (order.billNumber) {
    const paid = findSamePaid(bank, order, day);
    const dayOfSame = paid ? dayOf(paid.createdAt) : planned && nextDayOf(planned);
    if (dayOfSame) throw refusal('BillPaidAlready', { day: dayOfSame });
  } else if (schedule && planned) throw refusal('PlannedAlready');
}

function takeOn(context: Context, { bank, customer, pending }: Execution, input: PaymentInput): Taken {
  const { schedule } = input;
  const given = toOrder(bank, customer.id, input);
  const isDueNow = !schedule || schedule.startDate === bank.clock.today();

  if (schedule) checkSchedule(bank, schedule);
  function check(order: Order) {
    if (isDueNow) checkPayment(bank, order);
    else checkLaterPayment(bank, order, schedule.startDate);
    if (isDueNow && !feeOf(bank, order).eq(input.reviewedFee)) throw refusal('FeeChanged');
    if (input.isAnother === false) checkIsNew(bank, order, schedule);
  }
  const order = checkOrConfirm(context, given, check, input);
  // One check will do.
  if (order === given) confirmPayee(context, payeeOf(bank, order), order, input);

  const payment = isDueNow ? pay(bank, order, pending) : undefined;
  if (payment) payment.isFirst = isFirstOfSeveral(schedule);
  // The customer is told that the order failed, so nothing of it may live on.
  const stands = schedule && !payment?.pending?.isRejected;
  const instruction = stands ? addInstruction(bank, order, { ...schedule }, isDueNow ? 1 : 0) : undefined;

  keepChosenBank(bank, customer.id, order.identifier, order.recipient);
  return filePosting(bank, customer.id, input.requestId, {
    transactionId: payment?.id,
    // One that ends with its first payment has nothing to come.
    instructionId: instruction && nextDayOf(instruction) ? instruction.id : undefined,
  });
}

/** Serves all three payment mutations: the bank picks the rail, and a request id counts once across them. */
export async function submitPayment(context: Context, input: PaymentInput) {
  const taken = await executePayment(context, {
    operation: 'payment',
    requestId: input.requestId,
    amount: input.amount,
    knownRefusal: () => refusal('Declined'),
    execute: (execution) => takeOn(context, execution, input),
  });
  return toPosting(context.bank, taken);
}

export const ownPosting = (context: Context, requestId: string) =>
  postingOf(context.bank, currentCustomer(context).id, requestId);
