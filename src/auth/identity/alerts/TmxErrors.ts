import { TmxErrorCodes } from '#/core/deviceRisk/TmxErrorCodes';
import type { ErrorDefinition, TErrorsMap } from '#/core/errors/ErrorDefinition';
import './texts';

const generic: ErrorDefinition = {
  titleTransKey: 'errors.ERR_APP_TMX_GENERIC.title',
  descriptionTransKey: 'errors.ERR_APP_TMX_GENERIC.description',
};

export const TmxErrors: TErrorsMap<TmxErrorCodes> = {
  [TmxErrorCodes.Generic]: generic,
  [TmxErrorCodes.SdkNotInitialized]: generic,
  [TmxErrorCodes.InitializationFailed]: generic,
};
