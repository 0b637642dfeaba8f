import './texts';
import { FrontendErrorCodes } from '../AppError';
import type { TErrorsMap } from '../ErrorDefinition';

export const FrontendErrors: TErrorsMap<
  | typeof FrontendErrorCodes.RefusedAfterLeaving
  | typeof FrontendErrorCodes.UnansweredAfterLeaving
  | typeof FrontendErrorCodes.RequestNetworkError
> = {
  [FrontendErrorCodes.RefusedAfterLeaving]: {
    titleTransKey: 'errors.ERR_APP_REFUSED_AFTER_LEAVING.title',
    descriptionTransKey: 'errors.ERR_APP_REFUSED_AFTER_LEAVING.description',
  },
  [FrontendErrorCodes.UnansweredAfterLeaving]: {
    titleTransKey: 'errors.ERR_APP_UNANSWERED_AFTER_LEAVING.title',
    descriptionTransKey: 'errors.ERR_APP_UNANSWERED_AFTER_LEAVING.description',
  },
  [FrontendErrorCodes.RequestNetworkError]: {
    titleTransKey: 'errors.ERR_APP_REQUEST_NETWORK_ERROR.title',
    descriptionTransKey: 'errors.ERR_APP_REQUEST_NETWORK_ERROR.description',
  },
};
