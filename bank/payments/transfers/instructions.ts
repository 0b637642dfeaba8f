import { randomUUID } from 'node:crypto';
import { recordFailure } from '../../activities/activities.ts';
import { type Payment, shortLast } from '../../activities/shortLast.ts';
import type { Wording } from '../../content/DomainContent.ts';
import { checkMayMoveMoney } from '../../customer/mayMoveMoney.ts';
import { printedMoney } from '../../documents/printed.ts';
import { BankError } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import type { PaymentFrequency, PaymentScheduleInput as Schedule } from '../../frame/schema.generated.ts';
import { addDays, addMonths, addMonthsKeepingMonthEnd, HOUR, later, MINUTE, startOfDay } from '../../frame/time.ts';
import { tellOfDeed } from '../../identity/stepUp.ts';
import { GIVEN_UP, isClosure, MADE_UP_FOR, MISSES_UNTIL_GIVEN_UP } from '../../notifications/reasons.ts';
import { type Dependent, type Ending, passOn } from '../../offboarding/endings.ts';
import { lookUp } from '../payees/directory.ts';
import { isNamedByPayer, isSomebodyElse, rememberHolder } from '../payees/holders.ts';
import { addressOf, type Identifier, keyOf } from '../payees/identifiers.ts';
import { ordersToPayee, renameHolder } from '../payees/payees.ts';
import { findElsewhere, nameFor, whoIsPaidAt } from '../payees/whoIsPaid.ts';
import { refusal } from '../refusal.ts';
import { describeDebit } from './descriptions.ts';
import { failureReasonOf, notifyFailed, notifySent } from './notifications.ts';
import { isVouchedFor, type Order } from './orders.ts';
import { debitOf, pay } from './pay.ts';
import { notifyUpcoming } from './reminders.ts';

export interface Timetable<Days extends Schedule = Schedule> {
  schedule: Days;
  /** How many of its days have passed, whether or not their payment could be made. */
  runs: number;
  /** Those of its days on which it could not be made, and how many of them came last. */
  misses?: { total: number; inARow: number };
  /** A start on 30 June then means the 30th, not the last day of each month. */
  keepsDayOfMonth?: boolean;
}

/** A payment on a later day, or again and again. */
export interface Instruction extends Timetable {
  readonly id: string;
  order: Order;
  /** The day whose payment the customer has been reminded of. */
  remindedOf?: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    /** Only those with a payment still to come. */
    paymentInstructions: Instruction[];
    /** Ids of those that ended before anything was paid, with those for bills. Their request may come again. */
    instructionsEndedUnpaid: string[];
  }
}

const RUN_TIME = 7 * HOUR;
const MAX_MONTHS_AHEAD = 12;

const DAY_OF_RUN: Record<PaymentFrequency, (start: string, run: number, inMonths: typeof addMonths) => string> = {
  WEEKLY: (start, run) => addDays(start, 7 * run),
  FORTNIGHTLY: (start, run) => addDays(start, 14 * run),
  MONTHLY: (start, run, inMonths) => inMonths(start, run),
  YEARLY: (start, run, inMonths) => inMonths(start, 12 * run),
};

/** Of a number of payments. One that could not be made does not count. */
export const paymentsLeftOf = ({ schedule: { numberOfTransactions }, runs, misses }: Timetable) =>
  numberOfTransactions && numberOfTransactions - runs + (misses?.total ?? 0);

/** Who asked for a number of payments would otherwise be told of failures for ever. */
export const hasGivenUp = ({ schedule, misses }: Timetable) =>
  Boolean(schedule.numberOfTransactions) && (misses?.inARow ?? 0) >= MISSES_UNTIL_GIVEN_UP;

/**
 * Notes what kept the payment of the day that has just passed from being made, if anything, and gives the words for what
 * that does to a number of payments. The bank's own maintenance ends none.
 */
export function noteRun(timetable: Timetable, failure?: BankError): Wording | undefined {
  const { total, inARow } = timetable.misses ?? { total: 0, inARow: 0 };
  if (!failure) timetable.misses = { total, inARow: 0 };
  else timetable.misses = { total: total + 1, inARow: isClosure(failure) ? inARow : inARow + 1 };
  if (hasGivenUp(timetable)) return GIVEN_UP;
  return failure && timetable.schedule.numberOfTransactions && nextDayOf(timetable) ? MADE_UP_FOR : undefined;
}

/** Nothing once the instruction has ended. */
export function nextDayOf(timetable: Timetable): string | undefined {
  const { schedule, runs, keepsDayOfMonth } = timetable;
  const { startDate, frequency, endDate } = schedule;
  if (!frequency) return runs === 0 ? startDate : undefined;
  const day = DAY_OF_RUN[frequency](startDate, runs, keepsDayOfMonth ? addMonths : addMonthsKeepingMonthEnd);
  const hasEnded = (endDate && day > endDate) || (paymentsLeftOf(timetable) ?? 1) <= 0 || hasGivenUp(timetable);
  return hasEnded ? undefined : day;
}

/** Of several payments, whose others end with it if it comes back. */
export const isFirstOfSeveral = (schedule: Schedule | null | undefined): boolean =>
  Boolean(schedule && nextDayOf({ schedule, runs: 1 }));

/** The same bill paid since then is more likely forgotten, or another phone's, than meant to be paid again that day. */
export const startOfLikelyRepeats = (day: string) => startOfDay(addDays(day, -14));

/** Also while the first payment of several, on that very day, is all that was made. */
export function isPlannedFor(timetable: Timetable, day: string): boolean {
  const { schedule, runs, misses } = timetable;
  const next = nextDayOf(timetable);
  return next === day || (next !== undefined && schedule.startDate === day && runs === 1 && !misses?.total);
}

/** What is planned is most likely the same bill on any other day, unless the last payment was missed. */
export const isBillPlannedFor = (timetable: Timetable, day: string): boolean =>
  !timetable.misses?.inARow || isPlannedFor(timetable, day);

export const runTimeOf = (day: string) => later(startOfDay(day), RUN_TIME);

export function checkSchedule(bank: Bank, { startDate, frequency, endDate, numberOfTransactions }: Schedule): void {
  const today = bank.clock.today();
  if (startDate < today) throw refusal(frequency ? 'PastStart' : 'PastDate');
  if (startDate === today && !frequency) throw refusal('DateIsToday');
  if (startDate > addMonths(today, MAX_MONTHS_AHEAD)) throw refusal(frequency ? 'StartTooFar' : 'DateTooFar');
  if (endDate && endDate < startDate) throw refusal('EndBeforeStart');
  if ((numberOfTransactions ?? 1) < 1) throw refusal('Invalid');
}

export const instructionsOf = (bank: Bank, customerId: string) =>
  bank.state.paymentInstructions.filter(({ order }) => order.customerId === customerId);

export function removeInstruction(bank: Bank, instructionId: string): void {
  bank.state.paymentInstructions = bank.state.paymentInstructions.filter(({ id }) => id !== instructionId);
}

export const hasPaidNothing = ({ runs, misses }: Timetable) => runs === (misses?.total ?? 0);

/** For one that is deleted, or has run out of days. */
export function noteEnd(bank: Bank, ended: Timetable & { readonly id: string }): void {
  if (hasPaidNothing(ended)) bank.state.instructionsEndedUnpaid.push(ended.id);
}

/** What to tell a request that led to an instruction and no payment yet. */
export const stateOfInstruction = (bank: Bank, id: string | undefined) =>
  id && bank.state.instructionsEndedUnpaid.includes(id) ? 'CANCELLED' : 'ACCEPTED';

/** An account that pays for them, or whoever is paid. */
export function* instructionsOn(bank: Bank, ending: Ending): Iterable<Dependent> {
  const vouchedFor = bank.state.paymentInstructions.filter(({ order }) => isVouchedFor(bank, order));
  yield* ordersToPayee(bank, ending, vouchedFor);
  for (const instruction of bank.state.paymentInstructions) {
    const { order } = instruction;
    const { customerId, recipient } = order;
    const [payee, money] = [nameFor(bank, customerId, recipient), printedMoney(order.amount, order.currency)];
    const title = { en: `Transfer of ${money} to ${payee}`, zh: `向 ${payee} 轉賬 ${money}` };
    function end() {
      removeInstruction(bank, instruction.id);
      noteEnd(bank, instruction);
    }
    if (order.fromAccountId === ending.id) {
      const use = (fromAccountId: string) => void Object.assign(instruction, { order: { ...order, fromAccountId } });
      yield { customerId, title, ...passOn(ending, { use, end }) };
    } else if ((recipient.sharedAccountId ?? recipient.customerId) === ending.id)
      yield { customerId, title, outcome: 'ENDS', settle: end };
  }
}

/** The bills and direct debits of that morning are paid by then: they may use up the money for the next day's payment. */
const reminderTimeOf = (day: string) => later(runTimeOf(addDays(day, -1)), MINUTE);

export function addInstruction(bank: Bank, order: Order, schedule: Schedule, runs = 0): Instruction {
  rememberHolder(bank, order.customerId, order.identifier, order.recipient);
  const instruction: Instruction = { id: randomUUID(), order, schedule, runs };
  const day = nextDayOf(instruction);
  if (!day) return instruction;
  // Nobody needs a reminder of what they have just set up.
  if (reminderTimeOf(day) <= bank.clock.now().toISOString()) instruction.remindedOf = day;
  bank.state.paymentInstructions.push(instruction);
  return instruction;
}

/** The order is for whom the customer knew at the address. Who is there now is paid once the customer says so. */
export function hasNewHolder(bank: Bank, { customerId, identifier, recipient }: Order): boolean {
  const now = lookUp(bank, identifier);
  return now !== null && !isNamedByPayer(identifier, now) && isSomebodyElse(bank, customerId, recipient, now);
}

/** Those that wait for the customer's word about an address. */
export const heldInstructions = (bank: Bank, customerId: string, address: Identifier) =>
  instructionsOf(bank, customerId).filter(
    ({ order }) => keyOf(order.identifier) === keyOf(address) && hasNewHolder(bank, order),
  );

/** The customer means whoever has the address now. */
export function acceptHolder(bank: Bank, customerId: string, address: Identifier): void {
  const { recipient, former } = whoIsPaidAt(bank, customerId, address);
  if (!recipient || isNamedByPayer(address, recipient)) return;
  rememberHolder(bank, customerId, address, recipient, true);
  if (former) renameHolder(bank, customerId, address, { from: former.maskedName, to: recipient.maskedName });
  const held = heldInstructions(bank, customerId, address);
  for (const instruction of held) {
    // Nobody has vouched for the new one.
    instruction.order = { ...instruction.order, recipient, wasRegistered: undefined };
  }
  const customer = bank.state.customers[customerId];
  if (!customer || !(former || held.length > 0)) return;
  // The customer pays them under the name that they know, and may not be who was asked.
  const [where, who] = [addressOf(address), nameFor(bank, customerId, recipient)];
  tellOfDeed(
    bank,
    customer,
    held.length > 0
      ? {
          en: `Go on with your scheduled transfers to ${where}, which now pay ${who}`,
          zh: `繼續執行至 ${where} 的預設轉賬，收款人現為 ${who}`,
        }
      : { en: `Transfers to ${where} now pay ${who}`, zh: `至 ${where} 的轉賬，收款人現為 ${who}` },
  );
}

function remind(bank: Bank, instruction: Instruction, day: string) {
  instruction.remindedOf = day;
  if (hasNewHolder(bank, instruction.order)) return;
  const ofTheDay = instructionsOf(bank, instruction.order.customerId).filter((each) => nextDayOf(each) === day);
  const earlier = ofTheDay.slice(0, ofTheDay.indexOf(instruction)).map(({ order }) => order);
  notifyUpcoming(bank, instruction.order, runTimeOf(day), earlier);
}

/** Whoever is paid at their default bank may have chosen another since. */
export function orderOfToday(bank: Bank, order: Order): Order {
  if (!order.isAtDefaultBank) return order;
  const { identifier, recipient } = order;
  return { ...order, recipient: findElsewhere(bank, identifier) ?? lookUp(bank, identifier) ?? recipient };
}

/** A payment that cannot be made is left out and not tried again; the instruction goes on. */
function runInstruction(bank: Bank, instruction: Instruction) {
  const order = orderOfToday(bank, instruction.order);
  instruction.runs += 1;
  try {
    checkMayMoveMoney(bank, order.customerId);
    if (hasNewHolder(bank, instruction.order)) throw refusal('NewHolder');
    const payment = pay(bank, order);
    payment.instructionId = instruction.id;
    notifySent(bank, order, payment.id);
    noteRun(instruction);
  } catch (error) {
    if (!(error instanceof BankError)) throw error;
    const transactionId = randomUUID();
    const reason = failureReasonOf(bank, order, error);
    recordFailure(bank, debitOf(order), describeDebit(bank, order, transactionId), reason);
    notifyFailed(bank, order, transactionId, error, noteRun(instruction, error));
  } finally {
    if (!nextDayOf(instruction)) {
      removeInstruction(bank, instruction.id);
      noteEnd(bank, instruction);
    }
  }
}

export function* dueInstructions(bank: Bank): Iterable<DueWork> {
  const payments: Payment[] = [];
  for (const instruction of bank.state.paymentInstructions) {
    const day = nextDayOf(instruction);
    if (!day) continue;
    const { fromAccountId: from, currency: unit, amount } = instruction.order;
    payments.push({ at: runTimeOf(day), run: () => runInstruction(bank, instruction), debit: { from, unit, amount } });
    if (instruction.remindedOf !== day) yield { at: reminderTimeOf(day), run: () => remind(bank, instruction, day) };
  }
  yield* shortLast(bank, payments);
}
