import { fromHongKongDay, getHKTNow, toHongKongDay } from '#/components/dates/hongKongTime';
import { ActivityMovement, ActivityStatus } from '#/core/graphql/schema.generated';
import type { ActivityListFilter } from '#/domain/activities/list/ActivityListFilter';
import { useActivities } from '#/domain/activities/list/useActivities';
import type { ActivityRecordFragment } from '#/domain/activities/records/activities.generated';
import type { Rule } from '#/domain/payments/rules/Rule';

const INSUFFICIENT_BALANCE = 'ERR_DEP_TRANS_001';
const MAX_FAILURES = 20;

const isFailedRunOf = (rule: Rule, activity: ActivityRecordFragment) =>
  'toAccountId' in rule &&
  activity.__typename === 'ActivityInternalTransferTransaction' &&
  activity.errorCodes.includes(INSUFFICIENT_BALANCE) &&
  activity.fromAccount?.id === rule.fromAccountId &&
  activity.toAccount?.id === rule.toAccountId;

type Options = { rules: readonly Rule[] | undefined; activitiesFilter: ActivityListFilter | undefined };

/** Whether one of the saving rules has failed this month for lack of money. */
export function useShowSavingRulesMoneyInTip({ rules = [], activitiesFilter }: Options): boolean {
  const { items: failures } = useActivities({
    filter: {
      ...activitiesFilter,
      statuses: [ActivityStatus.Failed],
      movement: ActivityMovement.OwnAccountTransfer,
      fromTimestamp: fromHongKongDay(toHongKongDay(getHKTNow().startOf('month'))).toISOString(),
    },
    maxCount: MAX_FAILURES,
    skip: !activitiesFilter || !rules.some((rule) => 'toAccountId' in rule),
  });
  return rules.some((rule) => failures.some((activity) => isFailedRunOf(rule, activity)));
}
