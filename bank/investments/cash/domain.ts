/*
 * Opens the seeded customers' investment cash accounts and answers the balance query. Seeding
 * fills the bank state that the balance calculation later reads, and the query hands each chosen
 * currency to `cashBalanceOf`.
 */
import { openAccount } from '../../accounts/accounts.ts';
import { fundFromOtherBank } from '../../accounts/transfers.ts';
import { CAST, type CastName } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Domain } from '../../frame/domain.ts';
import { daysAgo } from '../../frame/seeding.ts';
import { cashBalanceOf, findCashAccount } from './cashAccount.ts';

function seedInvestor(bank: Bank, name: CastName, hkd: string, usd: string) {
  const account = openAccount(bank, CAST[name].id, ['HKD', 'USD'], { kind: 'investmentCash' });
  // The deposits are made as of 220 days ago, though the account is opened outside this callback.
  daysAgo(bank, 220, () => {
    fundFromOtherBank(bank, account, 'HKD', hkd);
    fundFromOtherBank(bank, account, 'USD', usd);
  });
}

export const investmentCash: Domain = {
  name: 'investmentCash',
  schema: new URL('./schema.graphql', import.meta.url),
  seed(bank) {
    // The balance calculation filters this list, so it must exist even when no sale is awaiting
    // payment.
    bank.state.unsettledCash = [];
    seedInvestor(bank, 'ada', '20000', '8000');
    seedInvestor(bank, 'carmen', '350000', '42000');
    openAccount(bank, CAST.frankie.id, ['HKD', 'USD'], { kind: 'investmentCash' });
  },
  resolvers: {
    Query: {
      investmentBalanceV2(_, { input }, context) {
        const account = findCashAccount(context.bank, currentCustomer(context).id);
        if (!account) return null;
        // Without a currency in the input, all of the account's currencies are answered. Asking an
        // HKD and USD account for USD gives one balance; a currency it lacks gives an empty list.
        const currencies = account.currencies.filter((currency) => !input?.currency || currency === input.currency);
        const balances = currencies.map((currency) => cashBalanceOf(context.bank, account, currency));
        return { tmAccountId: account.id, balances };
      },
    },
  },
};
