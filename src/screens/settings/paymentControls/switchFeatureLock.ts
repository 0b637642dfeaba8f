import { apolloClient } from '#/core/graphql/apolloClient';
import {
  GetLimitSettingLockDocument,
  SetCreatePayeeLockDocument,
  SetLimitSettingLockDocument,
} from '#/domain/payments/controls/paymentControls.generated';
import { GetCreatePayeeLockDocument } from '#/domain/payments/payees/payees.generated';
import type { FeatureLockType } from './feature';

const MUTATIONS = {
  payeeRegistrationLock: SetCreatePayeeLockDocument,
  transferLimitAdjust: SetLimitSettingLockDocument,
};

const fetchPolicy = 'network-only';

/** Whether each lock is open. */
const READERS = {
  payeeRegistrationLock: () =>
    apolloClient
      .query({ query: GetCreatePayeeLockDocument, fetchPolicy })
      .then(({ data }) => data?.getCreatePayeeLock.isThirdPartyPayeeRegistrationEnabled),
  transferLimitAdjust: () =>
    apolloClient
      .query({ query: GetLimitSettingLockDocument, fetchPolicy })
      .then(({ data }) => data?.getLimitSettingLock.isTransferLimitAdjustmentAllowed),
};

/** True when the bank has switched it. The lock is read again either way, since an answer may be lost. */
export async function switchFeatureLock(type: FeatureLockType, isLocked: boolean): Promise<boolean> {
  const [answer] = await Promise.allSettled([
    apolloClient.mutate({ mutation: MUTATIONS[type], variables: { isLocked } }),
  ]);
  const [isOpen] = await Promise.allSettled([READERS[type]()]);
  if (answer.status === 'fulfilled') return answer.value.data?.isDone === true;
  if (isOpen.status === 'fulfilled' && isOpen.value === !isLocked) return true;
  throw answer.reason;
}
