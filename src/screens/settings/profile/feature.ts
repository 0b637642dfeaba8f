import type { Feature } from '#/core/features/feature';
import { DeeplinkTypes } from '#/core/links/linkTypes';

export const profileFeature: Feature = {
  name: 'profile',
  links: {
    [DeeplinkTypes.EditPhoneNumber]: async () =>
      (await import('./navigateToEditPhoneNumber')).navigateToEditPhoneNumber,
  },
};
