import { randomUUID } from 'node:crypto';
import type { Decimal } from 'decimal.js';
import { executePayment } from '../activities/executePayment.ts';
import { BankError, forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context, Resolvers } from '../frame/domain.ts';
import { nothingLeftOf } from '../frame/executeOnce.ts';
import type { SavingRuleTerms } from '../frame/schema.generated.ts';
import { rememberListedNames } from '../payments/payees/knownNames.ts';
import { isDepositAccount, ownOpenAccount } from './accounts.ts';
import type { SavingRule } from './savingRules.ts';
import { nextRunDate } from './savingRules.ts';

const LARGEST_AMOUNT = '999999999.99';

const ruleRefusal = (reason: string) =>
  new BankError('ERR_DEP_RULE_001', 'The saving rule is not possible.', { reason });

export const isAmount = (amount: Decimal) => amount.gt(0) && amount.lte(LARGEST_AMOUNT) && amount.decimalPlaces() <= 2;

function checkUsable(bank: Bank, customerId: string, accountId: string) {
  if (!isDepositAccount(ownOpenAccount(bank, customerId, accountId))) throw forbidden('deposit account');
}

export function checkTerms(bank: Bank, customerId: string, terms: SavingRuleTerms, keepsSchedule = false): void {
  checkUsable(bank, customerId, terms.fromAccountId);
  if (!isAmount(terms.amount)) throw ruleRefusal('AMOUNT');
  if (!keepsSchedule && terms.startDate <= bank.clock.today()) throw ruleRefusal('START_DATE');
  if (terms.endDate && terms.endDate < terms.startDate) throw ruleRefusal('END_DATE');
}

/** For terms that have been checked. */
export function addSavingRule(bank: Bank, customerId: string, toAccountId: string, terms: SavingRuleTerms): SavingRule {
  const rule: SavingRule = {
    ...terms,
    id: randomUUID(),
    customerId,
    toAccountId,
    amount: terms.amount.toFixed(),
    endDate: terms.endDate ?? undefined,
    currency: 'HKD',
    status: 'ACTIVE',
    runs: 0,
  };
  bank.state.savingRules.push(rule);
  return rule;
}

function ownRule(bank: Bank, customerId: string, id: string): SavingRule {
  const rule = bank.state.savingRules.find((stored) => stored.id === id);
  if (!rule) throw new BankError('ERR_DEP_RULE_002', 'The saving rule has ended or was removed.');
  if (rule.customerId !== customerId) throw forbidden('saving rule');
  return rule;
}

function order(
  context: Context,
  operation: string,
  requestId: string,
  work: (bank: Bank, customerId: string) => SavingRule,
) {
  return executePayment(context, {
    operation,
    requestId,
    amount: null,
    knownRefusal: () => ruleRefusal('DECLINED'),
    execute: ({ bank, customer }) => ({ ruleId: work(bank, customer.id).id }),
  });
}

export const savingRuleMutations: Resolvers['Mutation'] = {
  async createSavingRule(_, { input: { requestId, toAccountId, terms } }, context) {
    const receipt = await order(context, 'createSavingRule', requestId, (bank, customerId) => {
      checkUsable(bank, customerId, toAccountId);
      checkTerms(bank, customerId, terms);
      if (terms.fromAccountId === toAccountId) throw ruleRefusal('SAME_ACCOUNT');
      return addSavingRule(bank, customerId, toAccountId, terms);
    });
    if (!context.bank.state.savingRules.some(({ id }) => id === receipt.ruleId)) throw nothingLeftOf(requestId);
    return receipt;
  },

  updateSavingRule: (_, { input: { requestId, id, terms } }, context) =>
    order(context, 'updateSavingRule', requestId, (bank, customerId) => {
      const rule = ownRule(bank, customerId, id);
      const endDate = terms.endDate ?? rule.endDate;
      const keepsSchedule = terms.frequency === rule.frequency && terms.startDate === nextRunDate(rule);
      checkTerms(bank, customerId, { ...terms, endDate }, keepsSchedule);
      if (terms.fromAccountId === rule.toAccountId) throw ruleRefusal('SAME_ACCOUNT');
      const { startDate, runs } = keepsSchedule ? rule : { ...terms, runs: 0 };
      return Object.assign(rule, terms, { amount: terms.amount.toFixed(), startDate, runs, endDate });
    }),

  removeSavingRule: (_, { input: { requestId, id } }, context) =>
    order(context, 'removeSavingRule', requestId, (bank, customerId) => {
      const rule = ownRule(bank, customerId, id);
      rememberListedNames(bank, customerId);
      bank.state.savingRules = bank.state.savingRules.filter((other) => other !== rule);
      return rule;
    }),
};
