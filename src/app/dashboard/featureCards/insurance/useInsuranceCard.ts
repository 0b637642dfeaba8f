/*
 * Supplies the dashboard's insurance card with its visibility, the props for its detail and
 * tagline, and the action for a tap. The query's answer is reduced to a list of policies, a hub
 * object and the upcoming premium. Missing parts are replaced with empty values, so the card can
 * be built before the data arrives.
 */
import { EventTaggingAttributeName as Attribute } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import {
  generalInsuranceTagging,
  InsuranceGeneralMoEnageEventNames,
  InsuranceTaggingsAttributeMap,
} from '#/screens/insurance/common/insuranceTaggings';
import { useAskForInsuranceNotices } from '#/screens/insurance/common/notices/useServiceBannerQuery';
import { getUpcomingPremium } from '#/screens/insurance/policies/getUpcomingPremium';
import type { FeatureCardHookResult } from '../../wallet/FeatureCardHookResult';
import type { InsuranceFeatureCardDetailProps } from './InsuranceFeatureCardDetail';
import type { InsuranceFeatureCardTaglineProps } from './InsuranceFeatureCardTagline';
import type { CardPolicy } from './policySummary';
import '#/domain/customer/customerSlice';

/**
 * Names just the fields read here, so a larger query answer fits as well. The policies and
 * payments may be absent even when the customer is there.
 */
type Insurance = {
  customer: {
    bancassurancePolicies?: { policies: readonly CardPolicy[]; hub?: InsuranceFeatureCardDetailProps['hub'] | null };
    bancassuranceUpcomingPayments?: Parameters<typeof getUpcomingPremium>[0];
  };
};

/**
 * The event is tracked before the screen changes and carries the dashboard as its source, which
 * tells this way in from others.
 */
function openInsurance() {
  const { VIEW_KIV_INSURE_HUB_GEIN } = InsuranceGeneralMoEnageEventNames;
  Tagger.track(generalInsuranceTagging[VIEW_KIV_INSURE_HUB_GEIN], {
    [Attribute.Source]: InsuranceTaggingsAttributeMap[Attribute.Source].KivDashboard,
  });
  NavigationService.navigateWithParams(Routes.InsuranceHub);
}

/** Who holds a mainland identity card cannot be insured here. */
export function useInsuranceCard(
  data: Insurance | undefined,
): FeatureCardHookResult<InsuranceFeatureCardDetailProps, InsuranceFeatureCardTaglineProps> {
  // This flag alone decides whether the card shows. A customer without policies, or whose data is
  // still missing, gets the card too.
  const isCnidHolder = useTypedSelector(({ customer }) => customer.isCnidHolder);
  const askForNotices = useAskForInsuranceNotices();
  // From here on a missing answer looks the same as a customer with no policies: both are an empty
  // list.
  const policies = data?.customer.bancassurancePolicies?.policies ?? [];
  const hub = data?.customer.bancassurancePolicies?.hub ?? {};
  const premium = getUpcomingPremium(data?.customer.bancassuranceUpcomingPayments ?? []);
  return {
    show: !isCnidHolder,
    detailProps: { policies, premium, hub },
    taglineProps: { policies, premium },
    onPress() {
      // The call is not awaited, so opening the hub does not depend on when the notices arrive.
      askForNotices();
      openInsurance();
    },
  };
}
