import './rebindingAppErrorTexts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const RebindingAppErrorCodes = {
  Generic: 'ERR_APP_REBINDING_GENERIC',
} as const;
export type RebindingAppErrorCodes = (typeof RebindingAppErrorCodes)[keyof typeof RebindingAppErrorCodes];

export const RebindingAppErrors: TErrorsMap<RebindingAppErrorCodes> = {
  [RebindingAppErrorCodes.Generic]: {
    titleTransKey: 'errors.ERR_APP_REBINDING_GENERIC.title',
    descriptionTransKey: 'errors.ERR_APP_REBINDING_GENERIC.description',
  },
};
