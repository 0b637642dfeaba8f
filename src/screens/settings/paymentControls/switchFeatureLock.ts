import { apolloClient } from '#/core/graphql/apolloClient';
import { GetCreatePayeeLockDocument } from '#/screens/payments/payees/payees.generated';
import type { FeatureLockType } from './feature';
import {
  GetLimitSettingLockDocument,
  SetCreatePayeeLockDocument,
  SetLimitSettingLockDocument,
} from './paymentControls.generated';

const MUTATIONS = {
  payeeRegistrationLock: SetCreatePayeeLockDocument,
  transferLimitAdjust: SetLimitSettingLockDocument,
};

const refetchLocks = () =>
  Promise.allSettled([
    apolloClient.query({ query: GetCreatePayeeLockDocument, fetchPolicy: 'network-only' }),
    apolloClient.query({ query: GetLimitSettingLockDocument, fetchPolicy: 'network-only' }),
  ]);

/** True when the bank has switched it. The locks are read again either way, since an answer may be lost. */
export async function switchFeatureLock(type: FeatureLockType, isLocked: boolean): Promise<boolean> {
  const { data } = await apolloClient
    .mutate({ mutation: MUTATIONS[type], variables: { isLocked } })
    .finally(refetchLocks);
  return data?.isDone === true;
}
