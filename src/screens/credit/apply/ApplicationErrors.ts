/*
 * Pairs three lending error codes with the text keys of their title and description. The
 * side-effect import registers those texts, and the TErrorsMap type makes the compiler ask for an
 * entry for each listed code.
 */
import './errorTexts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const ApplicationErrors: TErrorsMap<'ERR_LEND_APP_001' | 'ERR_LEND_LIMIT_001' | 'ERR_LEND_LIMIT_002'> = {
  ERR_LEND_APP_001: {
    titleTransKey: 'lending.application.errors.cannotApply.title',
    descriptionTransKey: 'lending.application.errors.cannotApply.description',
  },
  ERR_LEND_LIMIT_001: {
    titleTransKey: 'lending.application.errors.limitRefused.title',
    descriptionTransKey: 'lending.application.errors.limitRefused.description',
  },
  ERR_LEND_LIMIT_002: {
    titleTransKey: 'lending.application.errors.cannotIncrease.title',
    descriptionTransKey: 'lending.application.errors.cannotIncrease.description',
  },
};
