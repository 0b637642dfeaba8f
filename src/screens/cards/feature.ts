import type { Feature } from '#/core/features/feature';
import { Event } from '#/core/graphql/schema.generated';

export const cardsFeature: Feature = {
  name: 'cards',
  events: async () => ({
    [Event.ManualProvisioningEvent]: [(await import('./manualProvisioning')).manualProvisioning],
  }),
};
