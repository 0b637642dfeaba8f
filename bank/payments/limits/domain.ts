/*
 * Serves the customer's daily limits over GraphQL and seeds them for the practice customers. The
 * queries read the limits and today's use from the bank's state, while the one mutation leaves all
 * checking and writing to `updateLimit`. The seed has to create the state before it sets or
 * restricts anything, since the helpers it calls work on that state. The scenarios change the same
 * state for a single customer.
 */
import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Domain } from '../../frame/domain.ts';
import { addDays } from '../../frame/time.ts';
import { hkdPerUnit } from '../../fx/rates.ts';
import { describeLimits, updateLimit } from './limitSettings.ts';
import {
  type LimitCategory,
  limitsOf,
  MAX_LIMITS,
  remainingToday,
  setLimits,
  spendLimits,
  spentToday,
} from './limits.ts';
import { controlsOf, endQuestionnaire, maxLimitsOf, restrict } from './restrictions.ts';

/**
 * The use counts within this one category and is not checked against the limit. Its fresh id
 * belongs to no transaction.
 */
const spend = (bank: Bank, customerId: string, category: LimitCategory, amountInHkd: string) =>
  spendLimits(bank, { id: randomUUID(), customerId, categories: [category], amountInHkd });

function transactionLimitsOf(bank: Bank, customerId: string) {
  const chosen = limitsOf(bank, customerId);
  const spent = (category: LimitCategory) => spentToday(bank, customerId, category);
  // The limit for payees who aren't registered counts within the local one. With a local limit of
  // 80000 the highest is 80000, and with 1000000 it is 200000.
  const maxLimit = Decimal.min(MAX_LIMITS.nonRegisteredPayee, chosen.localTransfer);
  return {
    maxLimits: maxLimitsOf(bank, customerId),
    setLimits: chosen,
    spentLimits: {
      localTransfer: spent('localTransfer'),
      overseasTransfer: spent('overseasTransfer'),
      atm: spent('atm'),
      atmOverseas: spent('atmOverseas'),
      posEcomDebit: spent('posEcomDebit'),
      posEcomDebitNonRecurringCardNotPresent: spent('posEcomDebitNonRecurringCardNotPresent'),
    },
    nonRegisteredPayeeLimits: {
      dailyLimit: Decimal.min(chosen.nonRegisteredPayee, maxLimit),
      spent: spent('nonRegisteredPayee'),
      maxLimit,
      upperBound: maxLimitsOf(bank, customerId).nonRegisteredPayee,
    },
    hkdRates: (['HKD', 'USD', 'CNY'] as const).map((currency) => ({ currency, rate: hkdPerUnit(currency) })),
  };
}

export const limits: Domain = {
  name: 'limits',
  schema: new URL('./schema.graphql', import.meta.url),
  seed(bank) {
    bank.state.limits = { byCustomer: {}, periods: [], uses: [] };
    const usual = { localTransfer: '80000', nonRegisteredPayee: '20000', overseasTransfer: '50000' };
    for (const name of ['ada', 'daniel', 'emily', 'frankie', 'grace', 'henry'] as const) {
      setLimits(bank, CAST[name].id, usual);
    }
    setLimits(bank, CAST.carmen.id, MAX_LIMITS);
    bank.state.limitControls = {};
    restrict(bank, CAST.henry.id, 'qaNotCompletedRestrictionCnid');
    // This merges into what the loop stored, so Ada keeps her transfer limits.
    setLimits(bank, CAST.ada.id, { atm: '20000', posEcomDebit: '40000' });
    const today = bank.clock.today();
    // `getUTCDay` gives 0 on a Sunday, so the period then lasts until the Sunday after. From a
    // Monday it is 7 - 1 = 6 days. A date without a time is read as UTC, so the host's time zone
    // doesn't shift the weekday.
    const sunday = addDays(today, 7 - new Date(today).getUTCDay());
    bank.state.limits.periods = [
      { customerId: CAST.ada.id, category: 'atmOverseas', amount: '5000', startDate: today, endDate: sunday },
    ];
  },
  scenarios: [
    {
      name: 'limit-questionnaire',
      group: 'Money',
      description: 'The local transfer limit is capped until the bank’s questions are answered.',
      apply: (bank, { id }) => restrict(bank, id, 'qaNotCompletedRestriction'),
    },
    {
      name: 'limit-questions-answered',
      group: 'Money',
      description: 'The customer has answered the bank’s questions, which lifts the cap on the local transfer limit.',
      apply: (bank, { id }) => endQuestionnaire(bank, id),
    },
    {
      name: 'limits-spent',
      group: 'Money',
      description: 'Today’s transfer limits are used up.',
      apply(bank, { id }) {
        for (const category of ['localTransfer', 'nonRegisteredPayee', 'overseasTransfer'] as const) {
          // A limit lowered after money was sent can leave less than nothing. Without the floor of
          // 0 a negative use would be stored and free part of the limit again.
          spend(bank, id, category, Decimal.max(remainingToday(bank, id, category), 0).toFixed());
        }
      },
    },
  ],
  resolvers: {
    Query: {
      transactionLimits: (_, __, context) => transactionLimitsOf(context.bank, currentCustomer(context).id),
      transactionLimitsV3: (_, __, context) => describeLimits(context.bank, currentCustomer(context).id),
      getLimitSettingLock: (_, __, context) => ({
        isTransferLimitAdjustmentAllowed: !controlsOf(context.bank, currentCustomer(context).id).isLocked,
      }),
    },
    Mutation: {
      // A refusal or a missing step-up leaves as an error, so the answer is only ever true.
      updateTransactionLimitV3(_, { input }, context) {
        updateLimit(context, input);
        return true;
      },
    },
  },
};
