/*
 * Runs the scanners and turns their outcomes into a verification id, nothing, or an AppError. Each
 * path first opens a verification on the server, then starts the scanner with what the server
 * returned. A cancel is not an error to the callers: they get no id and stop there. Judging the
 * scan is left to confirmIdv.
 */
import { config } from '#/core/config/config';
import { AppError } from '#/core/errors/AppError';
import { ErrorService } from '#/core/errors/ErrorService';
import { uuid } from '#/platform/crypto/random';
import { identityCheck } from '#/platform/identityCheck/identityCheck';
import type { Credential, ScanResult, ScanSession } from '#/platform/identityCheck/types';
import { initIdv, initIdvTransaction, initJumiokyxTransaction } from './idvService';
import { JumioErrorCodes } from './JumioErrors';

type Launcher = (session: ScanSession) => Promise<{ credentials: readonly Credential[] }>;

export const ZolozService = identityCheck.zoloz;

export const isJumioIdCredential = ({ category }: Credential) => category === 'ID';

/**
 * Narrows a result to one with credentials. A failure of 'cancelled' becomes UserCancelAction, and
 * every other failure becomes Generic.
 */
function requireCredentials(result: ScanResult) {
  if ('credentials' in result) return result;
  throw new AppError(result.failure === 'cancelled' ? JumioErrorCodes.UserCancelAction : JumioErrorCodes.Generic);
}

export const launchJumio: Launcher = async (session) => requireCredentials(await identityCheck.jumio.start(session));

/** Scans a Hong Kong identity card and its holder. A cancel gives no verification. */
export async function startIdv(
  launch: Launcher,
  customerId: string,
): Promise<{ identityVerificationId?: string; idCredential?: Credential }> {
  // Goes unused unless a cancelled scan is skipped, when it is sent with the second transaction.
  const mockContext = uuid();
  const { identityVerificationId, sdkToken, dataCenter } = await initJumiokyxTransaction(customerId);
  try {
    const { credentials } = await launch({ sdkToken, dataCenter });
    return { identityVerificationId, idCredential: credentials.find(isJumioIdCredential) };
  } catch (error) {
    const maySkip = config.jumio.enableSkip && config.allowStandIns;
    // With no skip allowed the handler is undefined, and a cancel starts no second transaction.
    const skipped = await ErrorService.handleErrors(error, {
      [JumioErrorCodes.UserCancelAction]: maySkip ? () => initJumiokyxTransaction(customerId, mockContext) : undefined,
    });
    // The id of the cancelled transaction is dropped on purpose: only a skip brings a new one, and
    // without an id scanCustomer's callers end the step quietly.
    return { identityVerificationId: skipped?.identityVerificationId };
  }
}

/** Scans a mainland document. A cancel gives nothing. */
export async function startMainlandScan(customerId: string, documentType: 'CNID' | 'EEP') {
  // The order is fixed: the transaction needs both this id and the scanner's meta info, and the
  // scanner needs the transaction.
  const { identityVerificationId } = await initIdv(customerId);
  const metaInfo = await ZolozService.getMetaInfo();
  const transaction = await initIdvTransaction({ identityVerificationId, documentType, metaInfo });
  const result = await ZolozService.initZolozSdk(transaction, documentType);
  // Checked before requireCredentials, which would throw for a cancel as well. Any other failure
  // goes on to the next line and is thrown as Generic.
  if ('failure' in result && result.failure === 'cancelled') return undefined;
  requireCredentials(result);
  return transaction;
}
