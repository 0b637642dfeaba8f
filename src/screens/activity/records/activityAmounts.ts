import { ActivityMovement, ActivityStatus, TimeDepositTransactionType } from '#/core/graphql/schema.generated';
import type { ActivityRecordFragment } from './activities.generated';

const FAILED_STATUSES: readonly ActivityStatus[] = [
  ActivityStatus.Failed,
  ActivityStatus.Rejected,
  ActivityStatus.Cancelled,
  ActivityStatus.Expired,
];

export const getIsFailed = (status: ActivityStatus) => FAILED_STATUSES.includes(status);

export const convertActivityAmount = (amount: number, movement: ActivityMovement) =>
  movement === ActivityMovement.Credit ? amount : -amount;

export const isDepositPlacement = (type: TimeDepositTransactionType) =>
  type === TimeDepositTransactionType.InitialTopUp ||
  type === TimeDepositTransactionType.InitialTopUpWithUpfrontInterests;

/** Money that moves between the customer's own accounts is signed as the listed account sees it. */
export function getSignedAmount(activity: ActivityRecordFragment, accountId: string | undefined): number {
  const { amount, movement } = activity;
  if (movement !== ActivityMovement.OwnAccountTransfer) return convertActivityAmount(amount, movement);
  if (activity.__typename === 'ActivityTimeDepositTransaction') {
    return isDepositPlacement(activity.timeDepositTransactionType) ? -amount : amount;
  }
  const isLeaving = accountId !== undefined && 'fromAccount' in activity && activity.fromAccount?.id === accountId;
  return isLeaving ? -amount : amount;
}
