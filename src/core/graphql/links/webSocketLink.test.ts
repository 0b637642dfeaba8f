import { ApolloLink } from '@apollo/client/link';
import { OnNotificationDocument } from '#/core/events/events.generated';
import { passTime } from '#testing/passTime';
import { apolloClient } from '../apolloClient';
import { webSocketLink } from './webSocketLink';

test('a socket that the network neither opens nor refuses is given up before long', async () => {
  jest.useFakeTimers();
  const { CONNECTING, OPEN, CLOSING, CLOSED } = WebSocket;
  const silent = jest.fn(() => ({ close() {} }));
  globalThis.WebSocket = Object.assign(silent as never, { CONNECTING, OPEN, CLOSING, CLOSED });

  const fail = jest.fn();
  const socket = ApolloLink.execute(webSocketLink, { query: OnNotificationDocument }, { client: apolloClient });
  socket.subscribe({ error: fail });
  await passTime(12_000);
  expect([silent.mock.calls.length, fail.mock.calls.length]).toEqual([1, 1]);
});
