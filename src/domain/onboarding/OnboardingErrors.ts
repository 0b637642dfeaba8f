import './errorTexts';
import { AppError } from '#/core/errors/AppError';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const OnboardingAppErrorCodes = {
  generic: 'ERR_APP_ONBOARDING_GENERIC',
  noDataReturnedFromGqlRequest: 'ERR_APP_ONBOARDING_NO_DATA',
} as const;

export const OnboardingServiceCodes = {
  otpVerificationCodeMissing: 'ERR_ONB_101',
  phoneNumberOrCountryCodeMissing: 'ERR_ONB_102',
  alreadySubmitted: 'ERR_ONB_103',
  phoneNumberTaken: 'ERR_ONB_104',
  incomplete: 'ERR_ONB_105',
  outsideHongKong: 'ERR_ONB_106',
  outdatedDocument: 'ERR_ONB_107',
  homeNotPermanent: 'ERR_ONB_108',
  phoneNumberOfCustomer: 'ERR_ONB_109',
} as const;

export const OnboardingErrors: TErrorsMap = Object.fromEntries(
  Object.values(OnboardingServiceCodes).map((code) => [
    code,
    { titleTransKey: `errors.${code}.title`, descriptionTransKey: `errors.${code}.description` } as const,
  ]),
);

/** The data of an answer that must have some. */
export function requireData<Data>(
  { data }: { data?: Data | null },
  debugMessage: string,
  code: string = OnboardingAppErrorCodes.noDataReturnedFromGqlRequest,
): Data {
  if (!data) throw new AppError(code, { debugMessage });
  return data;
}
