/** The payload of each event that the bank sends. A domain adds its own with `declare module`. */
export interface EventPayloads {
  ForcedCustomerLogoutEvent: { isUnbind: boolean; unbindReason?: string };
}

export interface BankEvent {
  readonly customerId: string;
  readonly payloadType: string;
  readonly payload: object;
  readonly delayMs: number;
}

export interface SentEvent extends BankEvent {
  readonly sentAt: string;
  /** How many open subscriptions received it. */
  readonly receivers: number;
}

type Listener = (event: BankEvent) => void;

export function createEvent(customerId: string, payloadType: string, payload: object, delayMs = 0): BankEvent {
  return {
    customerId,
    payloadType,
    payload: { ...payload, __typename: `${payloadType}Payload` },
    delayMs,
  };
}

const HISTORY_LENGTH = 100;

export function createEventHub(now: () => Date) {
  const listeners = new Map<Listener, string>();
  const timers = new Set<NodeJS.Timeout>();
  let history: SentEvent[] = [];

  function deliver(event: BankEvent) {
    const receivers = [...listeners].filter(([, customerId]) => customerId === event.customerId);
    for (const [listener] of receivers) listener(event);
    const sent = { ...event, sentAt: now().toISOString(), receivers: receivers.length };
    history = [sent, ...history].slice(0, HISTORY_LENGTH);
  }

  return {
    send(event: BankEvent) {
      const timer = setTimeout(() => {
        timers.delete(timer);
        deliver(event);
      }, event.delayMs);
      timers.add(timer);
    },
    listen(customerId: string, listener: Listener) {
      listeners.set(listener, customerId);
      return () => listeners.delete(listener);
    },
    listenerCount: (customerId: string) => [...listeners.values()].filter((id) => id === customerId).length,
    /** Newest first. */
    history: () => history,
    clear() {
      for (const timer of timers) clearTimeout(timer);
      timers.clear();
      history = [];
    },
  };
}

export type EventHub = ReturnType<typeof createEventHub>;
