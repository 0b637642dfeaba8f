/*
 * Declares the routes of the detail and success pages and loads their screens through a dynamic
 * import.
 */
import { routesOf } from '#/core/navigation/routesOf';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    CumulativeSpendCampaignDetailScreen: { campaignId: string };
    CumulativeSpendCampaignEnrolled: { campaignId: string };
  }
}

/**
 * The keys must match those of screens.
 */
export const cumulativeSpendRoutes = routesOf(async () => (await import('./screens')).screens, {
  CumulativeSpendCampaignDetailScreen: {},
  CumulativeSpendCampaignEnrolled: {},
});
