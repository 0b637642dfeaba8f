import { createHash } from 'node:crypto';
import { BankError } from './BankError.ts';

/** Another one as soon as any of these answers is. A page that shows them sends it back with the order. */
export const versionOf = (answers: unknown): string =>
  createHash('sha256').update(JSON.stringify(answers)).digest('base64url').slice(0, 16);

/** For an order on answers that the bank has kept, and that another phone or window may have changed. */
export function checkReviewed(reviewedVersion: string, answers: unknown): void {
  if (reviewedVersion !== versionOf(answers))
    throw new BankError('ANSWERS_CHANGED', 'These are not the answers that the customer reviewed.');
}
