import { randomUUID } from 'node:crypto';
import { checkMayMoveMoney } from '../customer/mayMoveMoney.ts';
import { BankError, forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import type { BillScheduleInput } from '../frame/schema.generated.ts';
import { type Dependent, type Ending, passOn } from '../offboarding/endings.ts';
import { nextDayOf, noteEnd, noteRun, runTimeOf, type Timetable } from '../payments/transfers/instructions.ts';
import type { BillOrder } from './billOrders.ts';
import { termsOf } from './merchants.ts';
import { notifyBillOutcome } from './notifyBillOutcome.ts';
import { payBill, recordMissedPayment } from './payBill.ts';

/** A bill that is paid on a later day, or again and again. */
export interface BillRule extends Timetable<BillScheduleInput> {
  readonly id: string;
  order: BillOrder;
}

declare module '../frame/domain.ts' {
  interface BankState {
    /** Only those with a payment still to come. */
    billRules: BillRule[];
  }
}

export const billRulesOf = (bank: Bank, customerId: string) =>
  bank.state.billRules
    .filter(({ order }) => order.customerId === customerId)
    .sort((a, b) => (nextDayOf(a) ?? '').localeCompare(nextDayOf(b) ?? ''));

export function ownBillRule(bank: Bank, customerId: string, ruleId: string): BillRule {
  const rule = billRulesOf(bank, customerId).find(({ id }) => id === ruleId);
  if (!rule) throw forbidden('instruction');
  return rule;
}

export function addBillRule(bank: Bank, order: BillOrder, schedule: BillScheduleInput, runs = 0): BillRule {
  const rule = { id: randomUUID(), order, schedule, runs };
  if (nextDayOf(rule)) bank.state.billRules.push(rule);
  return rule;
}

export function removeBillRule(bank: Bank, ruleId: string): void {
  bank.state.billRules = bank.state.billRules.filter(({ id }) => id !== ruleId);
}

export function* billRulesOn(bank: Bank, ending: Ending): Iterable<Dependent> {
  for (const rule of bank.state.billRules.filter(({ order }) => order.fromAccountId === ending.id)) {
    const { order } = rule;
    const { en, zh } = termsOf(order).merchant.merchantName;
    yield {
      customerId: order.customerId,
      title: { en: `Bill payment to ${en}`, zh: `向${zh}繳費` },
      ...passOn(ending, {
        use: (fromAccountId) => void Object.assign(rule, { order: { ...order, fromAccountId } }),
        end() {
          removeBillRule(bank, rule.id);
          noteEnd(bank, rule);
        },
      }),
    };
  }
}

/** A payment that cannot be made is left out and not tried again; the rule goes on. */
function run(bank: Bank, rule: BillRule) {
  rule.runs += 1;
  try {
    checkMayMoveMoney(bank, rule.order.customerId);
    const payment = payBill(bank, rule.order);
    payment.ruleId = rule.id;
    notifyBillOutcome(bank, rule.order, payment.id, true);
    noteRun(rule);
  } catch (error) {
    if (!(error instanceof BankError)) throw error;
    recordMissedPayment(bank, rule.order, error, noteRun(rule, error));
  } finally {
    if (!nextDayOf(rule)) {
      removeBillRule(bank, rule.id);
      noteEnd(bank, rule);
    }
  }
}

export function* dueBillRules(bank: Bank): Iterable<DueWork> {
  for (const rule of bank.state.billRules) {
    const day = nextDayOf(rule);
    if (day) yield { at: runTimeOf(day), run: () => run(bank, rule) };
  }
}
