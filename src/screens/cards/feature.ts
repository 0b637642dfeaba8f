import type { Feature } from '#/core/features/feature';
import { Event } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';

/** The card was added to a phone wallet, and that device waits for the customer's approval. */
const manualProvisioning = () => NavigationService.navigateIfNecessary(Routes.ForceWalletVerification);

export const cardsFeature: Feature = {
  name: 'cards',
  events: async () => ({ [Event.ManualProvisioningEvent]: [manualProvisioning] }),
};
