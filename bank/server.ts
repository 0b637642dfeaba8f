import { once } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { Socket } from 'node:net';
import type { Duplex } from 'node:stream';
import { domains } from './domains.ts';
import { type Bank, createBank } from './frame/bank.ts';
import type { HttpRoute } from './frame/domain.ts';
import { createSocketServer, GRAPHQL_PATH, graphqlRoutes } from './frame/graphql.ts';
import { answerRoute, findRoute, isLocalRequest, readRequest, writeResponse } from './frame/http.ts';
import { buildBankSchema } from './frame/schema.ts';
import { practiceRoutes } from './practice/routes.ts';

const DUE_WORK_INTERVAL_MS = 500;

export interface BankOptions {
  /** 0 picks a free port. */
  port: number;
  /** Without one, the bank lives in memory only. */
  stateFile?: string;
  /** Without it, exchange rates stand still until they are pushed. */
  hasMovingRates?: boolean;
  /** The app goes by the bank's clock, as it does for whoever moves that on the page /practice. */
  setsAppClock?: boolean;
  /** Gets every request that is not the bank's, so that app and bank share one origin. */
  serveApp?(request: IncomingMessage, response: ServerResponse): void;
  /** The same for web sockets, such as the bundler's. */
  upgradeApp?(request: IncomingMessage, socket: Duplex, head: Buffer): void;
}

interface RunningBank {
  readonly url: string;
  /** The inside, for the bank's own tests. */
  readonly bank: Bank;
  close(): Promise<void>;
}

const pathOf = (request: IncomingMessage) => request.url?.split('?')[0] ?? '';

// It belongs to no bank in particular, and takes longer to build than a bank needs to start.
const schema = buildBankSchema(domains);

export async function startBank(options: BankOptions): Promise<RunningBank> {
  // Listening comes first: a second bank on a taken port must not touch the first one's state.
  const server = createServer().listen(options.port, '127.0.0.1');
  // A busy client would send its next request just as an idle connection is closed, and lose it.
  server.keepAliveTimeout = 0;
  await once(server, 'listening');
  const address = server.address();
  const port = typeof address === 'object' ? address?.port : options.port;

  let bank: Bank;
  try {
    bank = createBank(domains, options.stateFile, options.hasMovingRates);
  } catch (error) {
    server.close();
    throw error;
  }

  const subscriptions = createSocketServer(bank, schema);
  const routes = [
    ...graphqlRoutes(schema),
    ...domains.flatMap((domain) => domain.routes ?? []),
    ...practiceRoutes(schema, subscriptions.dropAll),
  ];

  async function answer(route: HttpRoute, incoming: IncomingMessage): Promise<Response> {
    if (!isLocalRequest(incoming)) return new Response('Local requests only.', { status: 403 });
    try {
      const request = await readRequest(incoming);
      if (!request) return new Response('The request is too large.', { status: 413 });
      return await answerRoute(bank, route, request);
    } catch (error) {
      if (incoming.complete) console.error('[bank]', error);
      return new Response('Something went wrong in the bank.', { status: 500 });
    }
  }

  server.on('request', async (request, response) => {
    const route = findRoute(routes, request.method ?? 'GET', pathOf(request));
    if (options.setsAppClock) response.setHeader('x-clock-lead', bank.state.clockOffsetMs);
    if (route) await writeResponse(response, await answer(route, request));
    else if (options.serveApp) options.serveApp(request, response);
    else response.writeHead(404).end('Not found.');
  });

  server.on('upgrade', (request, socket, head) => {
    const upgrade = pathOf(request) === GRAPHQL_PATH ? subscriptions.upgrade : options.upgradeApp;
    if (upgrade && isLocalRequest(request)) upgrade(request, socket, head);
    else socket.destroy();
  });

  const connections = new Set<Socket>();
  server.on('connection', (socket) => {
    connections.add(socket);
    socket.on('close', () => connections.delete(socket));
  });

  const dueWorkTimer = setInterval(() => {
    if (bank.clock.runDueWork()) bank.save();
  }, DUE_WORK_INTERVAL_MS);

  return {
    url: `http://localhost:${port}`,
    bank,
    async close() {
      clearInterval(dueWorkTimer);
      bank.events.clear();
      const closed = new Promise((resolve) => server.close(resolve));
      for (const socket of connections) socket.destroy();
      await closed;
      bank.close();
    },
  };
}
