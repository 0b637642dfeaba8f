/** What a push message carries: `messageCode`, `notificationId`, and the fields that its handler reads. */
export type PushPayload = Readonly<Record<string, unknown>>;

/** A message as the push service delivers it, or a notification that the app has shown itself. */
export type PushMessage = { notification?: { title?: string | null; body?: string | null }; data?: PushPayload };

type PushListener = (message: PushMessage) => unknown;

export type PushMessaging = {
  /** Whether the phone has what the push service runs on: on Android, Google Mobile Services. */
  isSupported(): boolean;
  /** The address of this installation at the push service, if it has one. */
  getToken(): Promise<string | undefined>;
  /** Nothing that is sent to the old address arrives any more. */
  deleteToken(): Promise<void>;
  /** Messages that arrive while the app runs. Each of these listens until the returned function is called. */
  onMessage(listener: PushListener): () => void;
  /** Notifications that the customer presses, with the app in front or behind. */
  onOpened(listener: PushListener): () => void;
  /** The one whose press started the app. It is given once. */
  getInitialNotification(): PushMessage | undefined;
  /** For messages that wake an Android app which is not in front. */
  setBackgroundMessageHandler(handler: (message: PushMessage) => Promise<void>): void;
};

export type PushEvents = Pick<PushMessaging, 'onMessage' | 'onOpened' | 'getInitialNotification'>;
