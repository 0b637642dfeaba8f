/*
 * Shapes stored overseas instructions, both remittances and mainland orders, into what the GraphQL
 * schema returns. The two exported functions start from the shared fields of describeCommon and
 * lay their own on top.
 */
import { formatPhoneNumber } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import type { Source } from '../frame/domain.ts';
import { findPayee } from '../payments/payees/payees.ts';
import { payingAccountOf } from '../payments/rules/payingAccountOf.ts';
import { hasGivenUp } from '../payments/transfers/instructions.ts';
import { isSent, nextRunOf, type OverseasInstruction, type RemitPlan } from './instructions.ts';
import type { MainlandOrder } from './mainland.ts';
import { activityOfTransaction } from './outgoing.ts';
import { describeRecipient } from './recipients/recipients.ts';

/**
 * The order of the tests decides the answer. A pending next run wins; after that, cancellation
 * hides earlier successes, so a cancelled instruction with two sent transfers is CANCELLED. One
 * sent transfer is enough for COMPLETED, even if others failed.
 */
function statusOf(bank: Bank, instruction: OverseasInstruction) {
  if (nextRunOf(instruction)) return 'ACTIVE';
  if (instruction.isCancelled || hasGivenUp(instruction)) return 'CANCELLED';
  return instruction.transactionIds.some((id) => isSent(bank, id)) ? 'COMPLETED' : 'FAILED';
}

function describeCommon(bank: Bank, instruction: OverseasInstruction) {
  const { id, customerId, createdAt, schedule, transactionIds } = instruction;
  // A remit keeps its paying account on itself, a mainland instruction inside its order.
  const { fromAccountId } = instruction.kind === 'remit' ? instruction : instruction.order;
  const recurringDetails = {
    frequency: schedule.frequency ?? 'ADHOC',
    endDate: schedule.endDate,
    totalCount: schedule.numberOfTransactions,
  } as const;
  // Being a function, this looks the transactions up only when called. It walks a reversed copy of
  // the ids, leaving the stored list in order.
  const executions = () =>
    transactionIds.toReversed().flatMap((transactionId) => {
      // An id without an activity yields an empty list, which flatMap drops.
      const activity = activityOfTransaction(bank, transactionId);
      return activity
        ? {
            id: transactionId,
            status: activity.status,
            at: activity.timestamp,
            amount: activity.amount,
            currency: activity.currencyCode,
          }
        : [];
    });
  return {
    id,
    fromAccount: payingAccountOf(bank, { customerId, fromAccountId }),
    createdAt,
    nextInstanceDate: nextRunOf(instruction),
    status: statusOf(bank, instruction),
    schedulingDetails: { startDate: schedule.startDate, recurringDetails },
    executions,
  } as const;
}

export function describeScheduledRemit(
  bank: Bank,
  instruction: OverseasInstruction & RemitPlan,
): Source<'ScheduledRemit'> {
  // The terms hold one amount and the side it fixes: 1000 on the source side gives sourceAmount
  // 1000 and targetAmount null.
  const { recipient, terms, options } = instruction;
  return {
    ...describeCommon(bank, instruction),
    ...terms,
    sourceAmount: terms.side === 'source' ? terms.amount : null,
    targetAmount: terms.side === 'target' ? terms.amount : null,
    recipient: describeRecipient(recipient),
    customerReference: options.reference,
  };
}

export function describeMainlandInstruction(
  bank: Bank,
  instruction: OverseasInstruction & { order: MainlandOrder },
): Source<'CrossBorderInstruction'> {
  const { customerId, order } = instruction;
  const { account, phoneNumber } = order.identifier;
  // Later entries win: the order's fields override the common ones, and the payee's saved name
  // replaces the one in the order while such a payee exists. The address prefers the phone number,
  // then the account number, then an empty string.
  return {
    ...describeCommon(bank, instruction),
    ...order,
    payeeName: findPayee(bank, customerId, order.identifier, 'CNY')?.name ?? order.payeeName,
    currency: 'CNY',
    payeeAddress: phoneNumber ? formatPhoneNumber(phoneNumber) : (account?.accountNumber ?? ''),
  };
}
