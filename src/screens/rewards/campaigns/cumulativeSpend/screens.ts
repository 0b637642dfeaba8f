/*
 * Maps route names to screens for the dynamic import in the routes.
 */
import { CumulativeSpendCampaignDetailScreen } from './CumulativeSpendCampaignDetailScreen';
import { CumulativeSpendCampaignEnrolledScreen } from './CumulativeSpendCampaignEnrolledScreen';

/**
 * The second key is the route's name, not the component's.
 */
export const screens = {
  CumulativeSpendCampaignDetailScreen,
  CumulativeSpendCampaignEnrolled: CumulativeSpendCampaignEnrolledScreen,
};
