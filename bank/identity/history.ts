import { randomUUID } from 'node:crypto';
import { invalidInput } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import { dayOf } from '../frame/time.ts';

export interface AuthenticationEvent {
  readonly id: string;
  readonly customerId: string;
  readonly eventTimestamp: string;
  readonly eventType: 'LOGIN' | 'DEVICE_BINDING' | 'PASSCODE_RESET' | 'STEP_UP' | 'BIOMETRIC_SETUP' | 'SELFIE_SETUP';
  readonly status: 'SUCCESS' | 'FAILED';
  readonly methods: readonly ('PASSCODE' | 'BIOMETRICS' | 'SELFIE' | 'SMS' | 'VIDEO_CALL')[];
  readonly ipAddress: string | null;
}

interface HistoryQuery {
  filter?: {
    eventTypes?: AuthenticationEvent['eventType'][] | null;
    statuses?: AuthenticationEvent['status'][] | null;
    from?: string | null;
    to?: string | null;
  } | null;
  first?: number | null;
  after?: string | null;
}

const DEFAULT_PAGE_SIZE = 20;
const MAX_PAGE_SIZE = 100;

export function recordEvent(bank: Bank, event: Omit<AuthenticationEvent, 'id' | 'eventTimestamp'>): void {
  bank.state.identity.history.unshift({ ...event, id: randomUUID(), eventTimestamp: bank.clock.now().toISOString() });
}

/** On any phone: the next one doesn’t bring the selfie along. */
export const hasPassedSelfie = (bank: Bank, customerId: string): boolean =>
  bank.state.identity.history.some(
    (event) => event.customerId === customerId && event.status === 'SUCCESS' && event.methods.includes('SELFIE'),
  );

export function readHistory(bank: Bank, customerId: string, { filter, first, after }: HistoryQuery) {
  const { eventTypes, statuses, from, to } = filter ?? {};
  const events = bank.state.identity.history.filter((event) => {
    const day = dayOf(event.eventTimestamp);
    return (
      event.customerId === customerId &&
      (!eventTypes?.length || eventTypes.includes(event.eventType)) &&
      (!statuses?.length || statuses.includes(event.status)) &&
      (!from || day >= from) &&
      (!to || day <= to)
    );
  });

  const start = events.findIndex(({ id }) => id === after) + 1;
  if (after && start === 0) throw invalidInput('The cursor belongs to another list.');
  const end = start + Math.min(Math.max(first ?? DEFAULT_PAGE_SIZE, 1), MAX_PAGE_SIZE);
  const items = events.slice(start, end);
  return { items, nextCursor: end < events.length ? items.at(-1)?.id : null };
}
