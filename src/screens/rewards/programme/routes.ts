import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import type { TierType } from './merchants/TierType';

/** Ends the flow. Without it, the flow goes back to where it was opened. */
type Ending = { onDismiss?: () => void };

declare module '#/core/navigation/routes' {
  interface RouteParams {
    CVP3Intro: Ending | undefined;
    CVP3DebitIntro: Ending | undefined;
    CVP3Selection: (Ending & { fromZephyrRegistration?: boolean }) | undefined;
    CVP3SpendingReward: undefined;
    TieredFoundingMerchant: { tierType: TierType };
  }
}

export const programmeRoutes: Feature['routes'] = {
  // The choice is also offered to new customers, before they see their home screen.
  ...routesOf(async () => (await import('./selection/screens')).screens, {
    CVP3Intro: { stacks: 'all' },
    CVP3DebitIntro: { stacks: 'all' },
    CVP3Selection: { stacks: 'all' },
  }),
  CVP3SpendingReward: {
    load: async () => (await import('./spending/CVP3SpendingRewardScreen')).CVP3SpendingRewardScreen,
  },
  TieredFoundingMerchant: {
    load: async () => (await import('./merchants/TieredFoundingMerchantScreen')).TieredFoundingMerchantScreen,
  },
};
