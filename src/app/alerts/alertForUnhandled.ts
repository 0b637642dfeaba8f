import '../fallbacks/texts';
import { FrontendErrorCodes } from '#/core/errors/AppError';
import { type AlertProperties, errorHandler, UNKNOWN_ERROR_CODE } from '#/core/errors/errorHandler';
import { loadFeatureErrors } from '#/core/errors/errorsMap';
import { isRecord } from '#/core/errors/isRecord';
import { loadFeatures } from '#/core/features/registry';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { isOutOfReach } from '#/core/graphql/reach';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { isFromOldVersion } from '#/platform/pageCode/isFromOldVersion';

const NEW_VERSION_ALERT: AlertProperties = {
  isVisible: true,
  titleTS: 'app.newVersion.title',
  descriptionTS: 'app.newVersion.description',
  primaryBtnTS: 'app.newVersion.reload',
  offersRestart: true,
};

/** Logs a failure that nobody handled, and says what the customer is to see of it. */
export async function alertForUnhandled(reason: unknown): Promise<AlertProperties> {
  const hasLostConnection = isOutOfReach();
  // This is how a query ends whose screen was closed.
  if (isRecord(reason) && reason.name === 'AbortError') return { isVisible: false };
  if (await isFromOldVersion(reason)) return NEW_VERSION_ALERT;

  // Also before a login the code may be that of any feature: a link's handler, say, has failed.
  await loadFeatures().catch(() => undefined);
  await loadFeatureErrors();
  const alert = errorHandler(toAppError(reason));
  Logger[alert.isVisible ? 'error' : 'info'](reason, {}, { squad: Squad.FEAS, journey: Journey.SHARED });
  const isUnexplained = alert.errorCode === UNKNOWN_ERROR_CODE;
  return isUnexplained && hasLostConnection
    ? errorHandler({ errorCode: FrontendErrorCodes.RequestNetworkError })
    : alert;
}
