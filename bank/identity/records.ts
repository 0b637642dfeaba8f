import { randomBytes } from 'node:crypto';
import type { Bank } from '../frame/bank.ts';
import { DAY, later } from '../frame/time.ts';
import './state.ts';

/** The id is unguessable, so holding it is a proof. */
export interface Expiring {
  readonly id: string;
  expiresAt: string;
}

export const randomId = () => randomBytes(24).toString('base64url');

export const newRecord = (bank: Bank, lifetime: number): Expiring => ({
  id: randomId(),
  expiresAt: later(bank.clock.now(), lifetime),
});

export const isLive = (bank: Bank, { expiresAt }: Expiring) => new Date(expiresAt) > bank.clock.now();

export const findLive = <T extends Expiring>(bank: Bank, records: T[], id: unknown) =>
  records.find((record) => record.id === id && isLive(bank, record));

export function removeWhere<T>(records: T[], matches: (record: T) => boolean): void {
  let kept = 0;
  for (const record of records) {
    if (!matches(record)) records[kept++] = record;
  }
  records.length = kept;
}

/** What has run out stays for a day, so that a latecomer can be told so. */
export function keep<T extends Expiring>(bank: Bank, records: T[], record: T): T {
  const yesterday = later(bank.clock.now(), -DAY);
  removeWhere(records, ({ expiresAt }) => expiresAt < yesterday);
  records.push(record);
  return record;
}
