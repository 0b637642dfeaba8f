import * as forgotPasscode from './forgotPasscode';
import * as login from './login';
import * as rebinding from './rebinding';
import * as stepUp from './stepUp';
import { onRefreshToken, onRevokeToken } from './tokenRequests';

/** The client of the Keycloak journeys. Their position is held by `Keycloak` and by the cookie store. */
export const KeycloakService = { ...login, ...rebinding, ...forgotPasscode, ...stepUp, onRefreshToken, onRevokeToken };
