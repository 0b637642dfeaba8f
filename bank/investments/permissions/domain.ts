import { CAST } from '../../customer/cast.ts';
import type { Domain } from '../../frame/domain.ts';
import { enable } from './enabledProducts.ts';
import { blocksOf } from './permissions.ts';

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
    bank.state.enabledInvestmentProducts = {};
    enable(bank, CAST.ada.id, ['DIGITAL_ASSET', 'SINGLE_FUNDS']);
    enable(bank, CAST.carmen.id, ['CRYPTO_ETF', 'DERIVATIVES', 'DIGITAL_ASSET', 'SINGLE_FUNDS']);
  },
  resolvers: {
    Customer: {
      investmentPermissionBlocks: (customer, _, { bank }) => blocksOf(bank, customer),
    },
  },
};
