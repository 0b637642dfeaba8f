/*
 * Tells whether the customer can start an application for investments, and starts it. The hook
 * asks the server while the feature flag is on and reads one particular error as a normal answer.
 */
import { Tagger } from '#/core/analytics/Tagger';
import { useIsGlobalFeatureFlagEnabled } from '#/core/flags/useIsGlobalFeatureFlagEnabled';
import { InvestmentOnboardingProgressStatus } from '#/core/graphql/schema.generated';
import { getGraphQLErrors } from '#/core/graphql/serverErrors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { onboardingTaggings } from '#/domain/onboarding/onboardingTaggings';
import { useInvestmentOnboardingProgressQuery } from './outcome.generated';

const NO_FORM = 'ERR_IAMS_122';

export function useInvestmentOnboardingProgress() {
  const isEnabled = useIsGlobalFeatureFlagEnabled('mcv_onboarding_invest');
  const query = useInvestmentOnboardingProgressQuery({ fetchPolicy: 'network-only', skip: !isEnabled });

  // A missing form arrives as an error although it means that nothing was begun, so it counts in
  // favour of starting.
  const isFormMissing = getGraphQLErrors(query.error).some(({ errorCode }) => errorCode === NO_FORM);
  const wasNeverSubmitted =
    !query.error &&
    query.data?.investmentOnboardingProgress.status === InvestmentOnboardingProgressStatus.NeverSubmitted;

  // The overrides must follow the spread, or the missing form would surface as a failure. During
  // loading nobody is eligible yet.
  return {
    ...query,
    error: isFormMissing ? undefined : query.error,
    isEligibleToStartInvestmentOnboarding: isEnabled && !query.loading && (isFormMissing || wasNeverSubmitted),
  };
}

export function startInvestmentOnboarding() {
  Tagger.track(onboardingTaggings.CN_START_INVEST_ONBOARD, { action: 'start' });
  NavigationService.navigateWithParams(Routes.InvestmentsSignupPendingStack);
}
