import type { ChatLifecycleStatus } from '#/core/graphql/schema.generated';
import type { ChatErrorCodes } from './ChatErrorCodes';
import type { ChatListEntry, Conversation } from './ChatListEntry';
import type { ChatMessage } from './ChatMessage';
import type { ChatScreenState, VisibilityStatus } from './chatConstants';
import type { ContactTopic } from './topics';

export type ChatMember = { identity: string; friendlyName: string };
export type UploadTimer = ReturnType<typeof setTimeout>;

/** The open conversation. It goes on behind other screens, and behind an ended chat that is being read. */
type ActiveChat = {
  chatToken: string | null;
  hasClientInit: boolean;
  hasChannelInit: boolean;
  /** A message is waiting for the conversation to start. */
  isConnecting: boolean;
  channelSid: string | null;
  members: ChatMember[];
  /** Newest first, as every list of messages. */
  messages: ChatMessage[];
  activeNextMessageId: string | null;
  /** `Initialized` once the newest page of its history is held. */
  chatScreenState: ChatScreenState | null;
  chatFileUploadTimeouts: Record<string, UploadTimer>;
  visibilityStatus: VisibilityStatus | null;
  shouldShowMinimisedBar: boolean;
  currentActiveChat: ChatListEntry | null;
};

/** The chat on the screen, open or ended. */
type ShownChat = {
  topic: ContactTopic | null;
  chatThreadId: string | null;
  chatStatus: ChatLifecycleStatus | null;
  isExistingChat: boolean;
};

/** What lasts for one visit of the screen. */
type Visit = {
  inactiveMessages: ChatMessage[];
  inactiveNextMessageId: string | null;
  isChatLoading: boolean;
  isLoadingMore: boolean;
  canUserType: boolean;
  /** An ended chat is being resumed, and its first message is not written yet. */
  isResumeChat: boolean;
  errorCode: ChatErrorCodes | null;
};

export type ChatState = ActiveChat &
  ShownChat &
  Visit & {
    /** The latest, as last read. Shown at once, so that a late answer moves nothing under the customer's finger. */
    conversations: Conversation[] | null;
    /** Over all of the customer's conversations. */
    unreadChatCount: number | null;
    shouldRefeshChatList: boolean;
    /** Ended chats that have been read, by thread id. */
    chatInfo: Record<string, { messages: ChatMessage[]; nextMessageId: string | null }>;
    /** Oldest first. */
    savedThreadIds: string[];
    endChatInfo: { tempInactiveChannelSid: string | null; tempLatestMessage: ChatMessage | null };
    /** The member of staff to whom the next conversation goes. */
    staffIdentifier: string | null;
  };

declare module '#/core/state/types' {
  interface RootState {
    chat: ChatState;
  }
}

export const noActiveChat: ActiveChat = {
  chatToken: null,
  hasClientInit: false,
  hasChannelInit: false,
  isConnecting: false,
  channelSid: null,
  members: [],
  messages: [],
  activeNextMessageId: null,
  chatScreenState: null,
  chatFileUploadTimeouts: {},
  visibilityStatus: null,
  shouldShowMinimisedBar: false,
  currentActiveChat: null,
};

export const noShownChat: ShownChat = { topic: null, chatThreadId: null, chatStatus: null, isExistingChat: false };

export const noVisit: Visit = {
  inactiveMessages: [],
  inactiveNextMessageId: null,
  isChatLoading: false,
  isLoadingMore: false,
  canUserType: true,
  isResumeChat: false,
  errorCode: null,
};

export const initialChatState: ChatState = {
  ...noActiveChat,
  ...noShownChat,
  ...noVisit,
  conversations: null,
  unreadChatCount: null,
  shouldRefeshChatList: false,
  chatInfo: {},
  savedThreadIds: [],
  endChatInfo: { tempInactiveChannelSid: null, tempLatestMessage: null },
  staffIdentifier: null,
};
