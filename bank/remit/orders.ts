import { Decimal } from 'decimal.js';
import { type Execution, executePayment } from '../activities/executePayment.ts';
import { currentCustomer } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context, Source } from '../frame/domain.ts';
import type { CrossBorderPaymentInput, RemittanceInput, ScheduledRemitInput } from '../frame/schema.generated.ts';
import { addressOf, checkIdentifier } from '../payments/payees/identifiers.ts';
import { checkIsAsSaved, isRegisteredPayee } from '../payments/payees/payees.ts';
import { refusal } from '../payments/refusal.ts';
import { confirmPayee } from '../payments/transfers/confirmPayee.ts';
import { checkSchedule, hasPaidNothing, isFirstOfSeveral } from '../payments/transfers/instructions.ts';
import { addOverseasInstruction, checkIsNew, firstSentBy, nextRunOf } from './instructions.ts';
import {
  checkLookup,
  checkMainlandOrder,
  findMainlandPayee,
  mainlandDeparture,
  rememberPaid,
  spendLookup,
} from './mainland.ts';
import {
  activityOfTransaction,
  checkDeparture,
  checkLaterDeparture,
  isReturned,
  RETURNED_CODE,
  sendAbroad,
} from './outgoing.ts';
import { findQuote, liveQuote, termsOf } from './quotes.ts';
import { checkForm, toValues, transferForm } from './recipients/forms.ts';
import { isBusiness, payeeKeyOf, recipientsOf } from './recipients/recipients.ts';
import { remitRefusal } from './refusal.ts';
import { checkRemittance, remittanceDeparture } from './remittances.ts';

type Taken = { transactionId?: string; instructionId?: string; description?: string };

declare module '../frame/domain.ts' {
  interface BankState {
    /** What each request that was taken on led to, by customer and request id. */
    remitPostings: Record<string, Taken>;
  }
}

export function remitPostingOf(context: Context, requestId: string): Source<'CustomerPosting'> | null {
  const taken = context.bank.state.remitPostings[`${currentCustomer(context).id} ${requestId}`];
  return taken ? toPosting(context.bank, taken) : null;
}

function toPosting(bank: Bank, { transactionId, instructionId, description }: Taken): Source<'CustomerPosting'> {
  const instruction = bank.state.overseasInstructions.find(({ id }) => id === instructionId);
  const isUnpaid = instruction && hasPaidNothing(instruction);
  // What was ordered for a later day may have been sent since.
  const sentId = transactionId ?? (instruction && !isUnpaid ? firstSentBy(bank, instruction) : undefined);
  const status = (sentId && activityOfTransaction(bank, sentId)?.status) || 'COMPLETED';
  const ids = { debitTransactionTmId: sentId, paymentInstructionDbId: instructionId, description };
  if (isUnpaid && !nextRunOf(instruction)) return { ...ids, state: 'CANCELLED' };
  if (isReturned(status)) return { ...ids, state: 'REJECTED', errorCode: RETURNED_CODE };
  return { ...ids, state: status === 'PENDING' ? 'PENDING' : 'ACCEPTED' };
}

async function takeOn(
  context: Context,
  order: { operation: string; requestId: string; amount: Decimal | null },
  execute: (execution: Execution) => Taken,
) {
  const taken = await executePayment(context, {
    ...order,
    knownRefusal: () => refusal('Declined'),
    execute(execution) {
      const made = execute(execution);
      execution.bank.state.remitPostings[`${execution.customer.id} ${order.requestId}`] = made;
      return made;
    },
  });
  return toPosting(context.bank, taken);
}

function readQuoted(
  { bank, customer }: Execution,
  fromAccountId: string,
  input: RemittanceInput | ScheduledRemitInput,
) {
  const recipient = recipientsOf(bank, customer.id).find(({ id }) => id === input.recipientId);
  if (!recipient || payeeKeyOf(recipient) !== input.payeeKey) throw remitRefusal('RecipientChanged');
  const price = liveQuote(bank, customer.id, input);
  const given = toValues(input.transferOptions);
  const remittance = { recipient, price, options: checkForm(transferForm(isBusiness(recipient), given), given) };
  checkRemittance(bank, fromAccountId, remittance);
  return remittance;
}

export function createRemittance(context: Context, input: RemittanceInput) {
  const quoted = findQuote(context.bank, currentCustomer(context).id, input.quoteId);
  const amount = quoted ? new Decimal(quoted.sourceAmount) : null;
  return takeOn(context, { operation: 'createRemittance', requestId: input.requestId, amount }, (execution) => {
    const { bank, pending } = execution;
    const remittance = readQuoted(execution, input.fromAccountId, input);
    const { id } = sendAbroad(bank, remittanceDeparture(bank, input.fromAccountId, remittance), pending);
    remittance.price.isUsed = true;
    return { transactionId: id };
  });
}

export function createScheduledRemit(context: Context, input: ScheduledRemitInput) {
  return takeOn(
    context,
    { operation: 'createScheduledRemit', requestId: input.requestId, amount: null },
    (execution) => {
      const { bank, customer } = execution;
      const { accountId: fromAccountId, startDate, frequency, endDate, totalCount } = input;
      const { recipient, price, options } = readQuoted(execution, fromAccountId, input);
      const { sourceCurrency, targetCurrency } = price;
      const terms = termsOf({ ...input, sourceCurrency, targetCurrency });
      if (terms.side !== price.terms.side || terms.amount !== price.terms.amount) throw remitRefusal('QuoteExpired');
      if (startDate === bank.clock.today()) throw refusal('DateIsToday');
      const schedule =
        frequency === 'ADHOC' ? { startDate } : { startDate, frequency, endDate, numberOfTransactions: totalCount };
      checkSchedule(bank, schedule);
      checkLaterDeparture(bank, remittanceDeparture(bank, fromAccountId, { recipient, price, options }), startDate);
      const plan = { kind: 'remit', fromAccountId, recipient, terms, options } as const;
      if (input.isAnother === false) checkIsNew(bank, customer.id, plan, startDate);
      price.isUsed = true;
      return { instructionId: addOverseasInstruction(bank, customer.id, plan, schedule).id };
    },
  );
}

export function executeCrossBorderPayment(context: Context, input: CrossBorderPaymentInput) {
  const { requestId, amount, fromAccountId, schedule, proxyLookupId } = input;
  return takeOn(
    context,
    { operation: 'executeCrossBorderPayment', requestId, amount },
    ({ bank, customer, pending }) => {
      const identifier = checkIdentifier(input.payee);
      checkIsAsSaved(bank, customer.id, identifier, input.payeeId);
      const { name, isSuspicious } = findMainlandPayee(identifier);
      const order = {
        customerId: customer.id,
        fromAccountId,
        identifier,
        payeeName: name,
        amount: amount.toFixed(),
        description: input.description || undefined,
      };
      checkLookup(bank, order, proxyLookupId);
      checkMainlandOrder(bank, order);
      const { description } = order;
      const plan = { kind: 'mainland', order } as const;
      if (schedule) {
        checkSchedule(bank, schedule);
        if (input.isAnother === false) checkIsNew(bank, customer.id, plan, schedule.startDate);
      }
      const isDueNow = !schedule || schedule.startDate === bank.clock.today();
      const departure = mainlandDeparture(bank, order);
      if (isDueNow) checkDeparture(bank, departure);
      else checkLaterDeparture(bank, departure, schedule.startDate);
      const isExpected = isRegisteredPayee(bank, customer.id, identifier);
      const number = addressOf(identifier);
      const address = { en: number, zh: number };
      const payee = { isSuspicious, isExpected, name, address, account: identifier.account };
      confirmPayee(context, payee, { ...order, currency: 'CNY' }, input);
      rememberPaid(bank, order);

      const sent = isDueNow ? sendAbroad(bank, departure, pending) : undefined;
      if (sent) sent.isFirst = isFirstOfSeveral(schedule);
      const transactionId = sent?.id;
      spendLookup(bank, proxyLookupId);
      // The customer is told that the order failed, so nothing of it may live on.
      if (!schedule || (isDueNow && pending?.isRejected)) return { transactionId, description };
      const instruction = addOverseasInstruction(
        bank,
        customer.id,
        plan,
        { ...schedule },
        transactionId ? [transactionId] : [],
      );
      return { transactionId, instructionId: instruction.id, description };
    },
  );
}
