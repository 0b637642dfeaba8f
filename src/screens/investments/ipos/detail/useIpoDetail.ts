import { useEffect } from 'react';
import { ErrorService } from '#/core/errors/ErrorService';
import { useInvestmentIpoQuery } from '#/domain/investments/ipos/ipos.generated';
import { IpoErrorCodes } from '../IpoErrors';
import { useErrorLogs } from './useErrorLogs';
import { useScreenRefetchAndError } from './useScreenRefetchAndError';

/** Prices, dates and the customer's application are decided on, so they never come from the cache. */
export function useIpoDetail({ ipoId }: { ipoId: string }) {
  const { data, loading, error, refetch } = useInvestmentIpoQuery({
    variables: { id: ipoId },
    fetchPolicy: 'network-only',
  });
  const ipoDetail = data?.investmentIpo;
  const logError = useErrorLogs();
  const { isRetrying, ...screen } = useScreenRefetchAndError([refetch], [ipoDetail ? undefined : error]);

  useEffect(() => {
    if (error) logError(error.message, { ipoId });
  }, [error, ipoId, logError]);

  /** An offering that has ended is shown to those who took part in it alone, whatever was read of it before. */
  const hasEnded = error !== undefined && ErrorService.getErrorCode(error) === IpoErrorCodes.closed;
  return { ...screen, hasEnded, ipoDetail, isLoading: (loading && !ipoDetail) || isRetrying, refetch };
}
