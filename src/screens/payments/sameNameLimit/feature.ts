/*
 * Registers the screens of the same-name limit with the navigation and declares their route and
 * flag names to the type system. The screens module is imported inside a callback, so it loads
 * when that callback runs and not with this module.
 */
import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';

/**
 * These names must match the route keys below and the keys of `screens`.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    MCVSameNameTransferStack: StackParams<'MCVTransferLimitRestrictionScreen'> | undefined;
    MCVTransferLimitRestrictionScreen: undefined;
    MCVBasicTransferLimitScreen: undefined;
    MCVAdditionalInwardOutwardLimitScreen: undefined;
  }
}

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    mcv_same_name_transfer_limit: true;
  }
}

/**
 * The three screens share this list, which places them inside the one stack.
 */
const stacks = ['MCVSameNameTransferStack'] as const;

export const sameNameLimitFeature: Feature = {
  name: 'sameNameLimit',
  routes: routesOf(async () => (await import('./screens')).screens, {
    MCVSameNameTransferStack: {},
    MCVTransferLimitRestrictionScreen: { stacks },
    MCVBasicTransferLimitScreen: { stacks },
    MCVAdditionalInwardOutwardLimitScreen: { stacks },
  }),
};
