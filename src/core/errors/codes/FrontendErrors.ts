import './texts';
import { FrontendErrorCodes } from '../AppError';
import type { TErrorsMap } from '../ErrorDefinition';

export const FrontendErrors: TErrorsMap<typeof FrontendErrorCodes.RequestNetworkError> = {
  [FrontendErrorCodes.RequestNetworkError]: {
    titleTransKey: 'errors.ERR_APP_REQUEST_NETWORK_ERROR.title',
    descriptionTransKey: 'errors.ERR_APP_REQUEST_NETWORK_ERROR.description',
  },
};
