export type OutboxEntry = { readonly service: string; readonly action: string; readonly data?: unknown };

const CAPACITY = 1000;

/** What the stand-ins of outside services would have sent, oldest first. It never leaves the phone. */
export const outbox: OutboxEntry[] = [];

declare global {
  /** For looking into the outbox from a browser's console or a journey. */
  var kivOutbox: readonly OutboxEntry[] | undefined;
}

globalThis.kivOutbox = outbox;

export const outboxOf =
  (service: string) =>
  (action: string, data?: unknown): void => {
    outbox.push({ service, action, data });
    if (outbox.length > CAPACITY) outbox.shift();
  };
