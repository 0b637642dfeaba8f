import { FeeWaiverCampaignDetailScreen } from './FeeWaiverCampaignDetailScreen';
import { FeeWaiverCampaignEnrolledScreen } from './FeeWaiverCampaignEnrolledScreen';

export const screens = {
  FeeWaiverCampaignDetail: FeeWaiverCampaignDetailScreen,
  FeeWaiverCampaignEnrolled: FeeWaiverCampaignEnrolledScreen,
};
