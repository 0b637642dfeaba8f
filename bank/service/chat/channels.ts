import { randomUUID } from 'node:crypto';
import type { Bank } from '../../frame/bank.ts';
import type { Context, HttpRoute } from '../../frame/domain.ts';
import { pause } from '../../frame/http.ts';
import { later, MINUTE, SECOND } from '../../frame/time.ts';
import { type Fields, parseFields } from '../../identity/json.ts';
import { findLive } from '../../identity/records.ts';
import { findReadyAttachment } from './attachments.ts';
import { AUTOMATIC_AGENT, addMessage, DESK_AGENT, type Thread, threadsOf } from './threads.ts';

interface Ticket {
  readonly id: string;
  readonly customerId: string;
  readonly loginId: string | undefined;
  readonly expiresAt: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    chatTickets: Ticket[];
  }
}

const CHANNELS_PATH = '/chat/service';
const TOKEN_LIFETIME = 5 * MINUTE;
const TOKEN_NOTICE = MINUTE;
const REPLY_DELAY = 2 * SECOND;
const MAX_TEXT_LENGTH = 2000;
const WATCH_STEP = 100;
const WATCH_STEPS = 200;

const AGENT_NAMES = new Map([
  [AUTOMATIC_AGENT, 'Kiv Assistant'],
  [DESK_AGENT, 'Mandy Lau'],
]);

/** A phone that is logged out, or was replaced, neither reads nor writes on. */
const liveTickets = (bank: Bank) =>
  bank.state.chatTickets.filter(
    ({ expiresAt, loginId }) =>
      expiresAt > bank.clock.now().toISOString() && findLive(bank, bank.state.identity.logins, loginId),
  );

export function issueChatToken({ bank, origin, session }: Context, customerId: string): string {
  const loginId = session?.loginId;
  const ticket = { id: randomUUID(), customerId, loginId, expiresAt: later(bank.clock.now(), TOKEN_LIFETIME) };
  bank.state.chatTickets = [...liveTickets(bank), ticket];
  return Buffer.from(JSON.stringify({ url: origin + CHANNELS_PATH, ticket: ticket.id })).toString('base64');
}

const NOT_FOUND = { error: 'Not Found' };
const REFUSED = { error: 'Refused' };

type Answer = object | Promise<object>;

/** The sender is whoever the token names. */
function route(name: string, answer: (bank: Bank, ticket: Ticket, fields: Fields) => Answer): HttpRoute {
  return {
    method: 'POST',
    path: `${CHANNELS_PATH}/${name}`,
    async handle(request, bank) {
      const fields = parseFields(await request.text());
      const ticket = liveTickets(bank).find(({ id }) => id === fields.ticket);
      return Response.json(ticket ? await answer(bank, ticket, fields) : { error: 'Token expired' });
    },
  };
}

const threadOf = (bank: Bank, { customerId }: Ticket, { sid }: Fields) =>
  threadsOf(bank, customerId).find((thread) => thread.sid === sid);

const openRoute = (name: string, answer: (thread: Thread, fields: Fields, bank: Bank) => Answer) =>
  route(name, (bank, ticket, fields) => {
    const thread = threadOf(bank, ticket, fields);
    return thread?.isOpen ? answer(thread, fields, bank) : NOT_FOUND;
  });

/** A message counts once, however often its id is sent. The text "fail" is refused. */
function receive(thread: Thread, { id, text, uploadId }: Fields, bank: Bank) {
  if (typeof id !== 'string' || !id) return REFUSED;
  if (thread.messages.some((message) => message.id === id)) return { id };

  const attachment = findReadyAttachment(bank, thread.customerId, uploadId);
  const words = typeof text === 'string' ? text.trim() : '';
  if ((!attachment && !words) || words.length > MAX_TEXT_LENGTH || words.toLowerCase() === 'fail') return REFUSED;

  addMessage(bank, thread, thread.customerId, { id, text: words, attachment });
  if (thread.agent === AUTOMATIC_AGENT) thread.replyAt = later(bank.clock.now(), REPLY_DELAY);
  return { id };
}

const typistOf = (thread: Thread) => (thread.replyAt ? thread.agent : null);

/** Answers as soon as the conversation differs from what the caller knows, or after twenty seconds. */
async function watch(bank: Bank, ticket: Ticket, fields: Fields) {
  const thread = threadOf(bank, ticket, fields);
  if (!thread) return NOT_FOUND;
  const known = Number(fields.cursor);
  const isUnchanged = () => thread.isOpen && thread.messages.length === known && typistOf(thread) === fields.typist;
  for (let step = 0; step < WATCH_STEPS && isUnchanged(); step++) await pause(WATCH_STEP);

  return {
    cursor: thread.messages.length,
    messages: thread.messages.slice(known),
    agent: thread.agent,
    typist: typistOf(thread),
    isOpen: thread.isOpen,
    isTokenExpiring: ticket.expiresAt < later(bank.clock.now(), TOKEN_NOTICE),
  };
}

const userOf = (identity: string) => ({ identity, friendlyName: AGENT_NAMES.get(identity) ?? '' });

/** What the app's stand-in for a chat service talks to. */
export const channelRoutes: HttpRoute[] = [
  route('connect', () => ({})),
  route('user', (_bank, _ticket, { identity }) =>
    typeof identity === 'string' && AGENT_NAMES.has(identity) ? userOf(identity) : NOT_FOUND,
  ),
  route('watch', watch),
  route('leave', (bank, ticket, fields) => {
    const thread = threadOf(bank, ticket, fields);
    if (thread) thread.hasCustomerJoined = false;
    return thread ? {} : NOT_FOUND;
  }),
  openRoute('open', (thread) => ({ cursor: thread.messages.length, agent: thread.agent })),
  openRoute('members', ({ agent, customerId, hasCustomerJoined }) => ({
    members: (hasCustomerJoined ? [agent, customerId] : [agent]).map(userOf),
  })),
  openRoute('join', (thread) => {
    thread.hasCustomerJoined = true;
    return {};
  }),
  openRoute('send', receive),
];
