import { IS_DEVELOPMENT_BUILD } from '#/core/config/config';
import { AppError } from '#/core/errors/AppError';
import { AcrValues, AuthJourney } from '../constants';
import { OAuthErrorCodes } from '../OAuthErrorCodes';
import type { DeviceContext, SessionTokens } from '../types';
import { breadcrumb, startFreshJourney } from './steps';
import { getAccessToken } from './tokenRequests';

/** A login by name alone. It stands apart from `KeycloakService` so that a production bundle never holds it. */
export async function onDevLogin(username: string, context: DeviceContext = {}): Promise<SessionTokens> {
  if (!IS_DEVELOPMENT_BUILD) throw new AppError(OAuthErrorCodes.Generic, { debugMessage: 'Not a development build' });
  breadcrumb('AUTH', 'Dev login init');
  return getAccessToken(await startFreshJourney(AcrValues.Acr1, AuthJourney.DevLogin, { ...context, username }));
}
