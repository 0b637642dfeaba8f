/*
 * Lists the error codes of lending and gives each the translation keys of its title and
 * description. The bare imports load the modules of the texts. A new code belongs in both objects:
 * the first defines it, and the second says what the customer reads.
 */
import '#/core/errors/texts';
import './lendingErrorTexts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

/**
 * `as const` keeps each value as a literal type; without it the type below would be just string.
 */
export const LendingErrorCodes = {
  tooManyRecurringPayments: 'ERR_LEND_REP_201_002',
  tooManyRecurringPaymentsLocal: 'LOCAL_ERR_LEND_REP_201_002',
  repaymentTooHigh: 'ERR_LEND_REP_201_003',
  repaymentFigureChanged: 'ERR_LEND_REP_201_004',
  closingInterestChanged: 'ERR_LEND_CLOSE_001',
  couldNotStartCreditIncreaseLimit: 'LOCAL_ERR_LEND_CREDIT_INCREASE_LIMIT_001',
  invalidFileFormat: 'ERR_CRDU_400_001',
} as const;
/**
 * Shares its name with the object, so one import serves as value and as type. It is the union of
 * the codes and grows with the object.
 */
export type LendingErrorCodes = (typeof LendingErrorCodes)[keyof typeof LendingErrorCodes];

/**
 * The text keys can't be derived from the codes. The local variant for too many recurring payments
 * takes the common title and the description of the bank's code, and the code for a wrong file
 * format has keys under INVALID_FILE_FORMAT.
 */
export const LendingErrors: TErrorsMap<LendingErrorCodes> = {
  [LendingErrorCodes.tooManyRecurringPayments]: {
    titleTransKey: 'lending.errors.ERR_LEND_REP_201_002.title',
    descriptionTransKey: 'lending.errors.ERR_LEND_REP_201_002.description',
  },
  [LendingErrorCodes.tooManyRecurringPaymentsLocal]: {
    titleTransKey: 'common.general.errorDialog.genericTitle',
    descriptionTransKey: 'lending.errors.ERR_LEND_REP_201_002.description',
  },
  [LendingErrorCodes.repaymentTooHigh]: {
    titleTransKey: 'lending.errors.ERR_LEND_REP_201_003.title',
    descriptionTransKey: 'lending.errors.ERR_LEND_REP_201_003.description',
  },
  [LendingErrorCodes.repaymentFigureChanged]: {
    titleTransKey: 'lending.errors.ERR_LEND_REP_201_004.title',
    descriptionTransKey: 'lending.errors.ERR_LEND_REP_201_004.description',
  },
  [LendingErrorCodes.closingInterestChanged]: {
    titleTransKey: 'lending.errors.ERR_LEND_CLOSE_001.title',
    descriptionTransKey: 'lending.errors.ERR_LEND_CLOSE_001.description',
  },
  [LendingErrorCodes.couldNotStartCreditIncreaseLimit]: {
    titleTransKey: 'lending.errors.LOCAL_ERR_LEND_CREDIT_INCREASE_LIMIT_001.title',
    descriptionTransKey: 'lending.errors.LOCAL_ERR_LEND_CREDIT_INCREASE_LIMIT_001.description',
  },
  [LendingErrorCodes.invalidFileFormat]: {
    titleTransKey: 'lending.errors.INVALID_FILE_FORMAT.title',
    descriptionTransKey: 'lending.errors.INVALID_FILE_FORMAT.description',
  },
};
