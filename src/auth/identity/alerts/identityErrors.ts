import type { TErrorsMap } from '#/core/errors/ErrorDefinition';
import { DaonErrors } from './DaonErrors';
import { OAuthErrors } from './OAuthErrors';
import { TmxErrors } from './TmxErrors';

export const identityErrors: TErrorsMap = { ...OAuthErrors, ...DaonErrors, ...TmxErrors };
