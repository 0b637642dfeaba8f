import './texts';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type RouteName, Routes } from '#/core/navigation/routes';
import type { TextKey } from '#/core/texts/defineTexts';
import { AppError, type DefaultErrorHandler } from './AppError';
import { errorsMap } from './errorsMap';

type ErrorAlertParams = {
  errorCode: string;
  errorMessage: { titleTS: TextKey; descriptionTS: TextKey };
  navigateRouteOnClose?: RouteName;
};

declare module '#/core/navigation/routes' {
  interface RouteParams {
    ErrorAlert: ErrorAlertParams;
  }
}

/** An entry that is there but empty means that the code needs nothing done. */
type ErrorHandlers<Result> = Readonly<Record<string, ((error: AppError) => Result) | null | undefined>>;

export const ErrorService = {
  /** Reads the app's own errors and the `error` of a query hook alike. */
  getErrorCode: (error: unknown): string => toAppError(error).errorCode,

  getErrorDefinitionByCode: (code: string) => errorsMap.get(code),

  getInlineErrorTransKey: (code: string): TextKey =>
    errorsMap.get(code)?.descriptionTransKey ?? 'common.general.errorDialog.genericDescription',

  /** Runs the handler for the error's code. Any other error is thrown on, in the end to the global alert. */
  handleErrors<Result>(
    error: unknown,
    handlers: ErrorHandlers<Result>,
    defaultHandler?: DefaultErrorHandler,
  ): Result | undefined {
    if (!(error instanceof AppError)) throw error;
    error.defaultHandler = defaultHandler;
    if (!Object.hasOwn(handlers, error.errorCode)) throw error;
    return handlers[error.errorCode]?.(error);
  },

  openErrorAlertScreen: (params: ErrorAlertParams) => NavigationService.replace(Routes.ErrorAlert, params),
};
