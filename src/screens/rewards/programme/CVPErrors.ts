import type { TErrorsMap } from '#/core/errors/ErrorDefinition';
import './errorTexts';

export const CVPErrorCodes = { InsufficientBalance: 'ERR_CVP_002' } as const;

export const CVPGqlErrors: TErrorsMap = {
  [CVPErrorCodes.InsufficientBalance]: {
    titleTransKey: 'cards.cvp3.selection.errors.ERR_CVP_002.title',
    descriptionTransKey: 'cards.cvp3.selection.errors.ERR_CVP_002.description',
  },
};
