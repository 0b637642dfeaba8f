/*
 * Names the error codes of time deposits and maps them to the keys of their texts. The bare import
 * of `./texts` is there for its effect: it runs the module that defines texts for this domain.
 */
import './texts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const TimeDepositErrorCodes = {
  generic: 'ERR_DEP_TIME_001',
  feeGreaterThanPrincipal: 'ERR_DEP_TIME_002',
  termsChanged: 'ERR_DEP_TIME_003',
  renewed: 'ERR_DEP_TIME_004',
  ended: 'ERR_DEP_TIME_005',
  tooMany: 'ERR_DEP_TIME_006',
} as const;
/**
 * Type and constant share a name, so one import serves both as the list of codes and as the union
 * of their values.
 */
export type TimeDepositErrorCodes = (typeof TimeDepositErrorCodes)[keyof typeof TimeDepositErrorCodes];

/**
 * Take the keys from this map and do not build them from a code: `generic` is ERR_DEP_TIME_001 but
 * uses the ACC_GENERIC texts, and `ended` borrows those of the deposit's detail page. Two entries,
 * `generic` and `renewed`, also name a label for the primary button.
 */
export const TimeDepositErrors: TErrorsMap<TimeDepositErrorCodes> = {
  [TimeDepositErrorCodes.generic]: {
    titleTransKey: 'errors.ERR_DEP_TIME_ACC_GENERIC.title',
    descriptionTransKey: 'errors.ERR_DEP_TIME_ACC_GENERIC.description',
    primaryBtnTransKey: 'errors.ERR_DEP_TIME_ACC_GENERIC.primaryBtn.label',
  },
  [TimeDepositErrorCodes.feeGreaterThanPrincipal]: {
    titleTransKey: 'errors.ERR_DEP_TIME_002.title',
    descriptionTransKey: 'errors.ERR_DEP_TIME_002.description',
  },
  [TimeDepositErrorCodes.termsChanged]: {
    titleTransKey: 'errors.ERR_DEP_TIME_003.title',
    descriptionTransKey: 'errors.ERR_DEP_TIME_003.description',
  },
  [TimeDepositErrorCodes.renewed]: {
    titleTransKey: 'errors.ERR_DEP_TIME_004.title',
    descriptionTransKey: 'errors.ERR_DEP_TIME_004.description',
    primaryBtnTransKey: 'errors.ERR_DEP_TIME_004.primaryBtn.label',
  },
  [TimeDepositErrorCodes.ended]: {
    titleTransKey: 'accounts.timeDeposit.detail.ended',
    descriptionTransKey: 'accounts.timeDeposit.detail.ended.description',
  },
  [TimeDepositErrorCodes.tooMany]: {
    titleTransKey: 'errors.ERR_DEP_TIME_006.title',
    descriptionTransKey: 'errors.ERR_DEP_TIME_006.description',
  },
};
