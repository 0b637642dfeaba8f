import type { AppError } from '#/core/errors/AppError';
import { InvestmentIpoStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type ParamsOf, Routes } from '#/core/navigation/routes';
import { useSubmission } from '#/core/submission/useSubmission';
import { usePostOrderSubmissionHandler } from '../activity/usePostOrderSubmissionHandler';
import { createIpoApplication } from './ipoApplications';

type Options = {
  navParams: ParamsOf<'InvestmentsIPOSubscriptionSuccess'>;
  ipoId: string;
  numberOfSharesApplied?: number;
  onOrderCreated?: () => void;
  onRefused: (error: AppError) => void;
};

export function useOrderCreation({ navParams, ipoId, numberOfSharesApplied, onOrderCreated, onRefused }: Options) {
  const markAsProcessing = usePostOrderSubmissionHandler();

  const submission = useSubmission(createIpoApplication, {
    onDone() {
      markAsProcessing(ipoId, { expectedStatus: InvestmentIpoStatus.Applied });
      onOrderCreated?.();
      NavigationService.replace(Routes.InvestmentsIPOSubscriptionSuccess, navParams);
    },
    onRefused,
  });

  return {
    submission,
    isConfirming: submission.isSubmitting,
    confirmOrder() {
      if (numberOfSharesApplied) submission.submit({ ipoId, numberOfSharesApplied });
    },
  };
}
