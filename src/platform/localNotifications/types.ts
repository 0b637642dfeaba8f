type NotificationChannel = { id: string; name: string; description?: string; isImportant: boolean };

export type ShownNotification = {
  /** A later one with the same id takes its place. */
  id: string;
  title: string;
  body: string;
  /** Comes back when the notification is pressed. */
  data?: Readonly<Record<string, unknown>>;
  channelId: string;
  sound?: string;
  /** Milliseconds since 1970. Without it, the notification shows at once. */
  timestamp?: number;
};

export type NotificationDisplay = {
  createChannel(channel: NotificationChannel): Promise<unknown>;
  show(notification: ShownNotification): Promise<unknown>;
  /** Does nothing when none is pending. */
  cancelScheduled(id: string): Promise<void>;
};
