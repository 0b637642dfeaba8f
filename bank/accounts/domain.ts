import { balanceOf } from '../activities/ledger.ts';
import type { Customer } from '../customer/customer.ts';
import { printedMoney } from '../documents/printed.ts';
import type { Bank } from '../frame/bank.ts';
import type { Domain, Scenario } from '../frame/domain.ts';
import { notify } from '../notifications/notify.ts';
import { receivedWording } from '../payments/transfers/notifications.ts';
import { AccountStatus, accountsOf, findMainAccount } from './accounts.ts';
import { dueGoals } from './goals.ts';
import { dueInterest } from './interest.ts';
import { dueLateMoney } from './lateMoney.ts';
import { missionInterest } from './missions.ts';
import { resolvers } from './resolvers.ts';
import { dueSavingRules, listedGoals, removeSavingRulesOf } from './savingRules.ts';
import { seed } from './seed.ts';
import { texts } from './texts.ts';
import { payToOtherBank, receiveFromOtherBank } from './transfers.ts';

const LOW_BALANCE = '50';
const TOP_UP = '500000';

function receiveWithNotice(
  bank: Bank,
  { id }: Customer,
  money: { amount: string; name: string; category?: string },
): void {
  const main = findMainAccount(bank, id);
  if (!main) return;
  const { originalId: transactionId } = receiveFromOtherBank(bank, main, money);
  const wording = receivedWording(money.name, printedMoney(money.amount, 'HKD'));
  notify(bank, id, 'PAYMENT_TRANSACTION', { ...wording, data: { transactionId } });
}

const scenarios: Scenario[] = [
  {
    name: 'low-balance',
    group: 'Money',
    description: 'Pays out all Hong Kong dollars of the main account but 50.',
    apply(bank, customer) {
      const main = findMainAccount(bank, customer.id);
      const amount = main && balanceOf(bank, main.id, 'HKD').minus(LOW_BALANCE);
      if (main && amount?.gt(0)) payToOtherBank(bank, main, { amount });
    },
  },
  {
    name: 'exotic-only',
    group: 'Money',
    description: 'Pays out the main account, which then holds Swiss francs alone. No remittance can start from those.',
    apply(bank, customer) {
      const main = findMainAccount(bank, customer.id);
      if (!main) return;
      for (const currency of main.currencies) {
        const amount = balanceOf(bank, main.id, currency);
        if (amount.gt(0)) payToOtherBank(bank, main, { amount, currency });
      }
      main.currencies = ['CHF'];
      receiveFromOtherBank(bank, main, { amount: '1200', currency: 'CHF' });
    },
  },
  {
    name: 'top-up',
    group: 'Money',
    description: 'HKD 500,000 of new funds arrive from another bank.',
    apply(bank, customer) {
      receiveWithNotice(bank, customer, { amount: TOP_UP, name: `${customer.firstName} ${customer.lastName}` });
    },
  },
  {
    name: 'salary',
    group: 'Money',
    description: 'A salary of HKD 32,000 arrives, which completes the payroll mission.',
    apply(bank, customer) {
      receiveWithNotice(bank, customer, { amount: '32000', name: 'Paper Lantern Studio', category: 'Salary' });
    },
  },
  {
    name: 'goals-settle',
    group: 'Money',
    description: 'Finishes the savings goals that are opening or closing.',
    apply(bank, customer) {
      for (const work of dueGoals(bank, accountsOf(bank, customer.id))) work.run();
    },
  },
];

export const accounts: Domain = {
  name: 'accounts',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  resolvers,
  texts,
  scenarios,
  closure: {
    unpaidRewards(bank, customerId) {
      const main = findMainAccount(bank, customerId);
      return main && missionInterest(bank, main, bank.state.interestMonth, bank.clock.today());
    },
    close(bank, customerId) {
      for (const { id } of accountsOf(bank, customerId)) removeSavingRulesOf(bank, id);
    },
  },
  listedNames: listedGoals,
  dueWork: (bank) => [
    dueInterest(bank),
    ...dueSavingRules(bank),
    ...dueGoals(bank, bank.state.accounts),
    ...bank.state.accounts
      .filter(({ status }) => status === AccountStatus.Closed)
      .flatMap((account) => dueLateMoney(bank, account, account.currencies)),
  ],
};
