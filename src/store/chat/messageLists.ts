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

/** A delivered message stays delivered: its echo can overtake a send whose answer was lost. */
export function setDelivery(messages: ChatMessage[], id: string, pending: boolean, sent: boolean): void {
  const message = findMessage(messages, id);
  if (message && !message.sent) Object.assign(message, { pending, sent });
}

export function failPending(messages: ChatMessage[]): void {
  for (const message of messages) if (message.pending) message.pending = false;
}
