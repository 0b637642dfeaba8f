import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type ParamsOf, Routes } from '#/core/navigation/routes';
import { useSubmission } from '#/core/submission/useSubmission';
import { usePostOrderSubmissionHandler } from '../activity/usePostOrderSubmissionHandler';
import { editIpoApplication } from './ipoApplications';
import type { SubscriptionOption } from './useIPOSubscriptionState';

type Options = {
  navParams: ParamsOf<'InvestmentsIPOSubscriptionSuccess'>;
  ipoId: string;
  selectedSubscriptionOption?: SubscriptionOption;
  reviewedShares?: number;
  onOrderEdited?: () => void;
  onRefused: (error: AppError) => void;
};

export function useOrderEditing(options: Options) {
  const { navParams, ipoId, selectedSubscriptionOption, reviewedShares, onOrderEdited, onRefused } = options;
  const markAsProcessing = usePostOrderSubmissionHandler();

  const submission = useSubmission(editIpoApplication, {
    onDone() {
      if (selectedSubscriptionOption) {
        markAsProcessing(ipoId, { expectedAppliedLots: selectedSubscriptionOption.numberOfLots });
      }
      onOrderEdited?.();
      NavigationService.replace(Routes.InvestmentsIPOSubscriptionSuccess, { ...navParams, isEditMode: true });
    },
    onRefused,
  });

  return {
    submission,
    isEditing: submission.isSubmitting,
    editOrder() {
      if (!selectedSubscriptionOption) {
        throw new AppError(FrontendErrorCodes.MissingRequiredData, { debugMessage: 'Missing IPO subscription option' });
      }
      submission.submit({ ipoId, offerShares: selectedSubscriptionOption.offerShares, reviewedShares });
    },
  };
}
