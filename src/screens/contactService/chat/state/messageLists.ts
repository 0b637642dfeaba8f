import type { ChatMessage } from './ChatMessage';

// The lists are newest first, and are changed in place: they are a reducer's drafts.

export const findMessage = (messages: readonly ChatMessage[], id: string) => messages.find(({ _id }) => _id === id);

/** The echo of a message that is held proves its delivery, and tells where its attachment is stored. */
export function putNewest(messages: ChatMessage[], message: ChatMessage): void {
  const held = findMessage(messages, message._id);
  if (!held) messages.unshift(message);
  else if (message.sent) {
    Object.assign(held, { pending: false, sent: true, media: held.media && { ...held.media, ...message.media } });
  }
}

export function putOlder(messages: ChatMessage[], page: readonly ChatMessage[]): void {
  const held = new Set(messages.map(({ _id }) => _id));
  messages.push(...page.filter(({ _id }) => !held.has(_id)));
}

/** The newest page of the history, and the messages that were settled when it was asked for. */
export type NewestPage = { messages: ChatMessage[]; nextMessageId: string | null; settledIds: string[] };

export const getSettledIds = (messages: readonly ChatMessage[]) =>
  messages.filter(({ sent }) => sent !== false).map(({ _id }) => _id);

/**
 * Starts the list anew from the newest page, since any number of replies may be missing from it. What the page cannot
 * know stays on top: messages that are not delivered, and those that came while it was on its way.
 */
export function startFromPage(messages: ChatMessage[], { messages: page, settledIds }: NewestPage): void {
  const settled = new Set(settledIds);
  const newer = messages.filter(({ _id }) => !settled.has(_id) && !findMessage(page, _id));
  messages.splice(0, messages.length, ...newer, ...page);
}

/** A delivered message stays delivered: its echo can overtake a send whose answer was lost. */
export function setDelivery(messages: ChatMessage[], id: string, pending: boolean, sent: boolean): void {
  const message = findMessage(messages, id);
  if (message && !message.sent) Object.assign(message, { pending, sent });
}

export function failPending(messages: ChatMessage[]): void {
  for (const message of messages) if (message.pending) message.pending = false;
}
