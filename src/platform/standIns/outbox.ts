import type { OutboxEntry } from './OutboxEntry';

const CAPACITY = 1000;

/** What the stand-ins of outside services would have sent, oldest first. It never leaves the phone. */
export const outbox: OutboxEntry[] = [];

globalThis.kivOutbox = outbox;

export const outboxOf =
  (service: string) =>
  (action: string, data?: unknown): void => {
    outbox.push({ service, action, data });
    if (outbox.length > CAPACITY) outbox.shift();
  };
