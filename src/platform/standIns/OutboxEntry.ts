export type OutboxEntry = { readonly service: string; readonly action: string; readonly data?: unknown };

declare global {
  /** For looking into the outbox from a browser's console or a journey. */
  var kivOutbox: readonly OutboxEntry[] | undefined;
}
