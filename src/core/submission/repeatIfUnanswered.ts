import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { ErrorService } from '#/core/errors/ErrorService';
import { isCancellation } from '#/core/errors/errorHandler';
import { isRefusal } from './isRefusal';
import { logSubmissionError } from './logSubmissionError';

const isAnswer = (error: unknown) => isRefusal(error) || isCancellation(ErrorService.getErrorCode(error));

/** For a request that does no harm when it is sent twice: the bank may have accepted it, and only the answer be lost. */
export const repeatIfUnanswered = <Result>(send: () => Promise<Result>): Promise<Result> =>
  send().catch((error: unknown) => {
    if (isAnswer(error)) throw error;
    return send();
  });

/** The same for what the customer must not take for undone. An error without an answer says that nobody knows yet. */
export const settleDeed = <Result>(send: () => Promise<Result>): Promise<Result> =>
  repeatIfUnanswered(send).catch((error: unknown) => {
    if (isAnswer(error)) throw error;
    logSubmissionError(error);
    throw new AppError(FrontendErrorCodes.Unanswered);
  });
