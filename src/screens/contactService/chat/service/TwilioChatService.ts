/*
 * Holds the one chat connection in module state, and opens, uses and closes it for its callers.
 * syncClient has to succeed before syncChannel, and that before calls that need a channel;
 * otherwise they fail. Each change replaces the connection object and then calls the observers,
 * which can read it through getConnection. A caller may have given up while the work goes on, so
 * late results are checked against the present state before they are kept.
 */
import { failIfSilent } from '#/core/device/unlessSilent';
import { chat } from '#/platform/chat/chat';
import type { ChannelListener, ChatChannel, ChatClient, OutgoingMedia } from '#/platform/chat/types';

export const TwilioChatError = {
  CHANNEL_IS_NULL_ERROR: 'Channel is null',
  CLIENT_IS_NULL_ERROR: 'Client is null',
} as const;

export type ConversationListener = Pick<ChannelListener, 'onMessage' | 'onEnded'> &
  Partial<Pick<ChannelListener, 'onMemberLeft'>>;

export type ChatConnection = {
  readonly client?: ChatClient;
  readonly channel?: ChatChannel;
  readonly typingIdentity?: string | null;
  readonly isInterrupted?: boolean;
};

/**
 * Not changed in place: a new object for each change lets an observer see by identity that
 * something is different.
 */
let connection: ChatConnection = {};
/** Counts the shutdowns, so that a connection that arrives after one is not kept. */
let epoch = 0;
/**
 * Kept apart from the channel's other listeners, so that this one event can be silenced while the
 * channel stays open.
 */
let onMemberLeft: ConversationListener['onMemberLeft'];
const observers = new Set<() => void>();

function publish(next: ChatConnection) {
  connection = next;
  for (const observer of observers) observer();
}

/**
 * Keeps the parts that are not named, whereas publish alone drops them.
 */
const change = (part: ChatConnection) => publish({ ...connection, ...part });

function requireClient(): ChatClient {
  if (!connection.client) throw new Error(TwilioChatError.CLIENT_IS_NULL_ERROR);
  return connection.client;
}

function requireChannel(): ChatChannel {
  if (!connection.channel) throw new Error(TwilioChatError.CHANNEL_IS_NULL_ERROR);
  return connection.channel;
}

async function connect(token: string): Promise<void> {
  // Taken before the wait. If a shutdown raises epoch from 2 to 3 meanwhile, the client that
  // arrives belongs to 2 and is not kept.
  const startedIn = epoch;
  const client = await chat.connect(token);
  if (startedIn === epoch && !connection.client) return change({ client });
  // A late or second client is closed. The call still succeeds if another client is in place, and
  // fails if there is none.
  client.shutdown();
  requireClient();
}

async function openChannel(sid: string, listener: ConversationListener): Promise<void> {
  const client = requireClient();
  const channel = await client.openChannel(sid, {
    onMessage: listener.onMessage,
    onEnded: listener.onEnded,
    onMemberLeft: (identity) => onMemberLeft?.(identity),
    onTyping: (typingIdentity) => change({ typingIdentity }),
    onInterrupted: (isInterrupted) => change({ isInterrupted }),
  });
  // The client may have been shut down or replaced during the wait; the new channel then belongs
  // to nobody and is closed.
  if (connection.client !== client) {
    channel.close();
    throw new Error(TwilioChatError.CLIENT_IS_NULL_ERROR);
  }
  // The former channel is closed only now, so that a failed opening leaves it in use.
  connection.channel?.close();
  onMemberLeft = listener.onMemberLeft;
  // With publish and not change, the typing and interruption of the former channel are dropped.
  publish({ client, channel });
}

/**
 * The app's one connection to the chat service: at most one client, and one conversation. In a network that keeps the
 * service out, it may neither answer nor fail.
 */
export const TwilioChatService = {
  // Giving up on the wait does not stop connect, which still stores a client that arrives later.
  syncClient: (token: string) => failIfSilent(connect(token)),
  syncChannel: (sid: string, listener: ConversationListener) => failIfSilent(openChannel(sid, listener)),

  isClientReady: () => connection.client !== undefined,
  isChannelReady: () => connection.channel !== undefined,
  getClient: () => connection.client,

  // These calls are async so that a missing channel or client comes out as a rejected promise and
  // not as a throw.
  getUsersDescriptors: async () => failIfSilent(requireChannel().getMembers()),
  makeChannelJoin: async () => failIfSilent(requireChannel().join()),
  getUserFromClient: async (identity: string) => requireClient().getUser(identity),
  sendMessageToChannel: async (id: string, text: string) => requireChannel().send({ id, text }),
  sendMediaMessageToChannel: async (id: string, media: OutgoingMedia) => requireChannel().send({ id, ...media }),
  removeChannelMember: async (identity: string) => requireChannel().removeMember(identity),

  removeMemberLeftEvent(): void {
    onMemberLeft = undefined;
  },

  // Raising epoch also turns away a connect that is still waiting. Observers are called last, when
  // the connection is already empty.
  shutdownInstance(): void {
    epoch++;
    connection.channel?.close();
    connection.client?.shutdown();
    publish({});
  },

  getConnection: () => connection,
  observe(observer: () => void): () => void {
    observers.add(observer);
    return () => observers.delete(observer);
  },
};
