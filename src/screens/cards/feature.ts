import type { Feature } from '#/core/features/feature';
import { Event } from '#/core/graphql/schema.generated';
import { cardsReducer } from '#/domain/cards/cardsSlice';
import { cardRoutes } from './routes';

export const cardsFeature: Feature = {
  name: 'cards',
  routes: cardRoutes,
  errors: async () => (await import('./CardsErrors')).CardsErrors,
  catchUp: async () => (await import('#/domain/cards/data/cardQueries')).catchUpOnCards(),
  reducers: { cards: cardsReducer },
  events: async () => ({
    [Event.ManualProvisioningEvent]: [(await import('./manualProvisioning')).manualProvisioning],
  }),
};
