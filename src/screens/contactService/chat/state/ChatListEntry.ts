import type { ChatLifecycleStatus } from '#/core/graphql/schema.generated';

/** One conversation in the customer's list. */
export type ChatListEntry = {
  topic: string;
  /** The last message, and its time. */
  message: string;
  date: string;
  chatThreadId: string;
  status: ChatLifecycleStatus;
  channelSid: string;
};

/** An entry as the list shows it. */
export type Conversation = ChatListEntry & { unreadCount: number; mediaType: string | null };
