/*
 * Joins the investment permissions to the bank: it seeds the enabled products, hands over the due
 * work that ends open purchases, and answers what blocks a customer. The resolvers only read; the
 * rules themselves are in permissions.ts.
 */
import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Domain } from '../../frame/domain.ts';
import { readinessOf } from '../../trading/virtualAssets/readiness.ts';
import { findInstrument } from '../instruments/catalogue.ts';
import { activeInvestmentAccountOf } from '../signUp/investmentAccounts.ts';
import { enable } from './enabledProducts.ts';
import { dueEndsOfBuying } from './endOfBuying.ts';
import { blocksAgainst, blocksOf } from './permissions.ts';

declare module '../../frame/events.ts' {
  interface EventPayloads {
    /** The account, its permissions or its documents have changed. */
    InvestmentAccountUpdatedEvent: object;
  }
}

export const investmentPermissions: Domain = {
  name: 'investmentPermissions',
  schema: new URL('./schema.graphql', import.meta.url),
  seed(bank) {
    // Has to come first, since `enable` looks customers up in this record.
    bank.state.enabledInvestmentProducts = {};
    enable(bank, CAST.ada.id, ['DIGITAL_ASSET', 'SINGLE_FUNDS']);
    enable(bank, CAST.carmen.id, ['CRYPTO_ETF', 'DERIVATIVES', 'DIGITAL_ASSET', 'SINGLE_FUNDS']);
  },
  dueWork: dueEndsOfBuying,
  resolvers: {
    Query: {
      productPermissions(_, { input: { ric } }, context) {
        const { bank } = context;
        const customer = currentCustomer(context);
        // Null says that there is no active account, unlike an empty `blocks`, which says that
        // nothing stands in the way.
        if (!activeInvestmentAccountOf(bank, customer.id)) return { BUY: null, SELL: null };
        // Matches both `VA_SPOT_ETF` and `VA_DERIVATIVES_ETF`; an unknown ric or an ETF without a
        // type asks for nothing.
        const asksForExperience = findInstrument(ric)?.etfTypeByKiv?.startsWith('VA_') ?? false;
        // An answer of no counts as answered; only null does not.
        const hasAnswered = readinessOf(bank, customer.id).hasTradingExperience !== null;
        const permissionFor = (side: 'BUY' | 'SELL') => ({
          blocks: blocksAgainst(bank, customer, { side, ric }),
          needsTradingExperience: side === 'BUY' && asksForExperience && !hasAnswered,
        });
        return { BUY: permissionFor('BUY'), SELL: permissionFor('SELL') };
      },
    },
    Customer: {
      investmentPermissionBlocks: (customer, _, { bank }) => blocksOf(bank, customer),
    },
  },
};
