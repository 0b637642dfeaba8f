import './texts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const SaveRateErrorCodes = { generic: 'ERR_APP_SAVE_RATE_GENERIC' } as const;

export const SaveRateErrors: TErrorsMap<typeof SaveRateErrorCodes.generic> = {
  [SaveRateErrorCodes.generic]: {
    titleTransKey: 'accounts.fx.savedRates.error.title',
    descriptionTransKey: 'accounts.fx.savedRates.error.description',
    primaryBtnTransKey: 'common.cta.ok',
  },
};
