import { CAST } from '../../customer/cast.ts';
import type { Domain } from '../../frame/domain.ts';
import { enable } from './enabledProducts.ts';
import { blocksOf } from './permissions.ts';

export const investmentPermissions: Domain = {
  name: 'investmentPermissions',
  schema: new URL('./schema.graphql', import.meta.url),
  seed(bank) {
    bank.state.enabledInvestmentProducts = {};
    bank.state.revokedInvestmentConsents = {};
    enable(bank, CAST.ada.id, ['DIGITAL_ASSET', 'SINGLE_FUNDS']);
    enable(bank, CAST.carmen.id, ['CRYPTO_ETF', 'DERIVATIVES', 'DIGITAL_ASSET', 'SINGLE_FUNDS']);
  },
  resolvers: {
    Customer: {
      investmentPermissionBlocks: (customer, _, { bank }) => blocksOf(bank, customer),
    },
  },
};
