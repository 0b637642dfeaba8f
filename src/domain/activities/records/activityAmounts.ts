/*
 * Sorts out which statuses count as failed, and gives an amount its sign from the movement: 25
 * stays 25 for a credit and becomes -25 otherwise.
 */
import { ActivityMovement, ActivityStatus } from '#/core/graphql/schema.generated';

const FAILED_STATUSES: readonly ActivityStatus[] = [
  ActivityStatus.Failed,
  ActivityStatus.Rejected,
  ActivityStatus.Cancelled,
  ActivityStatus.Expired,
];

export const getIsFailed = (status: ActivityStatus) => FAILED_STATUSES.includes(status);

export const convertActivityAmount = (amount: number, movement: ActivityMovement) =>
  movement === ActivityMovement.Credit ? amount : -amount;
