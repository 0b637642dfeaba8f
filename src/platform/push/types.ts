/** What a push message carries: `messageCode`, `notificationId`, and the fields that its handler reads. */
export type PushPayload = Readonly<Record<string, unknown>>;

export type PushMessaging = {
  /** The address of this installation at the push service, if it has one. */
  getToken(): Promise<string | undefined>;
  /** Reports the push that started the app and each one pressed later, until the returned function is called. */
  onOpened(listener: (payload: PushPayload) => void): () => void;
};
