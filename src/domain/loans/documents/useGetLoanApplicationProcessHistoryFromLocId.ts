import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useCreditRiskLocApplicationQuery } from '#/domain/credit/documents/documents.generated';
import { getLocApplicationStatus } from '#/domain/credit/locApplication';
import { isUndecided } from './applicationHistory';

const POLL_INTERVAL = 5000;

/** Follows the application for as long as the bank has the next word. */
export function useGetLoanApplicationProcessHistoryFromLocId(locId: string) {
  const { data: application, ...query } = useQueryState(
    useCreditRiskLocApplicationQuery({ variables: { locApplicationId: locId }, fetchPolicy: 'network-only' }),
    ({ locApplication: { status, createdAt, documentsUploadProcess: process } }) => ({
      createdAt,
      process,
      status: getLocApplicationStatus(status),
    }),
  );
  const isInReview = application && isUndecided(application.status) && !application.process?.isWaitingForFiles;
  usePollWhileShown(query.refetch, POLL_INTERVAL, { skip: !isInReview });
  return { application, ...query };
}
