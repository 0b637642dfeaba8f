import type { SpendKind, SpendOutcome } from '../cards/spend.ts';
import type { Release } from '../content/release.ts';
import type { SentEvent } from '../frame/events.ts';
import type { Fault, FaultInput } from '../frame/faults.ts';
import type { Message } from '../frame/inbox.ts';
import type { ChatDesk } from '../service/chat/chatDesk.ts';
import type { Desk } from '../service/desk.ts';
import type { BoundPhone } from './bindPhone.ts';
import type { Balances, CustomerSummary, Overview } from './overview.ts';

interface PushInput {
  messageCode: string;
  text: string;
  data?: Record<string, string>;
}

/** The switches of a running bank. Customers go by their short names: "ada". */
export function createPracticeClient(bankUrl: string) {
  async function call<Answer = void>(path: string, body?: object): Promise<Answer> {
    const response = await fetch(`${bankUrl}/practice/api/${path}`, {
      method: body ? 'POST' : 'GET',
      headers: { 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
    });
    const text = await response.text();
    if (!response.ok) throw new Error(`The bank refused "${path}": ${text}`);
    return JSON.parse(text);
  }

  const inbox = () => call<Message[]>('inbox');

  return {
    overview: () => call<Overview>('overview'),
    customer: (customer: string) => call<CustomerSummary>(`customer?customer=${customer}`),
    balances: (customer: string) => call<Balances>(`balances?customer=${customer}`),
    /** Binds a new phone in place of the customer's last one, and gives what that phone has to hold. */
    bindPhone: (customer: string, biometrics = false) => call<BoundPhone>('phones', { customer, biometrics }),
    /** A scenario of the practice page, or `flag:<name>` to turn a flag over. */
    scenario: (customer: string, name: string) => call('scenarios', { customer, name }),

    addFault: (fault: FaultInput) => call<Fault>('faults', fault),
    /** Those that have calls left. */
    faults: () => call<Fault[]>('faults'),
    clearFaults: () => call('faults/remove', {}),
    dropSockets: () => call('sockets/drop', {}),

    advanceClock: (by: { days?: number; minutes?: number; seconds?: number }) => call<{ now: string }>('clock', by),

    /** The mid rate: Hong Kong dollars for one unit. */
    setRate: (currency: string, rate: number) => call('rates', { currency, rate }),

    /** Newest first. */
    inbox,
    /** The newest one-time code, for one phone number ("+852 55500101") or e-mail address if given. */
    async latestCode(to?: string): Promise<string> {
      const found = (await inbox()).find(
        (message) => message.code && message.channel !== 'letter' && (!to || message.to === to),
      );
      if (!found?.code) throw new Error(`No code has been sent to ${to ?? 'anybody'}.`);
      return found.code;
    },

    /** Newest first. */
    events: () => call<SentEvent[]>('events'),
    sendEvent: (customer: string, payloadType: string, payload: object = {}) =>
      call('events', { customer, payloadType, payload }),
    sendPush: (customer: string, push: PushInput) => call('pushes', { customer, ...push }),
    /** Gives the transaction's id, or why the card was declined. */
    spend: (customer: string, order: { kind: SpendKind | 'refund'; amount: string; merchant?: string }) =>
      call<SpendOutcome>('cards/spend', { customer, ...order }),

    /** The agent of the voice calls. The automatic one answers after five seconds. */
    voiceDesk: {
      calls: async () => (await call<Desk>('desk')).voice.calls,
      answer: (id: string) => call('desk/voice/answer', { id }),
      end: (id: string) => call('desk/voice/end', { id }),
      setAutomatic: (isAutomatic: boolean) => call('desk/voice/agent', { isAutomatic }),
    },

    /** The agent of the video calls. */
    desk: {
      calls: async () => (await call<Desk>('desk')).calls,
      answer: (id: string) => call('desk/answer', { id }),
      giveCode: (id: string) => call<string>('desk/code', { id }),
      /** Before a code has been given, this is a refusal. */
      end: (id: string) => call('desk/end', { id }),
      /** Asks the customer to a video call, with a push. */
      openCase: (customer: string) => call('desk/case', { customer }),
      setOpen: (isOpen: boolean) => call('desk/hours', { isOpen }),
    },

    /** The person who answers chats. */
    chatDesk: {
      read: () => call<ChatDesk>('desk/chat'),
      write: (id: string, reply: { text: string } | { file: 'photo' | 'pdf' }) =>
        call('desk/chat/write', { id, ...reply }),
      end: (id: string) => call('desk/chat/end', { id }),
    },

    /** Maintenance, app versions and the landing before login. */
    setRelease: (change: Partial<Release>) => call<Release>('release', change),
    reset: () => call('reset', {}),
  };
}

export type PracticeClient = ReturnType<typeof createPracticeClient>;
