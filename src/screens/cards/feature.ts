import type { Feature } from '#/core/features/feature';
import { Event } from '#/core/graphql/schema.generated';
import { cardsReducer } from '#/store/cards/cardsSlice';

export const cardsFeature: Feature = {
  name: 'cards',
  reducers: { cards: cardsReducer },
  events: async () => ({
    [Event.ManualProvisioningEvent]: [(await import('./manualProvisioning')).manualProvisioning],
  }),
};
