import { ApolloLink } from '@apollo/client/link';
import { defer, type Observable, of, switchMap, takeWhile } from 'rxjs';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { GQLNetworkError } from '#/core/errors/GQLError';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import type { AuthState } from '#/core/state/authSlice';
import { tellSessionEnded } from '#/core/state/tellSessionEnded';
import type { AppStore, AppThunk } from '#/core/state/types';
import { cancelAtLogout, findRefusal, operationCanceled } from './links/operationControl';
import { noteReach } from './reach';
import { addHeaders } from './requestContext';
import { GqlErrorCodes } from './schema.generated';

/** A token that has less than this left might run out on its way. */
const RENEWAL_MARGIN = 10_000;

const LOG_TAG = { squad: Squad.FEAS, journey: Journey.LOGIN };

/** Without an answer, or with one that is not the identity provider's, the session may well go on. */
const isRefusal = (error: unknown) =>
  error instanceof AppError && error.errorCode !== FrontendErrorCodes.RequestNetworkError;

const isDue = ({ accessTokenExpireAt }: AuthState) =>
  accessTokenExpireAt !== null && accessTokenExpireAt.getTime() - Date.now() < RENEWAL_MARGIN;

type Session = {
  store: AppStore;
  logoutCustomer: () => AppThunk<Promise<unknown>>;
  refreshCustomerAccessToken: (refreshToken: string) => AppThunk<Promise<unknown>>;
};

/** Gives each operation the access token, which it renews when it is due or the bank refuses it. */
export class TokenRefreshLink extends ApolloLink {
  private readonly session: Session;
  /** A refresh token counts once, so all who need it share the one renewal that spends it. */
  private renewal?: { of: string; done: Promise<void> };

  constructor(session: Session) {
    super();
    this.session = session;
  }

  override request(
    operation: ApolloLink.Operation,
    forward: ApolloLink.ForwardFunction,
  ): Observable<ApolloLink.Result> {
    const send = (token: string) => {
      addHeaders(operation, { authorization: `Bearer ${token}` });
      return forward(operation);
    };

    const { allowRequestWithoutAuth, stepUpToken } = operation.getContext();
    if (stepUpToken) return send(stepUpToken);
    if (allowRequestWithoutAuth) {
      return this.auth.token && !isDue(this.auth) ? send(this.auth.token) : forward(operation);
    }

    const isRefused = (result: ApolloLink.Result) => findRefusal(result, GqlErrorCodes.Unauthenticated) !== undefined;
    const sendAndRepeatIfRefused = (token: string) =>
      send(token).pipe(
        takeWhile((result) => !isRefused(result), true),
        switchMap((result) =>
          isRefused(result) ? defer(() => this.getToken(token)).pipe(switchMap(send)) : of(result),
        ),
      );

    return defer(() => this.getToken()).pipe(switchMap(sendAndRepeatIfRefused), cancelAtLogout(this.session.store));
  }

  private get auth(): AuthState {
    return this.session.store.getState().auth;
  }

  private async getToken(refusedToken?: string): Promise<string> {
    const held = this.auth.token;
    if (held !== null) {
      if (this.renewal?.of !== held && (held === refusedToken || isDue(this.auth))) {
        this.renewal = { of: held, done: this.renew() };
      }
      if (this.renewal?.of === held) await this.renewal.done;
    }
    if (this.auth.token === null) throw operationCanceled('The operation needs a login');
    return this.auth.token;
  }

  private async renew(): Promise<void> {
    const { store, logoutCustomer, refreshCustomerAccessToken } = this.session;
    const { refreshToken, logoutCount } = this.auth;
    try {
      if (refreshToken === null) throw operationCanceled('There is no refresh token');
      await store.dispatch(refreshCustomerAccessToken(refreshToken));
    } catch (error) {
      if (!isRefusal(error)) {
        // The next operation tries again.
        this.renewal = undefined;
        noteReach(false);
        throw new GQLNetworkError(FrontendErrorCodes.RequestNetworkError, {
          debugMessage: 'Nobody answered when the access token had to be renewed',
        });
      }
      // After a logout in between, the session that is there now is not ours to end.
      if (this.auth.logoutCount === logoutCount) {
        Logger.warn(error, { debugMessage: '[LOGOUT] The access token could not be renewed' }, LOG_TAG);
        store.dispatch(tellSessionEnded());
        store.dispatch(logoutCustomer()).catch((failure: unknown) => Logger.error(failure, {}, LOG_TAG));
      }
      throw operationCanceled('The access token could not be renewed');
    }
  }
}
