/*
 * Shows customers their standing payments and lets them change or stop them. Transfer instructions
 * and direct debits are stored apart, but both are turned into the same `Rule` shape for the
 * queries. Each mutation first looks the rule up among the current customer's own, then runs the
 * checks that can refuse, and writes to the state last, so a refused change leaves the rule as it
 * was. The exported domain also connects the direct debits to seeding, account closure and due
 * work.
 */
import { isDepositAccount, ownOpenAccount } from '../../accounts/accounts.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { printedMoney } from '../../documents/printed.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context, Domain, Resolvers, Source } from '../../frame/domain.ts';
import { requireStepUp } from '../../identity/stepUp.ts';
import { lockedLimitFactors } from '../limits/restrictions.ts';
import { toMessage } from '../messages.ts';
import { findBank } from '../payees/banks.ts';
import { keyOf } from '../payees/identifiers.ts';
import { rememberListedNames } from '../payees/knownNames.ts';
import { findPayee } from '../payees/payees.ts';
import { nameFor } from '../payees/whoIsPaid.ts';
import { refusal } from '../refusal.ts';
import { checkOrConfirm, confirmPayee, payeeOf } from '../transfers/confirmPayee.ts';
import {
  hasNewHolder,
  type Instruction,
  instructionsOf,
  nextDayOf,
  noteEnd,
  orderOfToday,
  paymentsLeftOf,
  removeInstruction,
} from '../transfers/instructions.ts';
import { billOf, checkLaterPayment, type Order, routeOf } from '../transfers/orders.ts';
import { paysMore, paysSooner } from '../transfers/tellOfPlan.ts';
import { changeTimetable, checkNotFrozen } from './changes.ts';
import { collectAdHoc, dueCollections, nextCollectionOf } from './collections.ts';
import { type DirectDebit, directDebitsOf, directDebitsOn, seedDirectDebits } from './directDebits.ts';
import { payingAccountOf } from './payingAccountOf.ts';

type Rule = Source<'PaymentRuleResponse'>;

/**
 * Nothing is stored as suspended for an instruction: the status is worked out on each read from
 * whether the payee has a new holder. A name from the customer's payee list wins over the one from
 * the order. The bank comes from the order as it stands today, because a proxy may lead to another
 * bank than it did when the order was given.
 */
function describeInstruction(bank: Bank, instruction: Instruction): Rule {
  const { id, order, schedule } = instruction;
  return {
    id,
    ruleType: 'NORMAL_PAYMENT',
    status: hasNewHolder(bank, order) ? 'SUSPENDED' : 'CONFIRMED',
    fromAccount: payingAccountOf(bank, order),
    toCustomerName:
      findPayee(bank, order.customerId, order.identifier, order.currency)?.name ??
      nameFor(bank, order.customerId, order.recipient),
    toAddress: { ...order.identifier, bank: findBank(orderOfToday(bank, order).recipient.bankCode) },
    reference: billOf(order) || null,
    amount: order.amount,
    isAmountFixed: true,
    currency: order.currency,
    description: order.description,
    frequency: schedule.frequency,
    startDate: schedule.startDate,
    nextTransactionDate: nextDayOf(instruction),
    endDate: schedule.endDate,
    remainingTransactions: paymentsLeftOf(instruction),
  };
}

/**
 * The debit's own fields supply the rest of the rule. The next date is empty for an ad hoc debit
 * and for one that is not confirmed, even though the turns of a suspended one still pass.
 */
const describeDirectDebit = (bank: Bank, debit: DirectDebit): Rule => ({
  ...debit,
  ruleType: 'INWARD_EDDA',
  nextTransactionDate: nextCollectionOf(debit),
  currency: 'HKD',
  fromAccount: payingAccountOf(bank, debit),
});

const ownInstructions = (context: Context) => instructionsOf(context.bank, currentCustomer(context).id);

/**
 * The two queries call this with opposite flags, so an instruction appears in exactly one of them:
 * internal routes in one, all other routes in the other.
 */
const transferRulesOf = (context: Context, isWithinBank: boolean) =>
  ownInstructions(context)
    .filter(({ order }) => (routeOf(order) === 'internal') === isWithinBank)
    .map((instruction) => describeInstruction(context.bank, instruction));

/**
 * An id that belongs to another customer and an id that does not exist get the same answer, so the
 * reply does not tell them apart.
 */
function ownInstruction(context: Context, instructionId: string): Instruction {
  const instruction = ownInstructions(context).find(({ id }) => id === instructionId);
  if (!instruction) throw forbidden('instruction');
  return instruction;
}

function stop(context: Context, ruleId: string) {
  const { bank } = context;
  const customerId = currentCustomer(context).id;
  // Has to come before the removal, because `listedNames` below yields only the names of rules
  // that still exist.
  rememberListedNames(bank, customerId);
  if (directDebitsOf(bank, customerId).some(({ id }) => id === ruleId)) {
    bank.state.directDebits = bank.state.directDebits.filter(({ id }) => id !== ruleId);
  } else {
    const instruction = ownInstruction(context, ruleId);
    // Throws while the instruction is still in place, so a payment that is about to be made stays
    // on the list. Direct debits have no such frozen time.
    checkNotFrozen(bank, instruction);
    removeInstruction(bank, ruleId);
    noteEnd(bank, instruction);
  }
  return true;
}

const resolvers: Resolvers = {
  Query: {
    paymentRules: (_, __, context) => [
      ...transferRulesOf(context, true),
      ...directDebitsOf(context.bank, currentCustomer(context).id).map((debit) =>
        describeDirectDebit(context.bank, debit),
      ),
    ],
    fpsPaymentRules: (_, __, context) => transferRulesOf(context, false),
  },
  Mutation: {
    updateScheduledPayment(_, { input }, context) {
      const { bank } = context;
      const instruction = ownInstruction(context, input.paymentInstructionDbId);
      // The schedule in the input counts the payments still to come. If the next day and frequency
      // stay the same, the past is added back: after 3 runs with 1 miss, asking for 5 more gives a
      // total of 2 + 5 = 7.
      const timetable = changeTimetable(bank, instruction, input.schedule);
      // Compared here, while `instruction` still holds the old amount and schedule.
      const isMore = paysMore(instruction, input);
      const changed = {
        ...instruction.order,
        // More than was set up for the deleted payee is not theirs any more.
        wasRegistered: instruction.order.wasRegistered && !isMore,
        amount: input.amount.toFixed(),
        description: toMessage(input.description),
      };
      const check = (wanted: Order) => checkLaterPayment(bank, wanted, input.schedule.startDate);
      const order = checkOrConfirm(context, changed, check, input);
      const payee = payeeOf(bank, order);
      const isExpected = payee.isExpected || !(isMore || paysSooner(instruction, input));
      // This compares identity, not content: `confirmPayee` runs only if `checkOrConfirm` returned
      // the very object it was given, so `changed` must not be copied in between.
      if (order === changed) confirmPayee(context, { ...payee, isExpected }, order, input);
      // For a new timetable `misses` is present but undefined, which makes `Object.assign` clear
      // the old count. Leaving the key out would carry old misses into the new schedule.
      return describeInstruction(bank, Object.assign(instruction, timetable, { order }));
    },
    updateInwardEdda(_, { input: { id, fromAccountId, amount } }, context) {
      const debit = directDebitsOf(context.bank, currentCustomer(context).id).find((entry) => entry.id === id);
      if (!debit) throw forbidden('direct debit');
      const account = ownOpenAccount(context.bank, debit.customerId, fromAccountId);
      // With a fixed amount only the account can change. A ceiling can be anything above zero in
      // whole cents, so 0 and 10.005 are both refused.
      const isAllowed = debit.isAmountFixed ? amount.eq(debit.amount) : amount.gt(0) && amount.decimalPlaces() <= 2;
      if (!isAllowed || !isDepositAccount(account)) throw refusal('Invalid');
      // Only a higher ceiling gets here, since a fixed amount must equal the old one. Going from
      // 500 to 500.01 needs the step-up, while 500 or 400 does not. It must come before the debit
      // is written below.
      if (amount.gt(debit.amount)) {
        const [merchant, money] = [debit.toCustomerName, printedMoney(amount, 'HKD')];
        const summary = {
          en: `Let ${merchant} collect up to ${money} each time`,
          zh: `允許 ${merchant} 每次扣賬最多 ${money}`,
        };
        const input = { id, fromAccountId, amount };
        const allowedAuthFactors = lockedLimitFactors(context.bank, debit.customerId);
        requireStepUp(context, { userAction: 'update_scheduled_payment', input, summary }, { allowedAuthFactors });
      }
      return describeDirectDebit(context.bank, Object.assign(debit, { fromAccountId, amount: amount.toFixed() }));
    },
    deleteScheduledPayment: (_, { paymentInstructionDbId }, context) => stop(context, paymentInstructionDbId),
    deleteScheduledFpsPayment: (_, { paymentInstructionDbId }, context) => stop(context, paymentInstructionDbId),
  },
};

/**
 * Transfer instructions are read and edited here, but the seed, closure and due work of this
 * domain cover direct debits alone.
 */
export const paymentRules: Domain = {
  name: 'paymentRules',
  schema: new URL('./schema.graphql', import.meta.url),
  seed: seedDirectDebits,
  closure: {
    close({ state }, customerId) {
      state.directDebits = state.directDebits.filter((debit) => debit.customerId !== customerId);
    },
  },
  dependents: directDebitsOn,
  *listedNames(bank, customerId) {
    for (const { order } of instructionsOf(bank, customerId))
      yield { name: nameFor(bank, customerId, order.recipient), addressKey: keyOf(order.identifier) };
    // A direct debit has no payee identifier, so its own id serves as the key and two debits of
    // one merchant stay separate.
    for (const { id, toCustomerName: name } of directDebitsOf(bank, customerId))
      yield { name, addressKey: `directDebit ${id}` };
  },
  dueWork: dueCollections,
  scenarios: [
    {
      name: 'direct-debit',
      group: 'Money',
      description: 'Merchants that may collect whenever they bill do so now.',
      apply: (bank, { id }) => collectAdHoc(bank, id),
    },
  ],
  resolvers,
};
