import './texts';
import { GqlErrorCodes } from '#/core/graphql/schema.generated';
import { FrontendErrorCodes } from '../AppError';
import type { TErrorsMap } from '../ErrorDefinition';

export const FrontendErrors: TErrorsMap<
  | typeof FrontendErrorCodes.Unanswered
  | typeof FrontendErrorCodes.RefusedAfterLeaving
  | typeof FrontendErrorCodes.UnansweredAfterLeaving
  | typeof FrontendErrorCodes.RequestNetworkError
  | typeof GqlErrorCodes.Forbidden
  | typeof GqlErrorCodes.AnswersChanged
  | typeof GqlErrorCodes.DetailsUnconfirmed
  | typeof GqlErrorCodes.StepUpRequired
> = {
  [FrontendErrorCodes.Unanswered]: {
    titleTransKey: 'errors.ERR_APP_UNANSWERED.title',
    descriptionTransKey: 'errors.ERR_APP_UNANSWERED.description',
  },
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
  // The page was opened over something that has ended, or was removed elsewhere.
  [GqlErrorCodes.Forbidden]: {
    titleTransKey: 'errors.FORBIDDEN.title',
    descriptionTransKey: 'errors.FORBIDDEN.description',
  },
  [GqlErrorCodes.AnswersChanged]: {
    titleTransKey: 'errors.ANSWERS_CHANGED.title',
    descriptionTransKey: 'errors.ANSWERS_CHANGED.description',
  },
  // Since the login, which would have asked for them.
  [GqlErrorCodes.DetailsUnconfirmed]: {
    titleTransKey: 'errors.DETAILS_UNCONFIRMED.title',
    descriptionTransKey: 'errors.DETAILS_UNCONFIRMED.description',
  },
  // Once more, after a step-up: it was good for something else.
  [GqlErrorCodes.StepUpRequired]: {
    titleTransKey: 'errors.STEP_UP_REQUIRED.title',
    descriptionTransKey: 'errors.STEP_UP_REQUIRED.description',
  },
};
