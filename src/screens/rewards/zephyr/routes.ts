import { routesOf } from '#/core/navigation/routesOf';
import type { ZephyrInputType } from './membership/zephyrMembership';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    ZephyrEntry: undefined;
    ZephyrAddAccountForCampaignEnrollScreen: { campaignId?: string; goBackOnSuccess?: boolean };
    ZephyrAccountInputScreen:
      | {
          /** Left out, it depends on whether a membership is linked. */
          inputType?: ZephyrInputType;
          /** The customer joins it right after the linking. */
          campaignId?: string;
          goBackOnSuccess?: boolean;
          fromPostOnBoard?: boolean;
          fromCVPSelection?: boolean;
        }
      | undefined;
    ZephyrTnCScreen: { inputType: ZephyrInputType };
    ZephyrCampaignEnrolledScreen: { campaignId: string };
    ZephyrCashbackCampaignDetailScreen: { campaignId: string };
    ZephyrInvestmentCampaignDetailScreen: { campaignId: string };
    ZephyrPostOnboardingStack: undefined;
    ZephyrAddAccountForPostOnboardScreen: undefined;
  }
}

const LINKING_STACKS = ['LoggedInStack', 'ZephyrPostOnboardingStack'] as const;
const noSwipe = { gestureEnabled: false };

export const zephyrRoutes = routesOf(async () => (await import('./screens')).screens, {
  ZephyrEntry: {},
  ZephyrAddAccountForCampaignEnrollScreen: {},
  ZephyrAccountInputScreen: { stacks: LINKING_STACKS },
  ZephyrTnCScreen: { stacks: LINKING_STACKS },
  ZephyrCampaignEnrolledScreen: {},
  ZephyrCashbackCampaignDetailScreen: {},
  ZephyrInvestmentCampaignDetailScreen: {},
  ZephyrPostOnboardingStack: { stacks: 'all', options: noSwipe },
  ZephyrAddAccountForPostOnboardScreen: { stacks: ['ZephyrPostOnboardingStack'], options: noSwipe },
});
