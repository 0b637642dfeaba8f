/*
 * Fetches one home policy by the id in the route and lays it out inside the page shared with the
 * other products. The query result feeds both the page and the cancellation state, and that one
 * state object links the frame, the button and the drawer. The page hands the policy to two render
 * functions: the top one draws the home facts and actions, the bottom one the wording and the way
 * to cancel.
 */
import './texts';
import '../../home/homeAnswerTexts';
import '../../home/texts';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { type HomePlanId, InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { mapGQLHomePlan } from '../../common/mapGQLHomePlan';
import { mapGqlHomeBuildingType, mapGqlHomeFloorArea, mapGqlHomeOccupancyType } from '../../home/homeInsuranceMappings';
import { getHomeBenefits } from '../../home/product/homeBenefits';
import { describePlan } from '../../hub/rows/describePlan';
import { CancellationFrame } from '../cancellation/CancellationFrame';
import { CancelPolicyButton } from '../cancellation/CancelPolicyButton';
import { CancelPolicyDrawer } from '../cancellation/CancelPolicyDrawer';
import { usePolicyCancellation } from '../cancellation/usePolicyCancellation';
import { PolicyWordingModule } from '../documents/PolicyWordingModule';
import { type InsuranceHomePolicyDetailsQuery, useInsuranceHomePolicyDetailsQuery } from '../policies.generated';
import { PolicyActions } from './PolicyActions';
import { PolicyDetailsPage } from './PolicyDetailsPage';
import { PolicyMainModule } from './PolicyMainModule';

/**
 * Links plan ids to the last part of a text key: H2 gives "value", so the key ends in
 * planName.value and reads "Value plan" in English. A new plan id needs an entry here and a text
 * in both languages.
 */
const PLAN_NAMES = { H1: 'basic', H2: 'value', H3: 'max' } as const;

function useGetHomePlanDisplayName(planId: HomePlanId | null): string {
  const t = useTranslation();
  // The mapper can return null for a plan id, and then there is no key to look up.
  return planId ? t(`insurance.home.activityDetail.planName.${PLAN_NAMES[planId]}`) : '';
}

function HomeMainModule({ policy }: { policy: InsuranceHomePolicyDetailsQuery['homePolicyDetails'] }) {
  const t = useTranslation();
  const planName = useGetHomePlanDisplayName(mapGQLHomePlan(policy.planId));
  const { home } = policy;
  // Without home data there is no address or answer to show, so the module keeps only what every
  // policy has. The hooks above must stay before this return.
  if (!home) return <PolicyMainModule policy={policy} planName={planName} facts={[]} />;

  const occupancy = mapGqlHomeOccupancyType(home.occupancyType);
  const floorArea = mapGqlHomeFloorArea(home.floorArea);
  const buildingType = mapGqlHomeBuildingType(home.buildingType);
  // Each answer is translated only if its mapping gave a value; otherwise that empty result is
  // passed on as the row's value, and no text key is built from it.
  const answers = {
    occupancy: occupancy && t(`insurance.home.occupancy.${occupancy}`),
    floorArea: floorArea && t(`insurance.home.floorArea.${floorArea}`),
    buildingType: buildingType && t(`insurance.home.buildingType.${buildingType}`),
  };
  return (
    <PolicyMainModule
      policy={policy}
      planName={planName}
      facts={[{ icon: 'location', label: t('insurance.policyDetails.home.address'), value: home.address }]}
      furtherRows={(['occupancy', 'floorArea', 'buildingType'] as const).map((answer) => ({
        keyTitle: t(`insurance.policyDetails.home.${answer}`),
        value: answers[answer],
        multipleLines: true,
      }))}
    />
  );
}

export function HomeInsurancePolicyDetailsScreen({ route }: ScreenProps<'HomeInsurancePolicyDetailsScreen'>) {
  const t = useTranslation();
  const query = useQueryState(
    useInsuranceHomePolicyDetailsQuery({
      variables: { input: { policyId: route.params.policyId } },
      fetchPolicy: 'network-only',
    }),
    (data) => data.homePolicyDetails,
  );

  const cancellation = usePolicyCancellation(query.data);

  function benefitsOf(gqlPlanId: string) {
    const planId = mapGQLHomePlan(gqlPlanId);
    // An unmapped plan yields an empty list, which makes PolicyActions leave out its cover row.
    return planId ? getHomeBenefits(planId, t) : [];
  }

  function startCancellation() {
    cancellation.trackStart();
    cancellation.showConfirmation();
  }

  // The drawer is rendered even when the policy can't be cancelled; only the button depends on
  // isCancellable.
  return (
    <CancellationFrame cancellation={cancellation}>
      <PolicyDetailsPage
        query={query}
        bottom={(policy) => (
          <>
            <PolicyWordingModule productId={InsuranceProduct.HOME} />
            {policy.isCancellable && <CancelPolicyButton onPress={startCancellation} />}
            <CancelPolicyDrawer policy={policy} planType={describePlan(policy, t)} cancellation={cancellation} />
          </>
        )}
        top={(policy) => (
          <>
            <HomeMainModule policy={policy} />
            <PolicyActions policy={policy} benefits={benefitsOf(policy.planId)} />
          </>
        )}
      />
    </CancellationFrame>
  );
}
