import type { ComponentType } from 'react';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { useGetReferenceDataFromService } from '#/core/referenceData/useGetReferenceDataFromService';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import type { ApplicantAnswersFragment } from '#/domain/onboarding/answers.generated';
import { useGetFullOnboardingCustomerQuery } from '#/domain/onboarding/onboarding.generated';

export type Applicant = ApplicantAnswersFragment;
export type StepProps = { applicant: Applicant };

/** What the bank has of the application so far, with the lists that give its codes their names. */
export function useApplicant() {
  const { data, ...query } = useQueryState(useGetFullOnboardingCustomerQuery(), ({ customer }) => customer);
  const lists = useGetReferenceDataFromService();
  const status = combineQueries(query, { ...lists, refetch: async () => lists.refetch() });
  return { ...status, applicant: lists.isLoading || lists.hasError ? undefined : data };
}

/** A form starts from the stored answers once, so it is not shown before they are there. */
export function withAnswers(Form: ComponentType<StepProps>): ComponentType {
  return function Step() {
    const { applicant, hasError, refetch } = useApplicant();
    if (applicant) return <Form applicant={applicant} />;
    return hasError ? <FullscreenError refetch={refetch} /> : <FullscreenLoadingWheel />;
  };
}
