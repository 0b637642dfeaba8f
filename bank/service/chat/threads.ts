import { randomUUID } from 'node:crypto';
import { BankError, forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';

export interface Attachment {
  readonly uploadId: string;
  readonly uploadStatus: 'FILE_READY';
  readonly fileName: string;
  readonly fileType: string;
}

interface Message {
  readonly id: string;
  /** Orders the messages of all threads. */
  readonly sequence: number;
  readonly author: string;
  readonly kind: 'MESSAGE' | 'STARTED' | 'ENDED';
  readonly text: string;
  readonly attachment: Attachment | null;
  readonly createdAt: string;
}

/** An enquiry. Each time it is taken up again it is a new conversation, with a new sid. */
export interface Thread {
  readonly id: string;
  readonly customerId: string;
  sid: string;
  topic: string;
  isOpen: boolean;
  staffIdentifier: string | null;
  /** The automatic agent, until a person at the desk writes. */
  agent: string;
  hasCustomerJoined: boolean;
  /** When the automatic agent answers the customer's last message. */
  replyAt: string | null;
  unreadCount: number;
  /** Oldest first. */
  readonly messages: Message[];
}

export const CHANNEL_SWITCHES = [
  'isChatAvailable',
  'isVoiceAvailable',
  'isSurveyAvailable',
  'isAppSupportCallAvailable',
] as const;
type ChannelSwitch = (typeof CHANNEL_SWITCHES)[number];

declare module '../../frame/domain.ts' {
  interface BankState {
    chats: { threads: Thread[]; sequence: number };
    contactCentre: Record<ChannelSwitch, boolean>;
  }
}

const SYSTEM = 'system';
export const AUTOMATIC_AGENT = 'agent.automatic';
export const DESK_AGENT = 'agent.mandy';

const PAGE_SIZE = 20;

export const threadsOf = (bank: Bank, customerId: string) =>
  bank.state.chats.threads.filter((thread) => thread.customerId === customerId);

export const openThreadOf = (bank: Bank, customerId: string) =>
  threadsOf(bank, customerId).find(({ isOpen }) => isOpen);

export function requireThread(bank: Bank, customerId: string, threadId: string): Thread {
  const thread = threadsOf(bank, customerId).find(({ id }) => id === threadId);
  if (!thread) throw forbidden('conversation');
  return thread;
}

type Draft = Partial<Pick<Message, 'id' | 'kind' | 'text' | 'attachment'>>;

export function addMessage(bank: Bank, thread: Thread, author: string, draft: Draft): void {
  const { id = randomUUID(), kind = 'MESSAGE', text = '', attachment = null } = draft;
  const sequence = ++bank.state.chats.sequence;
  thread.messages.push({ id, sequence, author, kind, text, attachment, createdAt: bank.clock.now().toISOString() });
  if (kind === 'MESSAGE' && author !== thread.customerId) thread.unreadCount++;
}

interface Start {
  topic: string;
  chatThreadId?: string | null;
  staffIdentifier?: string | null;
}

const hasBegun = ({ messages }: Thread) => messages.at(-1)?.kind !== 'STARTED';

/** One in which nobody has written stands in no other's way. */
function giveWay(bank: Bank, unwritten: Thread): void {
  const { chats } = bank.state;
  const hasHistory = unwritten.messages.some(({ kind }) => kind === 'MESSAGE');
  // Another phone may be in it, and is told that it has ended.
  endConversation(bank, unwritten);
  if (!hasHistory) chats.threads = chats.threads.filter((thread) => thread !== unwritten);
}

export function startConversation(bank: Bank, customerId: string, start: Start): Thread {
  const earlier = start.chatThreadId ? requireThread(bank, customerId, start.chatThreadId) : undefined;
  const open = openThreadOf(bank, customerId);
  if (open && hasBegun(open)) throw new BankError('ERR_CHAT_HAS_ONGOING_CHAT', 'A conversation is still open.');
  // The answer to the first request was lost.
  if (open && open === earlier) return open;
  if (open) giveWay(bank, open);

  const conversation = {
    sid: randomUUID(),
    topic: start.topic,
    isOpen: true,
    staffIdentifier: start.staffIdentifier ?? null,
    agent: AUTOMATIC_AGENT,
    hasCustomerJoined: false,
    replyAt: null,
  };
  const thread = Object.assign(earlier ?? { id: randomUUID(), customerId, unreadCount: 0, messages: [] }, conversation);
  if (!earlier) bank.state.chats.threads.push(thread);
  addMessage(bank, thread, SYSTEM, { kind: 'STARTED', text: start.topic });
  return thread;
}

export function endConversation(bank: Bank, thread: Thread): void {
  thread.isOpen = false;
  thread.replyAt = null;
  addMessage(bank, thread, SYSTEM, { kind: 'ENDED' });
}

/** Newest first, from the message that the cursor names. */
export function pageOf(threads: readonly Thread[], cursor?: string | null) {
  const all = threads.flatMap(({ messages }) => messages).sort((a, b) => b.sequence - a.sequence);
  const start = cursor ? all.findIndex(({ id }) => id === cursor) : 0;
  if (start < 0) throw forbidden('message');
  return { messages: all.slice(start, start + PAGE_SIZE), nextMessageId: all[start + PAGE_SIZE]?.id ?? null };
}

const lastSequence = (thread: Thread) => thread.messages.at(-1)?.sequence ?? 0;

export const byRecency = (a: Thread, b: Thread) =>
  Number(b.isOpen) - Number(a.isOpen) || lastSequence(b) - lastSequence(a);

export function summarise(thread: Thread) {
  const last = thread.messages.findLast(({ kind }) => kind === 'MESSAGE');
  const fileType = last?.attachment?.fileType;
  return {
    chatLifeCycleStatus: thread.isOpen ? ('ACTIVE' as const) : ('DEAD' as const),
    channelSid: thread.sid,
    chatThreadId: thread.id,
    topic: thread.topic,
    message: last?.text ?? '',
    mediaType: fileType ? (fileType === 'application/pdf' ? 'Pdf' : 'Image') : null,
    date: (last ?? thread.messages[0])?.createdAt ?? '',
    unreadCount: thread.unreadCount,
  };
}
