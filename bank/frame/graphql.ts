import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { GraphQLError, type GraphQLSchema, getOperationAST, visit } from 'graphql';
import { useServer } from 'graphql-ws/use/ws';
import { createYoga, type Plugin } from 'graphql-yoga';
import { WebSocketServer } from 'ws';
import { BankError, invalidInput } from './BankError.ts';
import { type Bank, divertEvents } from './bank.ts';
import type { Context, HttpRoute, Session } from './domain.ts';
import type { BankEvent } from './events.ts';
import { answerWithFault } from './http.ts';
import { parseOperation } from './parseOperation.ts';

export const GRAPHQL_PATH = '/graphql';

function sessionOf(bank: Bank, authorization: unknown): Session | null {
  const token = typeof authorization === 'string' && /^Bearer (.+)$/i.exec(authorization)?.[1];
  return token ? bank.authenticate(token) : null;
}

/** Gives every error a code. One that no resolver meant to throw is a fault of the bank. */
function withErrorCode(error: unknown): Error {
  if (error instanceof GraphQLError && error.extensions.errorCode) return error;
  const cause = error instanceof GraphQLError ? (error.originalError ?? error) : error;
  if (cause instanceof GraphQLError) return new BankError('UNKNOWN_ERROR', cause.message);
  console.error('[bank]', cause);
  return new BankError('UNKNOWN_ERROR', 'Something went wrong in the bank.');
}

/** A request that is refused before it runs, such as one for an unknown field, gets a code too. */
const codeForInvalidRequests: Plugin = {
  onResultProcess({ result }) {
    const errors = 'errors' in result ? (result.errors ?? []) : [];
    for (const { extensions, message } of errors.filter((error) => !error.extensions.errorCode)) {
      Object.assign(extensions, { errorCode: 'UNKNOWN_ERROR', message, additionalData: null });
    }
  },
};

/** But for line breaks and tabs. A mark that turns the direction of writing can make one amount read as another. */
const HIDDEN_CHARACTERS = /[^\P{Cc}\n\r\t]|[\u061C\u200E\u200F\u202A-\u202E\u2066-\u2069]/gu;

/** Files go elsewhere, so this is many times what the app sends. More is not even read. */
const MAX_OPERATION_BYTES = 2 * 1024 * 1024;

const MAX_TEXT_LENGTH = 20_000;
/** A drawing. */
const LONG_FIELDS = ['esignature'];

/** What holds for every text that comes in. Most fields have a shorter limit of their own. */
const checkTexts: Plugin = {
  onExecute({ args, setResultAndStopExecution }) {
    let tooLong: string | undefined;
    function check(name: string, text: string): string {
      if (text.length > MAX_TEXT_LENGTH && !LONG_FIELDS.includes(name)) tooLong = name;
      return text.replace(HIDDEN_CHARACTERS, '');
    }

    if (args.variableValues) {
      const json = JSON.stringify(args.variableValues, (key, value) =>
        typeof value === 'string' ? check(key, value) : value,
      );
      args.variableValues = JSON.parse(json);
    }
    // The app sends variables only. Whoever writes their own requests can put a text into the operation itself.
    args.document = visit(args.document, {
      StringValue(node, _, parent) {
        const name = parent && 'name' in parent ? parent.name?.value : undefined;
        return { ...node, value: check(name ?? 'an argument', node.value) };
      },
    });
    if (tooLong) setResultAndStopExecution({ errors: [invalidInput(`The text of ${tooLong} is too long.`)] });
  },
};

const refuseHugeOperations: Plugin = { onParse: ({ setParseFn }) => setParseFn(parseOperation) };

const saveAfterMutations: Plugin<Context> = {
  onExecute: ({ args }) => ({
    onExecuteDone() {
      if (getOperationAST(args.document, args.operationName)?.operation === 'mutation') args.contextValue.bank.save();
    },
  }),
};

async function operationNameOf(request: Request): Promise<string> {
  try {
    const { operationName, query } = JSON.parse(await request.clone().text());
    return operationName ?? /(?:query|mutation)\s+(\w+)/.exec(query)?.[1] ?? '';
  } catch {
    return '';
  }
}

function refuse(
  errorCode: string,
  message = 'Refused by a fault that was switched on.',
  status = errorCode === 'UNAUTHENTICATED' ? 401 : 200,
): Response {
  return Response.json(
    { errors: [{ message, extensions: { errorCode, message, additionalData: null } }] },
    {
      status,
      headers: { 'content-type': 'application/graphql-response+json' },
    },
  );
}

/** The API, and the content service: the same schema, for which no token counts. */
export function graphqlRoutes(schema: GraphQLSchema): HttpRoute[] {
  const yoga = createYoga<Context>({
    schema,
    graphqlEndpoint: '*',
    graphiql: false,
    landingPage: false,
    logging: false,
    cors: false,
    maskedErrors: { maskError: withErrorCode },
    plugins: [refuseHugeOperations, codeForInvalidRequests, checkTexts, saveAfterMutations],
  });

  async function answer(request: Request, bank: Bank, getSession: () => Session | null) {
    const { byteLength } = await request.clone().arrayBuffer();
    if (byteLength > MAX_OPERATION_BYTES) return refuse('UNKNOWN_ERROR', 'The request is too long.', 413);
    const customerName = bank.state.customers[getSession()?.customerId ?? '']?.shortName;
    const fault = bank.faults.takeForOperation(await operationNameOf(request), customerName);
    const events: BankEvent[] = [];

    return answerWithFault(fault, {
      async run() {
        const response = await yoga.fetch(request, {
          bank: divertEvents(bank, (event) => events.push(event)),
          session: getSession(),
          requestId: request.headers.get('x-request-id'),
          origin: new URL(request.url).origin,
        });
        if (fault?.kind !== 'silent') events.forEach(bank.events.send);
        return response;
      },
      refuse: (errorCode) => refuse(errorCode),
      empty: () => Response.json({ data: null }),
    });
  }

  return [
    {
      method: 'POST',
      path: GRAPHQL_PATH,
      savesItself: true,
      handle: (request, bank) => answer(request, bank, () => sessionOf(bank, request.headers.get('authorization'))),
    },
    {
      method: 'POST',
      path: '/content/graphql',
      savesItself: true,
      handle: (request, bank) => answer(request, bank, () => null),
    },
  ];
}

/** Subscriptions. The token comes as `authorization` among the connection's parameters. */
export function createSocketServer(bank: Bank, schema: GraphQLSchema) {
  const sockets = new WebSocketServer({ noServer: true });
  useServer(
    {
      schema,
      parse: parseOperation,
      onConnect: ({ connectionParams }) => sessionOf(bank, connectionParams?.authorization) !== null,
      // Anything but a subscription would pass by the faults and the state file.
      execute: () => ({ errors: [new BankError('UNKNOWN_ERROR', 'Send this over HTTP.')] }),
      context: ({ connectionParams, extra }): Context => ({
        bank,
        session: sessionOf(bank, connectionParams?.authorization),
        requestId: null,
        origin: `http://${extra.request.headers.host}`,
      }),
    },
    sockets,
  );

  return {
    upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
      sockets.handleUpgrade(request, socket, head, (client) => {
        sockets.emit('connection', client, request);
      });
    },
    dropAll() {
      for (const client of sockets.clients) client.terminate();
    },
  };
}
