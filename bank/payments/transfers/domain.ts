/*
 * Wires the transfers into the bank: it seeds their state, answers the queries and mutations, and
 * hands over the work that falls due. A client first prepares a payment, by account or by proxy,
 * to learn who would be paid, and then submits it through one of three mutations that share
 * submitPayment. Payments for later days live in bank.state.paymentInstructions, which dueWork
 * reads and closure empties for a customer who leaves.
 */
import { randomUUID } from 'node:crypto';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Domain, Resolvers } from '../../frame/domain.ts';
import type { PaymentScheduleInput } from '../../frame/schema.generated.ts';
import { addDays } from '../../frame/time.ts';
import { findBank } from '../payees/banks.ts';
import { isOwnAccount, isSuspiciousAccount, lookUp } from '../payees/directory.ts';
import { forgetHolders } from '../payees/holders.ts';
import { checkIdentifier, type Identifier } from '../payees/identifiers.ts';
import { OUTSIDERS } from '../payees/outsiders.ts';
import { isRegisteredPayee, ownPayee } from '../payees/payees.ts';
import { refusal } from '../refusal.ts';
import {
  acceptHolder,
  addInstruction,
  dueInstructions,
  instructionsOf,
  instructionsOn,
  removeInstruction,
} from './instructions.ts';
import { currenciesFor } from './orders.ts';
import { duePayments } from './pay.ts';
import { checkHolder, findRecipient, forgetChosenBanks, lookUpProxy, payeeKeyOf } from './proxyLookups.ts';
import { railScenarios, rtgsFeeOf } from './rails.ts';
import { ownPosting, submitPayment } from './submitPayment.ts';

/**
 * The empty lists must be in place before the plans at the end, because addInstruction pushes onto
 * paymentInstructions.
 */
function seed(bank: Bank) {
  bank.state.fpsRailColour = 'GREEN';
  bank.state.payments = [];
  bank.state.paymentInstructions = [];
  bank.state.instructionsEndedUnpaid = [];
  bank.state.paymentPostings = {};
  bank.state.proxyLookups = [];
  bank.state.paidAtDefaultBank = [];
  bank.state.payeeKeySecret = randomUUID();

  const customerId = CAST.ada.id;
  const inDays = (days: number) => addDays(bank.clock.today(), days);
  // Goes straight to addInstruction, so neither checkSchedule nor a step-up applies to seeded
  // plans. The money comes from the customer's main account, in HKD.
  function plan(identifier: Identifier, amount: string, description: string, schedule: PaymentScheduleInput) {
    const fromAccountId = mainAccountOf(bank, customerId).id;
    const recipient = findRecipient(bank, identifier);
    const order = { customerId, fromAccountId, identifier, recipient, amount, description, currency: 'HKD' } as const;
    addInstruction(bank, order, schedule);
  }
  // With a frequency and neither an end date nor a number of payments, this one goes on month
  // after month. The next has no frequency, so it is paid once, 20 days from the seeding.
  plan({ email: 'meiling.chan@example.com' }, '5000', 'For home', { startDate: inDays(12), frequency: 'MONTHLY' });
  plan(OUTSIDERS.teacher.proxies[0] ?? {}, '1800', 'Piano lessons', { startDate: inDays(20) });
}

const resolvers: Resolvers = {
  Query: {
    paymentRailStatus: (_, __, { bank }) => ({ colorCode: bank.state.fpsRailColour }),
    bankFpsStatusByBankCodeV2(_, { bankCode }) {
      const clearingBank = findBank(bankCode);
      // An unknown bank code is refused, so a client never mistakes it for a bank that isn't
      // real-time.
      if (!clearingBank) throw refusal('PayeeNotFound');
      return { fpsReceiptModeIsRealTime: clearingBank.isRealTime };
    },
    customerPosting: (_, { requestId }, context) => ownPosting(context, requestId),
    fpsCustomerPosting: (_, { requestId }, context) => ownPosting(context, requestId),
  },
  Mutation: {
    checkSuspiciousBank: (_, { input }) => ({ isSuspicious: isSuspiciousAccount(input) }),
    prepareBankPayment(_, { input: { payeeId, bankAccount, acceptsNewHolder } }, context) {
      const { id } = currentCustomer(context);
      // Called for its check alone; the result isn't used.
      if (payeeId) ownPayee(context.bank, id, payeeId);
      const identifier = { account: bankAccount };
      // Accepting comes before the check, so that checkHolder runs after the new holder has been
      // remembered.
      if (acceptsNewHolder) acceptHolder(context.bank, id, identifier);
      checkHolder(context.bank, id, identifier);
      // Finding nobody is no refusal here: the answer then has an empty list of currencies.
      const recipient = lookUp(context.bank, identifier);
      return {
        kivMyself: isOwnAccount(id, recipient),
        isRegisteredPayee: isRegisteredPayee(context.bank, id, identifier),
        currencies: recipient ? currenciesFor(context.bank, recipient, identifier) : [],
        payeeKey: payeeKeyOf(context.bank, id, bankAccount),
      };
    },
    preparePayment(_, { input: { payeeId, identifier, bankCode, acceptsNewHolder } }, context) {
      const { id } = currentCustomer(context);
      if (payeeId) ownPayee(context.bank, id, payeeId);
      // Only proxies are prepared here; an account number goes through prepareBankPayment.
      if (identifier.account) throw refusal('Invalid');
      const proxy = checkIdentifier(identifier);
      if (acceptsNewHolder) acceptHolder(context.bank, id, proxy);
      return lookUpProxy(context.bank, id, proxy, bankCode ?? undefined);
    },
    // Any currency but USD costs 0, whatever the amount.
    calculateRtgsFees: (_, { input }) => ({ rtgsFeeAmount: input.currency === 'USD' ? rtgsFeeOf(input.amount) : 0 }),
    makePayment: (_, { input }, context) => submitPayment(context, input),
    executeFpsPayment: (_, { input }, context) => submitPayment(context, input),
    executeRtgsPayment: (_, { input }, context) => submitPayment(context, input),
  },
};

export const transfers: Domain = {
  name: 'transfers',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  resolvers,
  scenarios: railScenarios,
  closure: {
    close(bank, customerId) {
      // removeInstruction replaces the list in the state while this loop walks its own filtered
      // copy, so no instruction is skipped. These removals aren't noted as ended unpaid, unlike
      // those in instructionsOn.
      for (const { id } of instructionsOf(bank, customerId)) removeInstruction(bank, id);
      forgetChosenBanks(bank, customerId);
      forgetHolders(bank, customerId);
    },
  },
  dependents: instructionsOn,
  // Spreading runs both generators to their end before any work starts, so a run that removes an
  // instruction can't disturb the walk over the list.
  dueWork: (bank) => [...duePayments(bank), ...dueInstructions(bank)],
};
