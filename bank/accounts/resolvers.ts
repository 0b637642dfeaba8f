import { balanceOf } from '../activities/ledger.ts';
import { languageOf } from '../content/DomainContent.ts';
import { ownMoneyOnCredit } from '../credit/creditAccounts.ts';
import { type Customer, currentCustomer } from '../customer/customer.ts';
import { forbidden } from '../frame/BankError.ts';
import type { Context, Resolvers } from '../frame/domain.ts';
import type { AccountFilter } from '../frame/schema.generated.ts';
import { firstOfMonth } from '../frame/time.ts';
import { worthInHkd } from '../fx/market.ts';
import { describeDependents } from '../offboarding/endings.ts';
import { OWN_BANK_CODE, OWN_BRANCH_CODE } from '../payments/payees/banks.ts';
import {
  type Account,
  type AccountKind,
  accountsOf,
  findMainAccount,
  isDepositAccount,
  ownAccount,
  savingsOf,
  totalInHkd,
} from './accounts.ts';
import { monthlyAverageBalances } from './averageBalances.ts';
import { goalMutations, goalOfRequest } from './goalOrders.ts';
import { endingOf } from './goals.ts';
import { earnsInterest, INTEREST_RATE_TIERS, interestSince } from './interest.ts';
import { missionBonusOf, payrollSummaryOf } from './missions.ts';
import { savingRuleMutations } from './savingRuleOrders.ts';
import { nextRunDate, type SavingRule, savingRulesOf } from './savingRules.ts';

const listOf =
  (kind: AccountKind) =>
  (customer: Customer, { filter }: { filter?: AccountFilter | null }, { bank }: Context) =>
    accountsOf(bank, customer.id, kind).filter(({ status }) => filter?.statuses?.includes(status) ?? true);

const balance = ({ id }: Customer, _: unknown, { bank }: Context) =>
  totalInHkd(bank, savingsOf(bank, id)).plus(ownMoneyOnCredit(bank, id));

const balanceFields = {
  totalBalanceInHKD: (account: Account, _: unknown, { bank }: Context) => totalInHkd(bank, [account]),
  currencyBalances: (account: Account, _: unknown, { bank }: Context) =>
    account.currencies.map((currencyCode) => {
      const amount = balanceOf(bank, account.id, currencyCode);
      return {
        id: `${account.id}-${currencyCode}`,
        currencyCode,
        balance: amount,
        balanceHkdEquivalent: worthInHkd(bank, amount, currencyCode),
        interestEarnedCurrentMonth: () =>
          earnsInterest(account) ? interestSince(bank, account.id, currencyCode, bank.state.interestMonth) : null,
      };
    }),
};

function ownDepositAccount(context: Context, accountId: string): Account {
  const account = ownAccount(context.bank, currentCustomer(context).id, accountId);
  if (!isDepositAccount(account)) throw forbidden('deposit account');
  return account;
}

declare module '../frame/domain.ts' {
  interface Sources {
    DepositAccount: Account;
    MainAccount: Account;
    SubAccount: Account;
    ZuzuvOvuvAccount: Account;
    BonusInterestAccount: Account;
    SavingRule: SavingRule;
    AccountRuleList: { accountId: string; savingRules: SavingRule[] };
  }
}

export const resolvers: Resolvers = {
  Mutation: { ...goalMutations, ...savingRuleMutations },
  Query: {
    goalOfRequest: (_, { requestId }, context) => goalOfRequest(context.bank, currentCustomer(context).id, requestId),
    depositAccount: (_, { filter }, context) => ownDepositAccount(context, filter.id),
    savingRules(_, __, context) {
      const customer = currentCustomer(context);
      return context.bank.state.savingRules.filter(({ customerId }) => customerId === customer.id);
    },
    accountRuleList(_, { accountId }, context) {
      const { id } = ownDepositAccount(context, accountId);
      return { accountId: id, savingRules: savingRulesOf(context.bank, id) };
    },
  },
  Customer: {
    mainAccount: (customer, _, { bank }) => findMainAccount(bank, customer.id),
    subAccounts: listOf('goal'),
    zuzuvOvuvAccounts: listOf('locked'),
    bonusInterestAccounts: listOf('bonusInterest'),
    balance,
    aggregatedBalanceInHKD: balance,
    balanceTimestamp: (_, __, { bank }) => bank.clock.now().toISOString(),
    interestRateTiers: () => INTEREST_RATE_TIERS,
    missionBonus: ({ id }, _, { bank }) => missionBonusOf(bank, id, firstOfMonth(bank.clock.today())),
    payrollSummary: ({ id }, _, { bank }) => payrollSummaryOf(bank, id),
    wholeHistoryMonthlyAverageBalances: ({ id }, _, { bank }) => ({
      monthlyAverageBalances: monthlyAverageBalances(bank, id),
    }),
  },
  DepositAccount: {
    __resolveType: ({ kind }) => (kind === 'main' ? 'MainAccount' : 'SubAccount'),
  },
  MainAccount: {
    ...balanceFields,
    bankCode: () => OWN_BANK_CODE,
    branchCode: () => OWN_BRANCH_CODE,
    enabledDenominations: (account) => account.currencies,
  },
  SubAccount: {
    ...balanceFields,
    avatar: (goal, _, { origin }) => (goal.kind === 'goal' && goal.photo ? `${origin}/static/${goal.photo}` : null),
    rules: ({ id }, _, { bank }) => savingRulesOf(bank, id),
    dependents: (goal, { locale }, { bank }) => describeDependents(bank, endingOf(bank, goal), languageOf(locale)),
  },
  ZuzuvOvuvAccount: balanceFields,
  BonusInterestAccount: balanceFields,
  SavingRuleReceipt: {
    rule: ({ ruleId }, _, { bank }) => bank.state.savingRules.find(({ id }) => id === ruleId),
  },
  SavingRule: {
    nextRunDate,
    fromAccount: ({ fromAccountId }, _, context) => ownDepositAccount(context, fromAccountId),
    toAccount: ({ toAccountId }, _, context) => ownDepositAccount(context, toAccountId),
  },
};
