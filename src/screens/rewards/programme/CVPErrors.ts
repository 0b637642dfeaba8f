import type { TErrorsMap } from '#/core/errors/ErrorDefinition';
import './errorTexts';

export const CVPErrorCodes = { InsufficientBalance: 'ERR_CVP_002', FeeChanged: 'ERR_CVP_003' } as const;

export const CVPGqlErrors: TErrorsMap = {
  [CVPErrorCodes.InsufficientBalance]: {
    titleTransKey: 'cards.cvp3.selection.errors.ERR_CVP_002.title',
    descriptionTransKey: 'cards.cvp3.selection.errors.ERR_CVP_002.description',
  },
  [CVPErrorCodes.FeeChanged]: {
    titleTransKey: 'cards.cvp3.selection.errors.ERR_CVP_003.title',
    descriptionTransKey: 'cards.cvp3.selection.errors.ERR_CVP_003.description',
  },
};
