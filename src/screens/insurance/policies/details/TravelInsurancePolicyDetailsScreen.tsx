/*
 * Shows a travel policy, single trip or annual, on the shared details page. The query result goes
 * to the page and to the cancellation state; the page passes the policy on to the trip's modules
 * at the top and to wording, cancellation and disclaimer at the bottom. Where the trip is valid is
 * explained in a drawer whose visibility is kept beside the actions that open it.
 */
import './texts';
import { CrossSellBannerLocation } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { useJoinedNames } from '#/core/texts/useJoinedNames';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { CrossSalesBanner } from '#/domain/content/banners/CrossSalesBanner';
import { filterActivePolicies, InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { PolicyStatus } from '#/domain/insurance/insuranceEnums';
import { getTravelPlanId, isAnnualTravelPlan } from '../../common/travelPlanCodes';
import { getPolicyListPlanName } from '../../hub/rows/getPolicyListPlanName';
import { DestinationInfoDrawer } from '../../travel/destinations/DestinationInfoDrawer';
import { getTravelBenefits } from '../../travel/plans/travelBenefits';
import { travelRegionMap } from '../../travel/region/TravelRegions';
import { AnnualTravelInsuranceCancelPolicyDrawer } from '../cancellation/AnnualTravelInsuranceCancelPolicyDrawer';
import { CancellationFrame } from '../cancellation/CancellationFrame';
import { CancelPolicyButton } from '../cancellation/CancelPolicyButton';
import { usePolicyCancellation } from '../cancellation/usePolicyCancellation';
import { PolicyWordingModule } from '../documents/PolicyWordingModule';
import { type InsuranceTravelPolicyDetailsQuery, useInsuranceTravelPolicyDetailsQuery } from '../policies.generated';
import { PolicyActions } from './PolicyActions';
import { PolicyDetailsPage } from './PolicyDetailsPage';
import { type PolicyFact, PolicyMainModule } from './PolicyMainModule';

/**
 * Taken from the generated query type, so it follows the fields that the query selects.
 */
type TravelPolicy = InsuranceTravelPolicyDetailsQuery['travelPolicyDetails'];

function TravelModules({ policy }: { policy: TravelPolicy }) {
  const t = useTranslation();
  const join = useJoinedNames();
  const destinations = useIsVisible();
  const { trip, planId } = policy;
  const planName = getPolicyListPlanName(InsuranceProduct.TRAVEL, planId, t);
  // Region, travellers and add-ons all come from the trip. Without one, the main module stands
  // alone, and the actions and the destination drawer are left out too.
  if (!trip) return <PolicyMainModule policy={policy} planName={planName} facts={[]} />;

  // Both texts are found by key: an annual plan reads "Any trip, for a year", and the region ASIA
  // reads "Asia".
  const facts: PolicyFact[] = [
    {
      icon: 'location',
      label: t(`insurance.policyDetails.travel.${isAnnualTravelPlan(planId) ? 'annual' : 'single'}`),
      value: t(`insurance.policyDetails.travel.region.${trip.region}`),
    },
    { icon: 'people', label: t('insurance.policyDetails.travel.travellers'), value: join(trip.travellerNames) },
  ];
  // All add-ons share one fact, which is skipped when there are none so that no label stands
  // without a value. Two add-ons give one fact with both names joined, but two separate entries
  // among the benefits further down.
  if (trip.addOns.length > 0) {
    const names = trip.addOns.map(({ name }) => name);
    facts.push({ icon: 'add', label: t('insurance.policyDetails.travel.addOns'), value: join(names) });
  }

  // The benefits are those of the plan followed by the add-ons bought with it. The drawer starts
  // with the section of the trip's own region open.
  return (
    <>
      <PolicyMainModule policy={policy} planName={planName} facts={facts} />
      <PolicyActions
        policy={policy}
        benefits={[
          ...getTravelBenefits(getTravelPlanId(planId), t),
          ...trip.addOns.map(({ name, description }) => ({ label: name, description })),
        ]}
        productActions={[
          { icon: 'travel', title: t('insurance.policyDetails.travel.whereCovered'), onPress: destinations.show },
        ]}
      />
      <DestinationInfoDrawer
        isVisible={destinations.isVisible}
        onDismiss={destinations.hide}
        defaultOpenSection={travelRegionMap[trip.region]}
      />
    </>
  );
}

/**
 * Only annual plans can be cancelled here, so a single trip never gets the button. The last
 * condition is needed besides the active test: a policy already being cancelled must not offer it
 * a second time.
 */
const offersCancellation = (policy: TravelPolicy) =>
  isAnnualTravelPlan(policy.planId) &&
  filterActivePolicies(policy) &&
  policy.policyStatus !== PolicyStatus.IN_FORCE_CANCELING;

export function TravelInsurancePolicyDetailsScreen({ route }: ScreenProps<'TravelInsurancePolicyDetailsScreen'>) {
  const t = useTranslation();
  // The locale is a query variable, so changing the language asks the server again instead of
  // reusing the answer for the other one.
  const locale = useLocale();
  const query = useQueryState(
    useInsuranceTravelPolicyDetailsQuery({
      variables: { input: { policyId: route.params.policyId }, locale },
      fetchPolicy: 'network-only',
    }),
    (data) => data.travelPolicyDetails,
  );
  const cancellation = usePolicyCancellation(query.data);

  // Travel asks for a reason whatever the customer's flags are, unlike the accident and life
  // screen.
  function startCancellation() {
    cancellation.askForReason();
    cancellation.trackStart();
  }

  return (
    <CancellationFrame cancellation={cancellation}>
      <PolicyDetailsPage
        query={query}
        top={(policy) => <TravelModules policy={policy} />}
        bottom={(policy) => (
          <>
            <PolicyWordingModule productId={InsuranceProduct.TRAVEL} />
            {offersCancellation(policy) && <CancelPolicyButton onPress={startCancellation} />}
            <Text type="Label2LightGrey700">{t('insurance.policyDetails.travel.disclaimer')}</Text>
            <CrossSalesBanner location={CrossSellBannerLocation.Policy_Travel_Done} />
            <AnnualTravelInsuranceCancelPolicyDrawer policy={policy} cancellation={cancellation} />
          </>
        )}
      />
    </CancellationFrame>
  );
}
