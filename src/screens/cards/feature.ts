import type { Feature } from '#/core/features/feature';
import { Event } from '#/core/graphql/schema.generated';
import { cardsReducer } from '#/domain/cards/cardsSlice';
import { cardRoutes } from './routes';

const rereadCards = async () => (await import('#/domain/cards/data/cardQueries')).catchUpOnCards();

export const cardsFeature: Feature = {
  name: 'cards',
  routes: cardRoutes,
  errors: async () => (await import('./CardsErrors')).CardsErrors,
  catchUp: rereadCards,
  reducers: { cards: cardsReducer },
  events: async () => ({
    // The bank locks a card when it stops a payment.
    [Event.ActivityUpdatedEvent]: [rereadCards],
    [Event.ManualProvisioningEvent]: [(await import('./manualProvisioning')).manualProvisioning],
  }),
};
