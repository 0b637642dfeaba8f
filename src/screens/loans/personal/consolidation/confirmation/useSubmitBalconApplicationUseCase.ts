/*
 * Submits a personal loan application and keeps the last refusal for the page to show. The
 * submission object pairs the sending mutation with a lookup that reads whether the server already
 * counts the application as submitted; both report success with the application's id. The hook
 * passes that object through `useRiskProfiled` and `useSubmission`, and hands the resulting
 * submission back with its own submit function. On success the cache invalidation runs before the
 * caller's `onSucceed`.
 */
import '#/domain/orders/texts';
import { useState } from 'react';
import { mapStringToEnum } from '#/components/strings/mapStringToEnum';
import { Tagger } from '#/core/analytics/Tagger';
import type { AppError } from '#/core/errors/AppError';
import { apolloClient, invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import {
  GqlErrorCodes,
  PersonalLoanApplicationPurpose,
  type SubmitPersonalLoanApplicationInput,
} from '#/core/graphql/schema.generated';
import { done, type Submission } from '#/core/submission/Submission';
import { useRiskProfiled } from '#/core/submission/useRiskProfiled';
import { useSubmission } from '#/core/submission/useSubmission';
import { LendingEventNames, lendingTaggings } from '#/domain/credit/navigation/lendingTaggings';
import { invalidatePersonalLoanApplicationsCache } from '#/domain/loans/cacheInvalidation';
import { PersonalLoanApplicationDetailsDocument } from '../../application/application.generated';
import { SubmitPersonalLoanApplicationDocument } from '../consolidation.generated';

const submitApplication: Submission<SubmitPersonalLoanApplicationInput, string> = {
  name: 'SubmitPersonalLoanApplication',
  title: 'order.loan',
  tellsApart: { applicationId: true, reviewedVersion: false, purpose: false },
  hasNoRequestId: true,

  async send(input) {
    const { data } = await apolloClient.mutate({
      mutation: SubmitPersonalLoanApplicationDocument,
      variables: { input },
    });
    // A response without data yields a falsy value instead of `done`, so an empty answer is not
    // reported as a success.
    return data && done(input.applicationId);
  },

  // The lookup skips the cache, because a copy read before the submission would still say that
  // nothing was submitted.
  async find({ order: { applicationId } }) {
    const { data } = await apolloClient.query({
      query: PersonalLoanApplicationDetailsDocument,
      variables: { applicationId },
      fetchPolicy: 'no-cache',
    });
    // `undefined` covers both a missing answer and an application not yet submitted; the caller
    // cannot tell the two apart from this value.
    return data?.personalLoanApplicationDetails.isSubmitted ? done(applicationId) : undefined;
  },
};

type Options = {
  applicationId: string;
  /** Of the answers on the page. */
  reviewedVersion?: string;
  loanPurpose?: string;
  onSucceed: () => void;
};

export function useSubmitBalconApplicationUseCase({ applicationId, reviewedVersion, loanPurpose, onSucceed }: Options) {
  const [refusal, setRefusal] = useState<AppError>();
  const submission = useSubmission(useRiskProfiled(submitApplication), {
    onDone() {
      invalidatePersonalLoanApplicationsCache();
      onSucceed();
    },
    onRefused(error) {
      setRefusal(error);
      // This code alone triggers a refetch of the three named queries, so that the page can show
      // the answers the server now holds. Any other refusal is just stored for display.
      if (error.errorCode === GqlErrorCodes.AnswersChanged)
        invalidateCacheAndRefetchQueries([
          'personalLoanApplicationCustomerData',
          'personalLoanApplicationDetails',
          'occupation',
        ]);
    },
  });

  function submitBalconApplication() {
    // A missing or empty version ends the call silently: nothing is tracked, no refusal is cleared
    // and nothing is sent.
    if (!reviewedVersion) return;
    Tagger.track(lendingTaggings[LendingEventNames.BALCON_POST_CONFIRMATION]);
    // Drops the refusal of an earlier attempt, which would otherwise stay on the page while the
    // new one runs.
    setRefusal(undefined);
    submission.submit({
      applicationId,
      reviewedVersion,
      purpose: mapStringToEnum(loanPurpose, PersonalLoanApplicationPurpose),
    });
  }

  return { submitBalconApplication, submission, isLoading: submission.isSubmitting, refusal };
}
