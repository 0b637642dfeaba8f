import { findActivity } from '../../activities/activities.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Context, Domain } from '../../frame/domain.ts';
import { DAY, later } from '../../frame/time.ts';
import { isRepaidSince } from '../billing.ts';
import { findLiveCreditAccount, ownCreditAccount } from '../creditAccounts.ts';
import { addRule, deleteRule, ownRule, updateRule } from './orders.ts';
import { activeRulesOf, MAX_ACTIVE_RULES, rulesOf, rulesPaidFrom } from './rules.ts';
import { dueRepayments } from './runs.ts';
import { seedRules } from './seed.ts';

const SPENT_RULES_STAY = 90 * DAY;

const ownRules = (context: Context) =>
  rulesOf(context.bank, findLiveCreditAccount(context.bank, currentCustomer(context).id)?.id);

export const repayments: Domain = {
  name: 'repayments',
  schema: new URL('./schema.graphql', import.meta.url),
  seed: seedRules,
  dependents: rulesPaidFrom,
  dueWork: dueRepayments,
  resolvers: {
    Query: {
      recurringRepayments(_, __, context) {
        const since = later(context.bank.clock.now(), -SPENT_RULES_STAY);
        return ownRules(context).filter(({ nextRunDate, startDate }) => nextRunDate || startDate > since);
      },
      recurringRepaymentSummary(_, { accountId }, context) {
        const { id } = ownCreditAccount(context.bank, currentCustomer(context).id, accountId);
        return { activeCount: activeRulesOf(context.bank, id).length, maxCount: MAX_ACTIVE_RULES };
      },
      repaymentOfRequest: (_, { requestId }, context) => ownRules(context).find((rule) => rule.requestId === requestId),
    },
    Mutation: {
      addRecurringRepayment: (_, { input }, context) => addRule(context, input),
      updateRecurringRepayment: (_, { id, input }, context) =>
        updateRule(context.bank, ownRule(context.bank, currentCustomer(context).id, id), input),
      deleteRecurringRepayment(_, { id }, context) {
        deleteRule(context.bank, ownRule(context.bank, currentCustomer(context).id, id));
        return true;
      },
    },
    RecurringRepayment: {
      currency: () => 'HKD',
      lastRun({ lastRun, toAccount }, _, { bank }) {
        const activity = findActivity(bank, lastRun?.activityId);
        if (!activity) return null;
        const { timestamp: at, amount, status, originalId: transactionId } = activity;
        const account = bank.state.creditAccounts.find(({ id }) => id === toAccount);
        const isSettled = () => !account || isRepaidSince(bank, account, at, amount);
        return { at, amount, status, transactionId, failure: lastRun?.failure, isSettled };
      },
    },
  },
};
