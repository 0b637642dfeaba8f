import { DaonErrorCodes, mapDaonErrorCodes } from '#/auth/authenticator/DaonErrorCodes';
import { DaonService } from '#/auth/authenticator/DaonService';
import { AppError } from '#/core/errors/AppError';
import type { SdkError, SdkResult } from '#/platform/authenticator/types';
import { OAuthErrorCodes } from './OAuthErrorCodes';

const toAppError = (error: SdkError, debugMessage: string) =>
  new AppError(mapDaonErrorCodes(error.code), {
    debugMessage,
    additionalData: { ...error, PasscodeRetriesRemainingCount: DaonService.getPasscodeRetriesRemainingCount() },
  });

export function assertAuthenticatorResult(
  result: SdkResult | null | undefined,
  operation: 'Registration' | 'Authentication',
  kind: 'FIDO' | 'ADoS' | 'SILENT',
): SdkResult {
  if (!result) {
    throw new AppError(DaonErrorCodes.Generic, {
      debugMessage: `No daon result for ${kind}, please perform ${operation}`,
    });
  }
  if (result.error) throw toAppError(result.error, `Failed ${kind} ${operation} `);
  return result;
}

export function handleDaonSDKError(result: SdkResult | null): void {
  if (result?.error) throw toAppError(result.error, 'The authenticator SDK reported a failure');
}

/** The message to post. Nothing may be posted after an SDK operation that failed or gave no result. */
export function requireSdkResponse(result: SdkResult | null, missingMessage: string): string {
  handleDaonSDKError(result);
  if (!result) throw new AppError(OAuthErrorCodes.Generic, { debugMessage: missingMessage });
  return result.response;
}
