/*
 * Finds the loan that is under verification, works out what it waits for, and shares that as a
 * notice for the header and as a status in the store. The loan's id leads to the application,
 * whose document history gives the status; stageOf reduces such a status to a stage.
 */
import { useEffect } from 'react';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { useTypedDispatch } from '#/core/state/hooks';
import { VERIFYING_LOAN } from '#/domain/credit/account/loanListInputs';
import { useCreditRiskLocApplicationQuery } from '#/domain/credit/documents/documents.generated';
import { LoanProductType } from '#/domain/credit/lendingTypes';
import { useGetCustomerLoansListQuery } from '../borrowings/loanLists.generated';
import { mapLoanProductTypeFromLoanOnCard } from '../borrowings/mapLoanAccount';
import { setLatestLoanApplicationStatus } from '../common/state/cashLoanSlice';
import { LoanNoticeStatus } from '../common/state/LoanNoticeStatus';

function usePendingLoanRepository({ skip = false } = {}) {
  const loan = useQueryState(
    useGetCustomerLoansListQuery({ variables: VERIFYING_LOAN, skip }),
    (answer) => answer.listCustomerLoans.items[0],
  );
  // Runs after the loan is known, because it needs the loan's id; the fallback isn't sent, as
  // `skip` holds without a loan.
  const application = useQueryState(
    useCreditRiskLocApplicationQuery({
      variables: { locApplicationId: loan.data?.id ?? '' },
      skip: skip || !loan.data,
    }),
    (answer) => answer.locApplication,
  );
  const { refetch, ...status } = combineQueries(loan, application);
  return {
    ...status,
    // A failed refetch resolves to undefined, so callers needn't catch it.
    refetch: () => refetch().catch(() => undefined),
    data: { pendingLoan: loan.data, creditRiskLocApplication: application.data },
  };
}

const WAITING_FOR_FILES = [
  LoanNoticeStatus.UPLOAD_PENDING,
  LoanNoticeStatus.REUPLOAD_PENDING,
  LoanNoticeStatus.AV_SCAN_FAILED,
];

/** Where a loan under verification stands. The cash loan's slice keeps a copy. */
export function useLoanNoticeStatus({ skip = false } = {}) {
  const dispatch = useTypedDispatch();
  const {
    data: { pendingLoan, creditRiskLocApplication },
    ...query
  } = usePendingLoanRepository({ skip });
  const latest = creditRiskLocApplication?.documentsUploadProcess?.history.at(-1)?.type;
  // The last entry of the history decides: REUPLOAD_PENDING stays as it is, while a type outside
  // the list, or no history, reads as UNDER_REVIEW.
  const status: LoanNoticeStatus = pendingLoan
    ? (WAITING_FOR_FILES.find((waiting) => waiting === latest) ?? LoanNoticeStatus.UNDER_REVIEW)
    : LoanNoticeStatus.APPLICATION_NOT_UNDER_VERIFY;

  useEffect(() => {
    dispatch(setLatestLoanApplicationStatus(status));
  }, [dispatch, status]);

  // Held back while loading, because until the application arrives the status would read
  // UNDER_REVIEW.
  const notice = pendingLoan &&
    !query.isLoading && {
      locId: pendingLoan.id,
      status,
      loanProductType: mapLoanProductTypeFromLoanOnCard(pendingLoan.type) ?? LoanProductType.LoanOnCardCashLoan,
    };
  return { ...query, notice: notice || undefined };
}

type ApplicationStage = 'review' | 'upload' | 'reupload';

export function stageOf(status: LoanNoticeStatus): ApplicationStage {
  if (status === LoanNoticeStatus.UNDER_REVIEW) return 'review';
  // REUPLOAD_PENDING and AV_SCAN_FAILED both end as 'reupload'.
  return status === LoanNoticeStatus.UPLOAD_PENDING ? 'upload' : 'reupload';
}
