import './texts';
import type { TErrorsMap } from '../ErrorDefinition';

export const AppErrorCodes = {
  noInternet: 'ERR_NO_INTERNET',
} as const;
export type AppErrorCodes = (typeof AppErrorCodes)[keyof typeof AppErrorCodes];

export const AppErrors: TErrorsMap<AppErrorCodes> = {
  [AppErrorCodes.noInternet]: {
    titleTransKey: 'errors.ERR_NO_INTERNET.title',
    descriptionTransKey: 'errors.ERR_NO_INTERNET.description',
  },
};
