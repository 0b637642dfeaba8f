import type { ErrorAlertOptions } from '#/core/errors/useErrorAlert';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { InvestmentHandledGqlErrorCodes } from './account/InvestmentAccountErrorCodes';
import './texts';

/** Why the bank opens no account, or none yet. */
export function describeRefusal(t: TranslationFunction, cause: unknown): ErrorAlertOptions {
  const { errorCode, additionalData } = toAppError(cause);
  if (errorCode !== InvestmentHandledGqlErrorCodes.notOpened) return { errorCodeToTranslate: errorCode };
  const known = additionalData?.reason;
  const reason = known === 'TOO_OLD' || known === 'US_TAXPAYER' ? known : 'other';
  return {
    title: t('investments.onboarding.eSignature.refused'),
    description: t(`investments.onboarding.eSignature.refused.${reason}`),
  };
}
