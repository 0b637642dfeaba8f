import { errorPagesFeature } from '#/components/errorPages/feature';
import { coreFeature } from '#/core/feature';
import type { Feature } from '#/core/features/feature';
import { plannedRoutes } from './plannedRoutes';

export const features: readonly Feature[] = [
  // One line for each feature.
  coreFeature,
  errorPagesFeature,
  plannedRoutes,
];
