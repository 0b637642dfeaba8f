/*
 * Gives some of the cast investment cash accounts and answers the balance query for the current
 * customer. The query takes the customer's first such account and works out, for each of its
 * currencies, the money free to spend, the total and its worth in Hong Kong dollars.
 */
import { accountsOf, openAccount } from '../accounts/accounts.ts';
import { fundFromOtherBank } from '../accounts/transfers.ts';
import { balanceOf, heldOn } from '../activities/ledger.ts';
import { CAST, type CastName } from '../customer/cast.ts';
import { type Customer, currentCustomer } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import type { Domain } from '../frame/domain.ts';
import { daysAgo } from '../frame/seeding.ts';
import { worthInHkd } from '../fx/market.ts';

/**
 * Gives undefined for a customer without such an account, which investmentBalance turns into null.
 */
const cashAccountOf = (bank: Bank, customer: Customer) => accountsOf(bank, customer.id, 'investmentCash')[0];

function seedInvestor(bank: Bank, name: CastName, hkd: string, usd: string) {
  const account = openAccount(bank, CAST[name].id, ['HKD', 'USD'], { kind: 'investmentCash' });
  daysAgo(bank, 220, () => {
    fundFromOtherBank(bank, account, 'HKD', hkd);
    fundFromOtherBank(bank, account, 'USD', usd);
  });
}

function investmentBalance(bank: Bank, customer: Customer) {
  const account = cashAccountOf(bank, customer);
  if (!account) return null;
  const balances = account.currencies.map((currency) => {
    const buyingPower = balanceOf(bank, account.id, currency);
    // Held money is added back: 900 free and 100 held make a buying power of 900 and a total of
    // 1000. The worth in HKD follows the total.
    const total = buyingPower.plus(heldOn(bank, account.id, currency));
    return {
      primaryCurrency: currency,
      balanceCurrency: currency,
      buyingPower,
      total,
      hkdEquivalent: worthInHkd(bank, total, currency),
    };
  });
  return { tmAccountId: account.id, balances };
}

export const investments: Domain = {
  name: 'investments',
  schema: new URL('./schema.graphql', import.meta.url),
  seed(bank) {
    seedInvestor(bank, 'ada', '20000', '8000');
    seedInvestor(bank, 'carmen', '350000', '42000');
    // Opened in one currency and not funded here, unlike the two above.
    openAccount(bank, CAST.frankie.id, ['HKD'], { kind: 'investmentCash' });
  },
  resolvers: {
    Query: {
      investmentBalanceV2: (_, __, context) => investmentBalance(context.bank, currentCustomer(context)),
    },
  },
};
