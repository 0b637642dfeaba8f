import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { PersonalLoanType } from '../../common/personalLoanEnums';
import { usePersonalLoanApplicationProgressUseCase } from '../usePersonalLoanApplicationProgressUseCase';

/** The bank does not repeat an event that was missed. */
const POLL_INTERVAL = 15_000;

export function usePersonalLoanApplicationDetailsScreenPresenter(application: { applicationId: string }) {
  const { data, isLoading, hasError, refetch } = usePersonalLoanApplicationProgressUseCase(application);
  usePollWhileShown(refetch, POLL_INTERVAL, { skip: !data || data.ending !== undefined });
  const loanType = data?.personalLoanApplication.loanProductType;
  const isConsolidation = loanType === PersonalLoanType.BALANCE_CONSOLIDATION;

  return {
    loanApplication: data && {
      principal: data.personalLoanApplication.loanAmount,
      tenor: data.personalLoanApplication.tenor,
      progress: data.progress,
      reuploadMessages: data.reuploadMessages,
      isDocumentUploadCaseActive: data.isDocumentUploadCaseActive,
      ending: data.ending,
      loanType,
    },
    componentVisibility: { isProgressInfoButtonVisible: isConsolidation, isCallSalesButtonVisible: isConsolidation },
    isLoading,
    hasError,
    refetch,
  };
}
