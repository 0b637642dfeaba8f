import { ErrorService } from '#/core/errors/ErrorService';
import { isCancellation } from '#/core/errors/errorHandler';
import { isRefusal } from './isRefusal';

/** For a request that does no harm when it is sent twice: the bank may have accepted it, and only the answer be lost. */
export const repeatIfUnanswered = <Result>(send: () => Promise<Result>): Promise<Result> =>
  send().catch((error: unknown) => {
    if (isRefusal(error) || isCancellation(ErrorService.getErrorCode(error))) throw error;
    return send();
  });
