import type { Decimal } from 'decimal.js';
import { type Customer, currentCustomer } from '../customer/customer.ts';
import { checkMayMoveMoney } from '../customer/mayMoveMoney.ts';
import { BankError } from '../frame/BankError.ts';
import { type Bank, divertEvents } from '../frame/bank.ts';
import type { Context } from '../frame/domain.ts';
import type { BankEvent } from '../frame/events.ts';
import { executeOnce } from '../frame/executeOnce.ts';
import { pause } from '../frame/http.ts';
import { later, SECOND } from '../frame/time.ts';
import { type HardCase, hardCaseOf } from './hardCases.ts';

export interface Execution {
  /** Book and publish through this one, not through the context's: it times the events. */
  bank: Bank;
  customer: Customer;
  /** Take the payment on now, and decide it as due work at `until`. One that is rejected is booked back then. */
  pending?: { until: string; isRejected: boolean };
}

interface Payment<Answer> {
  operation: string;
  /** From the input, or else `context.requestId`. */
  requestId: string | null;
  /** What is paid, sold or asked for. It picks the hard case; null for an order that has none. */
  amount: Decimal | null;
  /** A refusal that the app has a text for. */
  knownRefusal(): BankError;
  /** Checks first, then books. The answer is stored as JSON, so give ids and read the records afterwards. */
  execute(execution: Execution): Answer & { then?: never };
}

function pendingOf(bank: Bank, { pendingFor, isRejected = false }: HardCase): Execution['pending'] {
  return pendingFor ? { until: later(bank.clock.now(), pendingFor), isRejected } : undefined;
}

/** The way of every mutation that moves money: once per request id, only for a customer who may, with the hard cases. */
export async function executePayment<Answer extends object>(context: Context, payment: Payment<Answer>) {
  const { operation, requestId, amount } = payment;
  const customer = currentCustomer(context);
  const hardCase = amount ? hardCaseOf(amount) : {};
  const sendAtOnce = (event: BankEvent) => context.bank.events.send({ ...event, delayMs: 0 });
  const bank = hardCase.eventComesFirst ? divertEvents(context.bank, sendAtOnce) : context.bank;

  let isFirstAttempt = false;
  const answer = executeOnce<Answer>(bank, { customerId: customer.id, operation, requestId }, () => {
    isFirstAttempt = true;
    checkMayMoveMoney(bank, customer.id);
    if (hardCase.refusal === 'known') throw payment.knownRefusal();
    if (hardCase.refusal === 'unknown') throw new BankError('ERR_DECLINED_999', 'Declined.');
    return payment.execute({ bank, customer, pending: pendingOf(bank, hardCase) });
  });

  if (isFirstAttempt && hardCase.answerTimesOut) {
    throw new BankError('MUTATION_NOTIFICATION_TIMEOUT', 'Taken on, but not confirmed in time.');
  }
  if (isFirstAttempt && hardCase.eventComesFirst) {
    bank.save();
    await pause(SECOND);
  }
  return answer;
}
