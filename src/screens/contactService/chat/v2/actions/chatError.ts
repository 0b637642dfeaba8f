import { AppError } from '#/core/errors/AppError';
import { ErrorService } from '#/core/errors/ErrorService';
import { isCancellation } from '#/core/errors/errorHandler';
import type { ChatErrorCodes } from '../../state/ChatErrorCodes';

/** A request that the logout cancelled stays what it is, and so raises no alert. */
export function chatError(code: ChatErrorCodes, cause: unknown): unknown {
  if (isCancellation(ErrorService.getErrorCode(cause))) return cause;
  return new AppError(code, { debugMessage: cause instanceof Error ? cause.message : undefined });
}
