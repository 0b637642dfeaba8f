import type { Domain, Scenario } from '../frame/domain.ts';
import { DAY, later } from '../frame/time.ts';
import { type CardOrder, cardsOf, dueExpiries, liftOwnLock, lockCards, mainCardOf, retireCard } from './cards.ts';
import { content } from './content.ts';
import { dueActivationReminders, postCard } from './delivery.ts';
import { notifyDeviceWaits } from './notifications.ts';
import { resolvers } from './resolvers.ts';
import { ACTIVATION_CODE, seedCards } from './seed.ts';
import { announcePurchase } from './spend.ts';
import { requestProvisioning } from './walletDevices.ts';
import { tokenRoute } from './walletTokens.ts';

const newCard = (name: string, state: string, daysAgo: number, order: CardOrder = {}): Scenario => ({
  name,
  group: 'Cards',
  description: `A new card is ${state}. Its activation code is ${ACTIVATION_CODE}.`,
  apply(bank, customer) {
    const createdAt = later(bank.clock.now(), -daysAgo * DAY);
    postCard(bank, customer, { createdAt, activationCode: ACTIVATION_CODE, ...order });
  },
});

export const cards: Domain = {
  name: 'cards',
  schema: new URL('./schema.graphql', import.meta.url),
  seed: seedCards,
  resolvers,
  content,
  onSettlement: announcePurchase,
  routes: [tokenRoute],
  *dueWork(bank) {
    yield* dueActivationReminders(bank);
    yield* dueExpiries(bank);
  },
  closure: {
    close(bank, customerId) {
      cardsOf(bank, customerId).forEach(retireCard);
      liftOwnLock(bank, customerId);
    },
  },
  scenarios: [
    newCard('card-in-preparation', 'being made', 0),
    newCard('card-mailed', 'in the post', 1, { preparationDays: 0 }),
    newCard('card-delivered', 'delivered', 28),
    {
      name: 'card-blocked',
      group: 'Cards',
      description: 'The card is locked.',
      apply: (bank, { id }) => void lockCards(bank, id),
    },
    {
      name: 'wallet-device',
      group: 'Cards',
      description: 'A new phone asks to add the card, if there is one, to its wallet.',
      apply(bank, { id }) {
        if (!mainCardOf(bank, id)) return;
        requestProvisioning(bank, id, 'New phone');
        notifyDeviceWaits(bank, id, 'New phone');
      },
    },
  ],
};
