import { BankError, forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context } from '../frame/domain.ts';
import { later, MINUTE, SECOND } from '../frame/time.ts';
import { keepForCall } from '../identity/journeys.ts';
import { type Expiring, findLive, keep, newRecord, randomId, removeWhere } from '../identity/records.ts';
import type { VideoCase } from './videoCases.ts';

/** Who is asking for what, as the bank has checked it. */
interface Conversation {
  readonly customerId: string;
  readonly purpose: 'rebinding' | 'forgotPasscode' | 'stepUp' | 'identityCheck';
  /** What the agent's code will be good for, or the case of an identity check. */
  readonly resourceId: string;
  readonly language: string;
  readonly note: string | null;
}

interface CallToken extends Expiring {
  /** Null for a caller who has not said who they are. */
  readonly customerId: string | null;
}

/** The id is the room's. It runs out when the caller's phone is no longer heard from. */
export interface VideoCall extends Expiring {
  /** Only the caller's phone holds it. */
  readonly key: string;
  readonly customerId: string | null;
  readonly startedAt: string;
  status: 'waiting' | 'answered' | 'ended';
  isMuted: boolean;
  conversation?: Conversation;
  code?: string;
}

declare module '../frame/domain.ts' {
  interface BankState {
    service: {
      isServiceHour: boolean;
      readonly callTokens: CallToken[];
      readonly videoCalls: VideoCall[];
      readonly videoCases: VideoCase[];
    };
  }
}

const TOKEN_LIFETIME = MINUTE;
const LONGEST_SILENCE = 90 * SECOND;

export const ROOMS_PATH = '/calls/video';

/** The token names the server that takes it, so the phone needs no other setting. */
export function issueCallToken({ bank, origin }: Context, customerId: string | null) {
  const { isServiceHour, callTokens } = bank.state.service;
  if (!isServiceHour) throw new BankError('ERR_OUT_OF_SERVICE_HOUR', 'No agent is on duty.');
  const { id } = keep(bank, callTokens, { ...newRecord(bank, TOKEN_LIFETIME), customerId });
  const token = Buffer.from(JSON.stringify({ url: origin + ROOMS_PATH, ticket: id })).toString('base64url');
  return { token, countryCode: 'HK' };
}

export function joinRoom(bank: Bank, ticket: unknown): VideoCall | undefined {
  const { callTokens, videoCalls } = bank.state.service;
  const token = findLive(bank, callTokens, ticket);
  if (!token) return undefined;
  removeWhere(callTokens, (other) => other === token);
  return keep(bank, videoCalls, {
    ...newRecord(bank, LONGEST_SILENCE),
    key: randomId(),
    customerId: token.customerId,
    startedAt: bank.clock.now().toISOString(),
    status: 'waiting',
    isMuted: false,
  });
}

export function runningCalls(bank: Bank): VideoCall[] {
  const now = bank.clock.now().toISOString();
  return bank.state.service.videoCalls.filter(({ status, expiresAt }) => status !== 'ended' && expiresAt > now);
}

export function keepAlive(bank: Bank, call: VideoCall): void {
  call.expiresAt = later(bank.clock.now(), LONGEST_SILENCE);
  if (call.conversation) keepForCall(bank, call.conversation);
}

export function openConversation(bank: Bank, roomSid: string, conversation: Conversation) {
  const calls = runningCalls(bank);
  const call = calls.find(({ id }) => id === roomSid);
  const { customerId, resourceId } = conversation;
  if (!call || call.conversation || (call.customerId ?? customerId) !== customerId) throw forbidden('call');

  // A phone that was reloaded could not hang up.
  for (const earlier of calls) if (earlier.conversation?.resourceId === resourceId) earlier.status = 'ended';
  call.conversation = conversation;
  // The agent who has asked for this call is already there.
  if (conversation.purpose === 'identityCheck') call.status = 'answered';
  return { id: call.id };
}
