import { randomUUID } from 'node:crypto';
import { isDeepStrictEqual } from 'node:util';
import { amend, recordFailure } from '../activities/activities.ts';
import { currentCustomer } from '../customer/customer.ts';
import { checkMayMoveMoney } from '../customer/mayMoveMoney.ts';
import { BankError, forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context, DueWork } from '../frame/domain.ts';
import { notify } from '../notifications/notify.ts';
import { reasonIn, withReason } from '../notifications/reasons.ts';
import { keyOf } from '../payments/payees/identifiers.ts';
import { type KnownName, rememberListedNames } from '../payments/payees/knownNames.ts';
import { refusal } from '../payments/refusal.ts';
import { isPlannedFor, nextDayOf, noteRun, runTimeOf, type Timetable } from '../payments/transfers/instructions.ts';
import { checkMainlandOrder, type MainlandOrder, mainlandDeparture, rememberPaid } from './mainland.ts';
import { activityOfTransaction, isReturned, sendAbroad, tellOfEnd, transferAbroad } from './outgoing.ts';
import { priceRemittance, type Terms } from './pricing.ts';
import { optionsFor, type Values } from './recipients/forms.ts';
import { addressKeyOf, holderOf, isBusiness, type OverseasRecipient, recipientsOf } from './recipients/recipients.ts';
import { remitRefusal } from './refusal.ts';
import { checkRemittance, remittanceDeparture } from './remittances.ts';

export type RemitPlan = {
  kind: 'remit';
  fromAccountId: string;
  recipient: OverseasRecipient;
  terms: Terms;
  options: Values;
};
type Plan = RemitPlan | { kind: 'mainland'; order: MainlandOrder };

export type OverseasInstruction = Timetable &
  Plan & {
    readonly id: string;
    readonly customerId: string;
    readonly createdAt: string;
    readonly transactionIds: string[];
    isCancelled: boolean;
  };

declare module '../frame/domain.ts' {
  interface BankState {
    overseasInstructions: OverseasInstruction[];
  }
}

export const nextRunOf = (instruction: OverseasInstruction) =>
  instruction.isCancelled ? undefined : nextDayOf(instruction);

export function addOverseasInstruction(
  bank: Bank,
  customerId: string,
  plan: Plan,
  schedule: Timetable['schedule'],
  transactionIds: string[] = [],
) {
  const instruction: OverseasInstruction = {
    ...plan,
    id: randomUUID(),
    customerId,
    createdAt: bank.clock.now().toISOString(),
    schedule,
    runs: transactionIds.length,
    keepsDayOfMonth: plan.kind === 'remit',
    transactionIds,
    isCancelled: false,
  };
  bank.state.overseasInstructions.push(instruction);
  return instruction;
}

const isSamePlan = (a: Plan, b: Plan) =>
  a.kind === 'remit'
    ? b.kind === 'remit' && a.recipient.id === b.recipient.id && isDeepStrictEqual(a.terms, b.terms)
    : b.kind === 'mainland' &&
      keyOf(a.order.identifier) === keyOf(b.order.identifier) &&
      a.order.amount === b.order.amount;

/** Another phone may have planned it while its customer still reads the confirmation here. */
export function checkIsNew(bank: Bank, customerId: string, plan: Plan, day: string): void {
  const isPlanned = bank.state.overseasInstructions.some(
    (each) => each.customerId === customerId && !each.isCancelled && isPlannedFor(each, day) && isSamePlan(each, plan),
  );
  if (isPlanned) throw refusal('PlannedAlready');
}

/** Those that still run come first, the next one on top. */
export const overseasInstructionsOf = (bank: Bank, customerId: string) =>
  bank.state.overseasInstructions
    .filter((each) => each.customerId === customerId)
    .sort((a, b) => (nextRunOf(a) ?? '9').localeCompare(nextRunOf(b) ?? '9'));

export function ownInstruction<Kind extends Plan['kind']>(context: Context, kind: Kind, id: string) {
  const isWanted = (each: OverseasInstruction): each is OverseasInstruction & { kind: Kind } =>
    each.id === id && each.kind === kind;
  const instruction = overseasInstructionsOf(context.bank, currentCustomer(context).id).find(isWanted);
  if (!instruction) throw forbidden('instruction');
  return instruction;
}

/** Recipients abroad are listed beside payees on the mainland, by name or nickname. */
export const listedOverseas = (bank: Bank, customerId: string): KnownName[] => [
  ...recipientsOf(bank, customerId).flatMap((recipient) =>
    [holderOf(recipient), recipient.nickname ?? ''].map((name) => ({ name, addressKey: addressKeyOf(recipient) })),
  ),
  ...overseasInstructionsOf(bank, customerId)
    .filter(nextRunOf)
    .flatMap((instruction) => {
      if (instruction.kind === 'remit') return [];
      const { payeeName: name, identifier } = instruction.order;
      return [{ name, addressKey: keyOf(identifier) }];
    }),
];

export function cancelInstruction<Instruction extends OverseasInstruction>(
  bank: Bank,
  instruction: Instruction,
): Instruction {
  if (!instruction.isCancelled && !nextRunOf(instruction)) throw remitRefusal('InstructionEnded');
  rememberListedNames(bank, instruction.customerId);
  instruction.isCancelled = true;
  return instruction;
}

/** Instructions follow their recipient's details, and end with them. */
export function updateInstructionsTo(bank: Bank, recipientId: string, recipient?: OverseasRecipient): void {
  for (const instruction of bank.state.overseasInstructions) {
    if (instruction.kind !== 'remit' || instruction.recipient.id !== recipientId || !nextRunOf(instruction)) continue;
    if (recipient)
      Object.assign(instruction, { recipient, options: optionsFor(isBusiness(recipient), instruction.options) });
    else cancelInstruction(bank, instruction);
  }
}

export const isSent = (bank: Bank, transactionId: string) =>
  !isReturned(activityOfTransaction(bank, transactionId)?.status ?? 'COMPLETED');

/** One that came back counts when there is no other. */
export const firstSentBy = (bank: Bank, { transactionIds }: OverseasInstruction) =>
  transactionIds.find((id) => isSent(bank, id)) ?? transactionIds[0];

function prepareRun(bank: Bank, instruction: OverseasInstruction) {
  if (instruction.kind === 'mainland') {
    return {
      departure: mainlandDeparture(bank, instruction.order),
      check: () => checkMainlandOrder(bank, instruction.order),
    };
  }
  const { customerId, fromAccountId, recipient, terms, options } = instruction;
  const remittance = { recipient, options, price: priceRemittance(bank, customerId, terms) };
  return {
    departure: remittanceDeparture(bank, fromAccountId, remittance),
    check: () => checkRemittance(bank, fromAccountId, remittance),
  };
}

/** A day on which it cannot be paid is left out and not tried again; the instruction goes on. */
function run(bank: Bank, instruction: OverseasInstruction) {
  const { departure, check } = prepareRun(bank, instruction);
  instruction.runs += 1;
  try {
    checkMayMoveMoney(bank, instruction.customerId);
    check();
    const outgoing = sendAbroad(bank, departure);
    instruction.transactionIds.push(outgoing.id);
    noteRun(instruction);
    if (instruction.kind === 'mainland') rememberPaid(bank, instruction.order);
    // Nobody was looking when it arrived.
    if (outgoing.ahead.length === 0) tellOfEnd(bank, outgoing);
  } catch (error) {
    if (!(error instanceof BankError)) throw error;
    const transactionId = randomUUID();
    const reason = reasonIn(departure.currency, error);
    const activity = recordFailure(bank, transferAbroad(departure), departure.describe(transactionId), reason);
    if (activity.__typename === 'ActivityUnifiedTransaction') {
      amend(bank, activity, { errors: [{ code: error.errorCode }] });
    }
    instruction.transactionIds.push(transactionId);
    const wording = {
      title: { en: 'Scheduled transfer not made', zh: '未能執行預設匯款' },
      body: withReason(
        {
          en: `We couldn’t send today’s transfer to ${departure.payeeName}. Nothing has left your account.`,
          zh: `今日未能匯款至 ${departure.payeeName}，戶口並無扣款。`,
        },
        reason,
        noteRun(instruction, error),
      ),
    };
    if (instruction.kind === 'remit')
      notify(bank, instruction.customerId, 'REMIT_RULE', { ...wording, data: { instructionId: instruction.id } });
    else notify(bank, instruction.customerId, 'REMIT_TRANSACTION', { ...wording, data: { transactionId } });
  }
}

export function* dueOverseasInstructions(bank: Bank): Iterable<DueWork> {
  for (const instruction of bank.state.overseasInstructions) {
    const day = nextRunOf(instruction);
    if (day) yield { at: runTimeOf(day), run: () => run(bank, instruction) };
  }
}
