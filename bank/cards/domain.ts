import { CAST, CAST_NAMES } from '../customer/cast.ts';
import { currentCustomer } from '../customer/customer.ts';
import type { Domain } from '../frame/domain.ts';
import { answerWalletVerification, mainCardOf, pendingDevicesOf, requestProvisioning } from './cards.ts';

export const cards: Domain = {
  name: 'cards',
  schema: new URL('./schema.graphql', import.meta.url),
  seed(bank) {
    bank.state.cards = CAST_NAMES.filter((name) => name !== 'iris').map((name, position) => ({
      id: `card-${name}`,
      customerId: CAST[name].id,
      last4: String(4801 + position),
      walletDevices: [],
    }));
    requestProvisioning(bank, CAST.grace.id, 'Grace’s watch');
  },
  resolvers: {
    Customer: { mainCard: ({ id }, _, { bank }) => mainCardOf(bank, id) },
    Card: { pendingApprovalDeviceItem: pendingDevicesOf },
    Mutation: {
      answerWalletVerification: (_, { input }, context) =>
        answerWalletVerification(context.bank, currentCustomer(context).id, input),
    },
  },
  scenarios: [
    {
      name: 'wallet-device',
      group: 'Cards',
      description: 'A new phone asks to add the card, if there is one, to its wallet.',
      apply: (bank, { id }) => requestProvisioning(bank, id, 'New phone'),
    },
  ],
};
