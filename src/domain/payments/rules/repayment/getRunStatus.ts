import { ActivityStatus } from '#/core/graphql/schema.generated';
import type { RepaymentRuleFragment } from '#/domain/credit/repayment/repayment.generated';

/**
 * Of the latest run. A rule whose day came while nothing was due has none, and has paid nothing. A status that is newer
 * than the app isn't decided yet.
 */
export function getRunStatus({ lastRun }: Pick<RepaymentRuleFragment, 'lastRun'>) {
  if (!lastRun) return 'nothingDue';
  if (lastRun.status === ActivityStatus.Failed) return 'failed';
  return lastRun.status === ActivityStatus.Completed ? 'done' : 'pending';
}
