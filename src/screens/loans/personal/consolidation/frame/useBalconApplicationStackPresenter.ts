/*
 * Turns the bank's answer on drafts and eligibility into the flags by which
 * `BalconApplicationStack` picks its page. The first hook queries without the cache and reshapes
 * the data; the second freezes the first answer and derives the flags from it.
 */
import { useFirstValue } from '#/components/hooks/useFirstValue';
import { mapStringToEnum } from '#/components/strings/mapStringToEnum';
import { PersonalLoanType as ServerLoanType } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { PersonalLoanApplicationStatus } from '../../common/personalLoanEnums';
import { useDraftPersonalLoanApplicationQuery } from '../consolidation.generated';

/**
 * Applying takes both flags, enabled and eligible. Without a draft the application stays empty,
 * and a draft without consolidation data counts as not resumable.
 */
function useDraftPersonalLoanApplicationUseCase(loanTypes: ServerLoanType[]) {
  const query = useDraftPersonalLoanApplicationQuery({ variables: { loanTypes }, fetchPolicy: 'no-cache' });
  return useQueryState(query, ({ personalLoanApplication: application, personalLoanEligibilityCheck }) => {
    const { isEnabled, isEligible, rejectionCodes } = personalLoanEligibilityCheck.balanceConsolidation;
    return {
      mayApply: isEnabled && isEligible,
      rejectionCodes,
      personalLoanApplication: application && {
        applicationId: application.terms.applicationId,
        status: mapStringToEnum(application.terms.status, PersonalLoanApplicationStatus),
        canResume: application.balanceConsolidation?.hasPassedPreliminaryCheck ?? false,
      },
    };
  });
}

/** The bank's first answer decides. Whatever it says later, the steps stay as they are. */
export function useBalconApplicationStackPresenter() {
  const draft = useDraftPersonalLoanApplicationUseCase([ServerLoanType.BalanceConsolidation]);
  const answer = useFirstValue(draft.data);
  const application = answer?.personalLoanApplication;
  const shouldNavigateToApplicationHub = application?.status === PersonalLoanApplicationStatus.IN_PROGRESS;

  // With no answer yet, the page loads until an error arrives. With one, later errors are ignored,
  // and only an application in progress keeps loading true, so that the wheel covers the redirect.
  // For example, a draft that is not in progress, with `isEnabled` true and `isEligible` false,
  // gives neither loading nor error but a refusal.
  return {
    isLoading: answer ? shouldNavigateToApplicationHub : !draft.hasError,
    hasError: !answer && draft.hasError,
    refetch: draft.refetch,
    shouldNavigateToApplicationHub,
    applicationId: application?.applicationId,
    canResume: application?.canResume ?? false,
    // Also with a draft, which stays: the bank would refuse it at the last step.
    isRefused: answer !== undefined && !shouldNavigateToApplicationHub && !answer.mayApply,
    rejectionCodes: answer?.rejectionCodes ?? [],
  };
}
