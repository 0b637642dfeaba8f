import './errorTexts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const TransferOutErrorCodes = {
  sharesNotAvailable: 'ERR_INVEST_STO_001',
  invalidDetails: 'ERR_INVEST_STO_002',
  partialLot: 'ERR_INVEST_STO_003',
  notOwnAccount: 'ERR_INVEST_STO_004',
} as const;
export type TransferOutErrorCodes = (typeof TransferOutErrorCodes)[keyof typeof TransferOutErrorCodes];

export const TransferOutErrors: TErrorsMap<TransferOutErrorCodes> = {
  [TransferOutErrorCodes.sharesNotAvailable]: {
    titleTransKey: 'investments.errors.ERR_INVEST_STO_001.title',
    descriptionTransKey: 'investments.errors.ERR_INVEST_STO_001.description',
  },
  [TransferOutErrorCodes.invalidDetails]: {
    titleTransKey: 'investments.errors.ERR_INVEST_STO_002.title',
    descriptionTransKey: 'investments.errors.ERR_INVEST_STO_002.description',
  },
  [TransferOutErrorCodes.partialLot]: {
    titleTransKey: 'investments.errors.ERR_INVEST_STO_003.title',
    descriptionTransKey: 'investments.errors.ERR_INVEST_STO_003.description',
  },
  [TransferOutErrorCodes.notOwnAccount]: {
    titleTransKey: 'investments.errors.ERR_INVEST_STO_004.title',
    descriptionTransKey: 'investments.errors.ERR_INVEST_STO_004.description',
  },
};
