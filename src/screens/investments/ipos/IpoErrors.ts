import './errorTexts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const IpoErrorCodes = {
  closed: 'ERR_INVEST_IPO_001',
  alreadyApplied: 'ERR_INVEST_IPO_002',
  insufficientCash: 'ERR_INVEST_IPO_003',
  declined: 'ERR_INVEST_IPO_004',
  quantity: 'ERR_INVEST_IPO_005',
  changed: 'ERR_INVEST_IPO_006',
} as const;
export type IpoErrorCodes = (typeof IpoErrorCodes)[keyof typeof IpoErrorCodes];

export const IpoErrors: TErrorsMap<IpoErrorCodes> = {
  [IpoErrorCodes.closed]: {
    titleTransKey: 'investments.errors.ERR_INVEST_IPO_001.title',
    descriptionTransKey: 'investments.errors.ERR_INVEST_IPO_001.description',
  },
  [IpoErrorCodes.alreadyApplied]: {
    titleTransKey: 'investments.errors.ERR_INVEST_IPO_002.title',
    descriptionTransKey: 'investments.errors.ERR_INVEST_IPO_002.description',
  },
  [IpoErrorCodes.insufficientCash]: {
    titleTransKey: 'investments.errors.ERR_INVEST_IPO_003.title',
    descriptionTransKey: 'investments.errors.ERR_INVEST_IPO_003.description',
  },
  [IpoErrorCodes.declined]: {
    titleTransKey: 'investments.errors.ERR_INVEST_IPO_004.title',
    descriptionTransKey: 'investments.errors.ERR_INVEST_IPO_004.description',
  },
  [IpoErrorCodes.quantity]: {
    titleTransKey: 'investments.errors.ERR_INVEST_IPO_005.title',
    descriptionTransKey: 'investments.errors.ERR_INVEST_IPO_005.description',
  },
  [IpoErrorCodes.changed]: {
    titleTransKey: 'investments.errors.ERR_INVEST_IPO_006.title',
    descriptionTransKey: 'investments.errors.ERR_INVEST_IPO_006.description',
  },
};
