import { ApolloLink } from '@apollo/client/link';
import { print } from '@apollo/client/utilities';
import { CloseCode, createClient } from 'graphql-ws';
import { Observable } from 'rxjs';
import { config } from '#/core/config/config';
import { isRecord } from '#/core/errors/isRecord';
import { GqlErrorCodes } from '../schema.generated';

const PING_INTERVAL = 15_000;
const ANSWER_TIMEOUT = 10_000;

const TOKEN_REFUSED = {
  errors: [{ message: 'The token was refused.', extensions: { errorCode: GqlErrorCodes.Unauthenticated } }],
};

/**
 * The bank reads the token when a socket opens. So each subscription has a socket of its own, and
 * whoever subscribed connects again after a break, with the token of that moment.
 */
export const webSocketLink = new ApolloLink(
  (operation) =>
    new Observable((subscriber) => {
      const { apiHostWs = config.gqlUrls.apiHostWs, headers, onConnected } = operation.getContext();
      let answerTimer: ReturnType<typeof setTimeout> | undefined;
      const awaitAnswer = () => {
        answerTimer = setTimeout(() => client.terminate(), ANSWER_TIMEOUT);
      };

      const client = createClient({
        url: apiHostWs,
        connectionParams: { authorization: headers?.authorization },
        retryAttempts: 0,
        // A phone that changes network is not told that its socket is dead.
        keepAlive: PING_INTERVAL,
        on: {
          // Some networks neither let a socket through nor refuse it.
          connecting: awaitAnswer,
          connected() {
            clearTimeout(answerTimer);
            onConnected?.();
          },
          ping(received) {
            if (!received) awaitAnswer();
          },
          pong: () => clearTimeout(answerTimer),
        },
      });

      const { query, variables, operationName } = operation;
      const unsubscribe = client.subscribe<Record<string, unknown>>(
        { query: print(query), variables, operationName },
        {
          next: ({ data, errors }) => subscriber.next({ data, errors }),
          complete: () => subscriber.complete(),
          error(reason) {
            if (isRecord(reason) && reason.code === CloseCode.Forbidden) subscriber.next(TOKEN_REFUSED);
            subscriber.error(new Error('The connection for events was lost.'));
          },
        },
      );

      return () => {
        clearTimeout(answerTimer);
        unsubscribe();
      };
    }),
);
