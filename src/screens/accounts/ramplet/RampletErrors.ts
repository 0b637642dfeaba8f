/*
 * Gives each Ramplet error code the ids of its title and description. The title for `tooMany` is
 * borrowed from the registration texts, so rewording it there changes this error as well.
 */
import './texts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const RampletErrorCodes = { refused: 'ERR_DEP_NEW_FUND_001', tooMany: 'ERR_DEP_NEW_FUND_002' } as const;

export const RampletErrors: TErrorsMap = {
  [RampletErrorCodes.refused]: {
    titleTransKey: 'errors.ERR_DEP_NEW_FUND_001.title',
    descriptionTransKey: 'errors.ERR_DEP_NEW_FUND_001.description',
  },
  [RampletErrorCodes.tooMany]: {
    titleTransKey: 'accounts.newFunds.registration.maximum.title',
    descriptionTransKey: 'errors.ERR_DEP_NEW_FUND_002.description',
  },
};
