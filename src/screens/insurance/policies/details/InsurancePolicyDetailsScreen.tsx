/*
 * Shows the details of a policy and branches on whether its product is life cover. Life gets the
 * policy wording and no claim guide, while other products get the plan document and, when
 * claimable, a row leading to the claim screen. The query result drives the page and the
 * cancellation state, which the frame, the button handler and the drawer share. A customer flag
 * decides how cancelling begins.
 */
import './texts';
import { amountWithCurrency } from '#/components/numbers/money';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { CrossSellBannerLocation } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { CrossSalesBanner } from '#/domain/content/banners/CrossSalesBanner';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { PlanDocumentModule } from '../../common/legal/PlanDocumentModule';
import { describePlan } from '../../hub/rows/describePlan';
import { CancellationFrame } from '../cancellation/CancellationFrame';
import { CancelPolicyButton } from '../cancellation/CancelPolicyButton';
import { CancelPolicyDrawer } from '../cancellation/CancelPolicyDrawer';
import { usePolicyCancellation } from '../cancellation/usePolicyCancellation';
import { PolicyWordingModule } from '../documents/PolicyWordingModule';
import type { PolicyDetailsFragment } from '../policies.generated';
import { usePolicyDetailsQuery } from '../policyQueries';
import { type PolicyAction, PolicyActions } from './PolicyActions';
import { PolicyDetailsPage } from './PolicyDetailsPage';
import { type PolicyFact, PolicyMainModule } from './PolicyMainModule';

/**
 * Adds the flag's name to the shared interface by declaration merging, so that the hook below
 * accepts it as a known flag. It exists for the type checker only and doesn't switch the flag on.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    insurance_cancellation_questionnaire: true;
  }
}

/** Of personal accident and life cover, which are paid by the month. */
export function InsurancePolicyDetailsScreen({ route }: ScreenProps<'InsurancePolicyDetailsScreen'>) {
  const t = useTranslation();
  const query = useQueryState(usePolicyDetailsQuery(route.params.policyId), (data) => data.policyDetails);
  const hasQuestionnaire = useIsCustomerFeatureFlagEnabled('insurance_cancellation_questionnaire');
  const cancellation = usePolicyCancellation(query.data);

  // While the query has no data this is false, so it says "life" only once a policy has arrived.
  const isLife = query.data?.productId === InsuranceProduct.LIFE;

  function startCancellation() {
    cancellation.trackStart();
    // With the flag on, the customer is first asked for a reason; with it off, the confirmation
    // comes at once. The start is tracked either way.
    if (hasQuestionnaire) cancellation.askForReason();
    else cancellation.showConfirmation();
  }

  // The frequency is part of the text key: MONTHLY reads "Monthly premium" and ONCE just
  // "Premium". A new frequency needs its own text.
  const factsOf = ({ sumInsured, premium, paymentFrequency }: PolicyDetailsFragment): PolicyFact[] => [
    {
      icon: 'security',
      label: t('insurance.policyDetails.sumInsured'),
      value: amountWithCurrency(sumInsured, 'HKD', 0),
    },
    {
      icon: 'recurring',
      label: t(`insurance.policyDetails.premium.${paymentFrequency}`),
      value: amountWithCurrency(premium, 'HKD'),
    },
  ];

  // This row has the same title as the cover row that PolicyActions builds from benefits, and
  // titles are the keys of that list. This screen passes no benefits, so the two never meet.
  const claimGuideOf = ({ policyId, productId, planId }: PolicyDetailsFragment): PolicyAction => ({
    icon: 'insurance',
    title: t('insurance.policyDetails.whatIsCovered'),
    onPress: () =>
      NavigationService.navigateWithParams(Routes.InsuranceInitiateClaimScreen, { policyId, productId, planId }),
  });

  return (
    <CancellationFrame cancellation={cancellation}>
      <PolicyDetailsPage
        query={query}
        top={(policy) => (
          <>
            <PolicyMainModule policy={policy} planName={describePlan(policy, t)} facts={factsOf(policy)} />
            <PolicyActions
              policy={policy}
              productActions={policy.isClaimable && !isLife ? [claimGuideOf(policy)] : []}
            />
          </>
        )}
        bottom={(policy) => (
          <>
            {isLife ? (
              <PolicyWordingModule productId={InsuranceProduct.LIFE} />
            ) : (
              <PlanDocumentModule source="PolicyDetailsPage" showPromotionTermsAndConditions={false} />
            )}
            {policy.isCancellable && <CancelPolicyButton onPress={startCancellation} />}
            <CrossSalesBanner location={CrossSellBannerLocation.Policy_Personal_Accident_Done} />
            <CancelPolicyDrawer policy={policy} planType={describePlan(policy, t)} cancellation={cancellation} />
          </>
        )}
      />
    </CancellationFrame>
  );
}
