import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import { ActivityStatus } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';

type Aggregation = {
  status: ActivityStatus;
  amount: number;
  childActivities?: readonly { status: ActivityStatus; amount: number }[] | null;
};

/** The first of these that any child has is the status of the whole. */
const PRECEDENCE: readonly ActivityStatus[] = [ActivityStatus.Completed, ActivityStatus.Pending, ActivityStatus.Failed];

export function reCalculateZephyrAggregationAmount<Whole extends Aggregation>(record: Whole): Whole {
  const children = record.childActivities ?? [];
  for (const child of children.filter(({ status }) => !PRECEDENCE.includes(status))) {
    Logger.warn(
      'Unsupported zephyr activity status',
      { status: child.status, activity: JSON.stringify(child) },
      { squad: Squad.PFM, journey: Journey.VIEW_ACTIVITIES },
    );
  }
  const status = PRECEDENCE.find((each) => children.some((child) => child.status === each)) ?? ActivityStatus.Failed;
  const counted = children.filter((child) => child.status === status);
  return { ...record, status, amount: highPrecisionSumValues(counted.map(({ amount }) => Math.abs(amount))) };
}
