import type { Feature } from '#/core/features/feature';

export const linksFeature: Feature = {
  name: 'links',
  linkRouter: async () => (await import('./linkRouter')).linkRouter,
};
