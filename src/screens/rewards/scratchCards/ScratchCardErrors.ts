import type { TErrorsMap } from '#/core/errors/ErrorDefinition';
import './redeem/texts';

export const ScratchCardErrors: TErrorsMap<'ERR_SCRATCH_001'> = {
  ERR_SCRATCH_001: {
    titleTransKey: 'errors.ERR_SCRATCH_001.title',
    descriptionTransKey: 'errors.ERR_SCRATCH_001.description',
  },
};
