import { InvestmentsIpoDetailScreen } from './detail/InvestmentsIpoDetailScreen';
import { InvestmentsIpoHubScreen } from './hub/InvestmentsIpoHubScreen';
import { InvestmentsIPOSubscriptionScreen } from './subscription/InvestmentsIPOSubscriptionScreen';
import { InvestmentsIPOSubscriptionSuccessScreen } from './subscription/InvestmentsIPOSubscriptionSuccessScreen';

export const screens = {
  InvestmentsIpoHub: InvestmentsIpoHubScreen,
  InvestmentsIpoDetail: InvestmentsIpoDetailScreen,
  InvestmentsIPOSubscription: InvestmentsIPOSubscriptionScreen,
  InvestmentsIPOSubscriptionSuccess: InvestmentsIPOSubscriptionSuccessScreen,
};
