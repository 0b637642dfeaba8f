import { Decimal } from 'decimal.js';
import { executePayment } from '../activities/executePayment.ts';
import { currentCustomer } from '../customer/customer.ts';
import { BankError, forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Resolvers } from '../frame/domain.ts';
import type { UpdateGoalAccountInput } from '../frame/schema.generated.ts';
import { dayOf, endOfDay, later, SECOND } from '../frame/time.ts';
import { settleDependents } from '../offboarding/endings.ts';
import { rememberListedNames } from '../payments/payees/knownNames.ts';
import {
  type Account,
  AccountStatus,
  accountsOf,
  type Goal,
  mainAccountOf,
  openAccount,
  ownAccount,
} from './accounts.ts';
import { endingOf } from './goals.ts';
import { addSavingRule, checkTerms, isAmount } from './savingRuleOrders.ts';
import { removeSavingRulesOf, saveUntil } from './savingRules.ts';

const MAX_GOALS = 5;
const MAX_NAME_LENGTH = 20;
const DEFAULT_PATTERN = 'Circle1';
const CLOSING_TIME = 2 * SECOND;

const refusal = (reason: string) => new BankError('ERR_DEP_GOAL_001', 'The goal is not possible.', { reason });

function ownGoal(bank: Bank, customerId: string, id: string): Account & Goal {
  const goal = ownAccount(bank, customerId, id);
  if (goal.kind !== 'goal') throw forbidden('goal');
  return goal;
}

function openGoal(bank: Bank, customerId: string, id: string) {
  const goal = ownGoal(bank, customerId, id);
  if (goal.status !== AccountStatus.Open) throw refusal('NOT_OPEN');
  return goal;
}

/** A goal may keep a date that has passed, but not be given one. */
function checkedDetails(bank: Bank, input: Omit<UpdateGoalAccountInput, 'id'> & { name: string }, before?: Goal) {
  const { targetAmount, goalEndDate } = input;
  const name = input.name.trim();
  if (!name || [...name].length > MAX_NAME_LENGTH) throw refusal('NAME');
  if (targetAmount && !isAmount(targetAmount)) throw refusal('TARGET_AMOUNT');
  const lastDay = goalEndDate && endOfDay(dayOf(goalEndDate));
  if (lastDay && lastDay !== before?.goalEndDate && dayOf(lastDay) <= bank.clock.today()) throw refusal('END_DATE');
  return {
    name,
    backgroundPattern: input.backgroundPattern ?? DEFAULT_PATTERN,
    targetAmount: targetAmount?.toFixed(),
    goalEndDate: lastDay ?? undefined,
  };
}

export const goalOfRequest = (bank: Bank, customerId: string, requestId: string) =>
  accountsOf(bank, customerId).find((goal) => goal.kind === 'goal' && goal.requestId === requestId);

export const goalMutations: Resolvers['Mutation'] = {
  async createGoal(_, { input }, context) {
    const { requestId, savingRule } = input;
    const { id } = await executePayment(context, {
      operation: 'createGoal',
      requestId,
      amount: input.targetAmount ?? null,
      knownRefusal: () => refusal('DECLINED'),
      execute({ bank, customer, pending }) {
        mainAccountOf(bank, customer.id);
        const held = accountsOf(bank, customer.id, 'goal').filter(({ status }) => status !== AccountStatus.Closed);
        if (held.length >= MAX_GOALS) throw refusal('TOO_MANY');
        const details = checkedDetails(bank, input);
        if (savingRule) checkTerms(bank, customer.id, savingRule);

        const goal = openAccount(bank, customer.id, ['HKD'], {
          kind: 'goal',
          ...details,
          requestId,
          settlesAt: pending?.until,
          isRejected: pending?.isRejected,
        });
        if (savingRule) addSavingRule(bank, customer.id, goal.id, savingRule);
        if (pending) goal.status = AccountStatus.Pending;
        else bank.publish(customer.id, 'SubAccountCreatedEvent', { id: goal.id });
        return { id: goal.id };
      },
    });
    return ownGoal(context.bank, currentCustomer(context).id, id);
  },

  updateGoalAccount(_, { input }, context) {
    const { bank } = context;
    const goal = openGoal(bank, currentCustomer(context).id, input.id);
    const { targetAmount } = goal;
    const kept = { ...goal, targetAmount: targetAmount ? new Decimal(targetAmount) : null };
    const details = checkedDetails(bank, { ...kept, ...input, name: input.name ?? goal.name }, goal);
    const { goalEndDate } = details;
    rememberListedNames(bank, goal.customerId);
    if (details.name !== goal.name) {
      const until = bank.clock.now().toISOString();
      goal.formerNames = [...(goal.formerNames ?? []), { name: goal.name, until }];
    }
    if (goalEndDate !== goal.goalEndDate) saveUntil(bank, goal.id, goalEndDate && dayOf(goalEndDate));
    return Object.assign(goal, details);
  },

  async closeGoal(_, { input: { id, requestId } }, context) {
    await executePayment(context, {
      operation: 'closeGoal',
      requestId,
      amount: null,
      knownRefusal: () => refusal('DECLINED'),
      execute({ bank, customer }) {
        const goal = openGoal(bank, customer.id, id);
        settleDependents(bank, endingOf(bank, goal));
        removeSavingRulesOf(bank, id);
        goal.status = AccountStatus.PendingClosure;
        goal.settlesAt = later(bank.clock.now(), CLOSING_TIME);
        return { id };
      },
    });
    return ownGoal(context.bank, currentCustomer(context).id, id);
  },
};
