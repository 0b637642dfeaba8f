import * as forgotPasscode from './forgotPasscode';
import * as login from './login';
import * as rebinding from './rebinding';
import * as stepUp from './stepUp';
import { onRefreshToken } from './tokenRequests';

/** The client of the ForgeRock trees. It keeps nothing: a journey's position is the last reply. */
export const FRService = { ...login, ...rebinding, ...forgotPasscode, ...stepUp, onRefreshToken };
