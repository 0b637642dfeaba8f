/*
 * Gathers the five offering screens under their route names. The imports here are static, so the
 * one dynamic import of this module brings in all of them together.
 */
import { InvestmentsIpoDetailScreen } from './detail/InvestmentsIpoDetailScreen';
import { InvestmentsIpoProspectusScreen } from './detail/InvestmentsIpoProspectusScreen';
import { InvestmentsIpoHubScreen } from './hub/InvestmentsIpoHubScreen';
import { InvestmentsIPOSubscriptionScreen } from './subscription/InvestmentsIPOSubscriptionScreen';
import { InvestmentsIPOSubscriptionSuccessScreen } from './subscription/InvestmentsIPOSubscriptionSuccessScreen';

/**
 * A key must equal the route name it serves, since the routes use the same names.
 */
export const screens = {
  InvestmentsIpoHub: InvestmentsIpoHubScreen,
  InvestmentsIpoDetail: InvestmentsIpoDetailScreen,
  InvestmentsIpoProspectus: InvestmentsIpoProspectusScreen,
  InvestmentsIPOSubscription: InvestmentsIPOSubscriptionScreen,
  InvestmentsIPOSubscriptionSuccess: InvestmentsIPOSubscriptionSuccessScreen,
};
