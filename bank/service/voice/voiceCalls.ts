import { languageOf } from '../../content/DomainContent.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import { later, MINUTE, SECOND } from '../../frame/time.ts';
import { type Expiring, findLive, isLive, keep, newRecord, randomId, removeWhere } from '../../identity/records.ts';

interface VoiceToken extends Expiring {
  readonly customerId: string;
}

/** The id is the call's SID. It runs out when the caller's phone is no longer heard from. */
interface VoiceCall extends Expiring {
  /** Only the caller's phone holds it. */
  readonly key: string;
  readonly customerId: string;
  readonly language: string;
  /** Decides which agents get the call. */
  readonly queue: string | null;
  readonly startedAt: string;
  status: 'waiting' | 'answered' | 'ended';
  isMuted: boolean;
  /** What the customer chose, once their app has recorded the conversation. */
  topic?: string | null;
  agentName?: string;
  /** All that the agent has said, the latest last. */
  readonly words: string[];
}

declare module '../../frame/domain.ts' {
  interface BankState {
    voice: { isAutomatic: boolean; readonly tokens: VoiceToken[]; readonly calls: VoiceCall[] };
  }
}

declare module '../../frame/events.ts' {
  interface EventPayloads {
    VoiceCallAcceptedEvent: { callSid: string; agentName: string };
  }
}

export const LINES_PATH = '/calls/voice';
export const CONTACT_CENTRE = 'client:contact-centre';

const TOKEN_LIFETIME = MINUTE;
const LONGEST_SILENCE = 90 * SECOND;
const AUTOMATIC_ANSWER = 5 * SECOND;
const LONGEST_WAIT = 10 * MINUTE;

const AGENT = {
  en: {
    name: 'Mandy (practice agent)',
    greeting: 'Hello, this is Mandy, the practice agent of Kiv Bank. How can I help you today?',
  },
  zh: { name: '劉小姐（練習客服）', greeting: '你好，我是 Kiv Bank 的練習客服劉小姐。請問有甚麼可以幫到你？' },
};

/** The token names the server that takes it, so the phone needs no other setting. */
export function issueVoiceToken({ bank, origin }: Context, customerId: string) {
  const { id } = keep(bank, bank.state.voice.tokens, { ...newRecord(bank, TOKEN_LIFETIME), customerId });
  const token = Buffer.from(JSON.stringify({ url: origin + LINES_PATH, ticket: id })).toString('base64url');
  return { token, countryCode: 'HK' };
}

export const runningVoiceCalls = (bank: Bank) =>
  bank.state.voice.calls.filter((call) => call.status !== 'ended' && isLive(bank, call));

export const voiceCallOf = (bank: Bank, customerId: string, callSid: string) =>
  bank.state.voice.calls.find((call) => call.id === callSid && call.customerId === customerId);

/** The token says who is calling. The customer id among the parameters is a label that has to agree with it. */
export function dial(bank: Bank, { ticket, To, CustomerId, AppLanguage, Topic }: Readonly<Record<string, unknown>>) {
  const { tokens, calls } = bank.state.voice;
  const token = findLive(bank, tokens, ticket);
  if (!token || token.customerId !== CustomerId || To !== CONTACT_CENTRE) return undefined;
  removeWhere(tokens, (other) => other === token);

  // A phone that was reloaded could not hang up.
  for (const earlier of calls) if (earlier.customerId === token.customerId) earlier.status = 'ended';
  return keep<VoiceCall>(bank, calls, {
    ...newRecord(bank, LONGEST_SILENCE),
    key: randomId(),
    customerId: token.customerId,
    language: AppLanguage === 'zh-Hant' ? 'zh-Hant' : 'en-US',
    queue: typeof Topic === 'string' ? Topic : null,
    startedAt: bank.clock.now().toISOString(),
    status: 'waiting',
    isMuted: false,
    words: [],
  });
}

export function acceptVoiceCall(bank: Bank, call: VoiceCall): void {
  if (call.status !== 'waiting') return;
  const { name, greeting } = AGENT[languageOf(call.language)];
  call.status = 'answered';
  call.agentName = name;
  call.words.push(greeting);
  bank.publish(call.customerId, 'VoiceCallAcceptedEvent', { callSid: call.id, agentName: name });
}

/** The phone is still on the line: its wait may be over, one way or the other. */
export function holdLine(bank: Bank, call: VoiceCall): void {
  const now = bank.clock.now();
  call.expiresAt = later(now, LONGEST_SILENCE);
  if (call.status !== 'waiting') return;

  const waited = now.getTime() - Date.parse(call.startedAt);
  if (bank.state.voice.isAutomatic && waited >= AUTOMATIC_ANSWER) acceptVoiceCall(bank, call);
  else if (waited >= LONGEST_WAIT) call.status = 'ended';
}
