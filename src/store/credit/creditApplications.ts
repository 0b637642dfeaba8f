/*
 * Picks the newest of a customer's credit applications and tells whether a status is still
 * undecided.
 */
import { AccountApplicationStatus } from '#/core/graphql/schema.generated';

export function parseLatestCreditApplication<Application extends { applicationTimestamp: string }>(
  applications: readonly Application[] | null | undefined,
): Application | null {
  const appliedAt = (application: Application) => Date.parse(application.applicationTimestamp);
  // Copied first, because `sort` works in place. Times are compared as moments: 10:00+08:00 is
  // older than 03:00Z. A missing or empty list gives null.
  return [...(applications ?? [])].sort((a, b) => appliedAt(b) - appliedAt(a))[0] ?? null;
}

/** Sent in, and neither accepted nor rejected yet. */
export const isCreditApplicationStatusSubmitted = (status: AccountApplicationStatus): boolean =>
  status === AccountApplicationStatus.Submitted || status === AccountApplicationStatus.Verify;
