export const ClientEvents = { TOKEN_ABOUT_TO_EXPIRE: 'tokenAboutToExpire' } as const;
export type ClientEvents = (typeof ClientEvents)[keyof typeof ClientEvents];

export const TWILIO_ERROR_NOT_FOUND = 'Not Found';
/** The messages of the service's own errors. */
export const TwilioErrors = { notFound: TWILIO_ERROR_NOT_FOUND } as const;

export type ChatUser = { identity: string; friendlyName: string };

export type ChannelMessage = {
  id: string;
  author: string;
  /** The text of "STARTED" is the conversation's topic. */
  kind: 'MESSAGE' | 'STARTED' | 'ENDED';
  text: string;
  createdAt: string;
  attachment?: { uploadId: string; uploadStatus: string; fileName: string; fileType: string } | null;
};

export type OutgoingMedia = { uploadId: string; fileType: string; fileName: string; mediaType: string };

/** The service takes an id once, however often it is sent. */
type OutgoingMessage = { id: string } & ({ text: string } | OutgoingMedia);

export type ChannelListener = {
  /** The customer's own messages come back too. */
  onMessage(message: ChannelMessage): void;
  onTyping(identity: string | null): void;
  onMemberLeft(identity: string): void;
  onEnded(): void;
  /** The channel reconnects by itself, and then delivers what it missed. */
  onInterrupted(isInterrupted: boolean): void;
};

export interface ChatChannel {
  getMembers(): Promise<ChatUser[]>;
  join(): Promise<void>;
  removeMember(identity: string): Promise<void>;
  send(message: OutgoingMessage): Promise<void>;
  close(): void;
}

export interface ChatClient {
  getToken(): string;
  updateToken(token: string): Promise<void>;
  on(event: ClientEvents, listener: () => void): void;
  removeAllListeners(event: ClientEvents): void;
  getUser(identity: string): Promise<ChatUser>;
  openChannel(sid: string, listener: ChannelListener): Promise<ChatChannel>;
  shutdown(): void;
}
