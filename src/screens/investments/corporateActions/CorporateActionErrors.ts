import './errorTexts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const CorporateActionErrorCodes = {
  expired: 'ERR_INVEST_VCA_001',
  exceedsEntitlement: 'ERR_INVEST_VCA_002',
  insufficientCash: 'ERR_INVEST_VCA_003',
  declined: 'ERR_INVEST_VCA_004',
  invalid: 'ERR_INVEST_VCA_005',
  sharesNotAvailable: 'ERR_INVEST_VCA_006',
  changed: 'ERR_INVEST_VCA_007',
} as const;
export type CorporateActionErrorCodes = (typeof CorporateActionErrorCodes)[keyof typeof CorporateActionErrorCodes];

export const CorporateActionErrors: TErrorsMap<CorporateActionErrorCodes> = {
  [CorporateActionErrorCodes.expired]: {
    titleTransKey: 'investments.errors.ERR_INVEST_VCA_001.title',
    descriptionTransKey: 'investments.errors.ERR_INVEST_VCA_001.description',
  },
  [CorporateActionErrorCodes.exceedsEntitlement]: {
    titleTransKey: 'investments.errors.ERR_INVEST_VCA_002.title',
    descriptionTransKey: 'investments.errors.ERR_INVEST_VCA_002.description',
  },
  [CorporateActionErrorCodes.insufficientCash]: {
    titleTransKey: 'investments.errors.ERR_INVEST_VCA_003.title',
    descriptionTransKey: 'investments.errors.ERR_INVEST_VCA_003.description',
  },
  [CorporateActionErrorCodes.declined]: {
    titleTransKey: 'investments.errors.ERR_INVEST_VCA_004.title',
    descriptionTransKey: 'investments.errors.ERR_INVEST_VCA_004.description',
  },
  [CorporateActionErrorCodes.invalid]: {
    titleTransKey: 'investments.errors.ERR_INVEST_VCA_004.title',
    descriptionTransKey: 'investments.errors.ERR_INVEST_VCA_004.description',
  },
  [CorporateActionErrorCodes.sharesNotAvailable]: {
    titleTransKey: 'investments.errors.ERR_INVEST_VCA_006.title',
    descriptionTransKey: 'investments.errors.ERR_INVEST_VCA_006.description',
  },
  [CorporateActionErrorCodes.changed]: {
    titleTransKey: 'investments.errors.ERR_INVEST_VCA_007.title',
    descriptionTransKey: 'investments.errors.ERR_INVEST_VCA_007.description',
  },
};
