/*
 * Stores the answers about occupation and income and keeps the flow in line with them. Each action
 * hands submitAnswer the step's state, a function that sends the mutation, and one that picks
 * where to navigate. After a mutation succeeds, the skip flags of the income steps are set anew
 * from the answer.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import type { OccupationInput, SourceOfIncome, SourceOfIncomeInput } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { AppThunk } from '#/core/state/types';
import {
  SetOnboardingOccupationDocument,
  SetOnboardingSourceOfIncomeDocument,
} from '#/domain/onboarding/answers.generated';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { setStepSkipped } from '#/domain/onboarding/onboardingSlice';
import { returnToFlow, submitAnswer } from '../frame/submitAnswer';
import { DETAIL_STEPS, type DetailName, detailStepsOf } from './incomeSources';

/**
 * Sets the flag of every detail step, not just the chosen ones, so dropping a source also skips
 * its step again. With null or undefined sources all of them are skipped.
 */
const keepDetailStepsOf =
  (sources: readonly SourceOfIncome[] | null | undefined): AppThunk =>
  (dispatch) => {
    for (const { source, state } of Object.values(DETAIL_STEPS)) {
      dispatch(setStepSkipped(state, !sources?.includes(source)));
    }
  };

/** An edit to an occupation that needs sources of income goes on to ask for them. */
export const submitOccupationInfo =
  (input: OccupationInput, isSourceOfIncomeRequired: boolean): AppThunk<Promise<void>> =>
  (dispatch) => {
    async function send() {
      // Awaited first, so a failed mutation leaves the skip flags as they were.
      const { data } = await apolloClient.mutate({ mutation: SetOnboardingOccupationDocument, variables: { input } });
      const sources = data?.setOnboardingOccupation.onboardingAnswers.sourcesOfIncome;
      dispatch(setStepSkipped(OnboardingStates.SOURCE_OF_INCOME, !isSourceOfIncomeRequired));
      // An empty list skips every detail step, even if the server still holds sources from before.
      dispatch(keepDetailStepsOf(isSourceOfIncomeRequired ? sources : []));
      return sources;
    }

    return dispatch(
      submitAnswer(OnboardingStates.OCCUPATION, send, (sources) =>
        isSourceOfIncomeRequired && !sources
          ? NavigationService.navigateWithParams(Routes.UpdateSourceOfIncome)
          : NavigationService.goBack(),
      ),
    );
  };

/** Stores the sources, and from a detail step its details. An edit walks on through the details of every source. */
export const submitSourceOfIncome =
  (input: SourceOfIncomeInput, from?: DetailName): AppThunk<Promise<void>> =>
  (dispatch) => {
    async function send() {
      await apolloClient.mutate({ mutation: SetOnboardingSourceOfIncomeDocument, variables: { input } });
      dispatch(keepDetailStepsOf(input.sources));
    }

    const current = from && DETAIL_STEPS[from];
    const steps = detailStepsOf(input.sources);
    // With INVESTMENT and OTHER chosen, no current step gives index 0, investment; from
    // investment, index 0 + 1 gives other; from other, index 2 is undefined and the edit returns
    // to the flow. The lookup by identity works because detailStepsOf returns the very objects of
    // DETAIL_STEPS.
    const next = steps[current ? steps.indexOf(current) + 1 : 0];
    return dispatch(
      submitAnswer(current?.state ?? OnboardingStates.SOURCE_OF_INCOME, send, () =>
        next ? NavigationService.navigateWithParams(next.route) : returnToFlow(),
      ),
    );
  };
