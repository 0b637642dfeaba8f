import { fromHongKongDay, toHongKongDay, toHongKongTime } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { ActivityMovement, ActivityStatus } from '#/core/graphql/schema.generated';
import type { NamedAccount } from '#/domain/accounts/data/getAccountName';
import type { ActivityListFilter } from '#/domain/activities/list/ActivityListFilter';
import { useActivities } from '#/domain/activities/list/useActivities';
import type { ActivityRecordFragment } from '#/domain/activities/records/activities.generated';
import type { Rule } from '#/domain/payments/rules/Rule';

const INSUFFICIENT_BALANCE = 'ERR_DEP_TRANS_001';
const MAX_RUNS = 50;

const isRunOf = (rule: Rule, activity: ActivityRecordFragment) =>
  'toAccountId' in rule &&
  activity.__typename === 'ActivityInternalTransferTransaction' &&
  activity.fromAccount?.id === rule.fromAccountId &&
  activity.toAccount?.id === rule.toAccountId;

const lacksMoney = (activity: ActivityRecordFragment | undefined) =>
  activity?.__typename === 'ActivityInternalTransferTransaction' && activity.errorCodes.includes(INSUFFICIENT_BALANCE);

type Options = { rules: readonly Rule[] | undefined; activitiesFilter: ActivityListFilter | undefined };

/**
 * The account that lacked the money for a saving rule this month, unless something has been moved in its place since.
 * `undefined` while that is not known, and null without one.
 */
export function useShowSavingRulesMoneyInTip({ rules, activitiesFilter }: Options): NamedAccount | null | undefined {
  const today = toHongKongTime(useHongKongToday());
  const { items: runs, isLoading } = useActivities({
    filter: {
      ...activitiesFilter,
      statuses: [ActivityStatus.Failed, ActivityStatus.Completed],
      movement: ActivityMovement.OwnAccountTransfer,
      fromTimestamp: fromHongKongDay(toHongKongDay(today.startOf('month'))).toISOString(),
    },
    maxCount: MAX_RUNS,
    skip: !activitiesFilter || !rules?.some((rule) => 'toAccountId' in rule),
  });
  if (!rules || isLoading) return undefined;
  const failed = rules.find((rule) => lacksMoney(runs.find((activity) => isRunOf(rule, activity))));
  return failed && 'toAccountId' in failed ? failed.fromAccount : null;
}
