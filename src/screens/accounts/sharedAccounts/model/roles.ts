import { StakeholderStatus } from '#/core/graphql/schema.generated';
import { SHARDED_ACCOUNT_NAME_MAX_ACCOUNT } from '#/domain/accounts/accountRules';
import type { SharedAccountFragment } from '../sharedAccounts.generated';

export function withRoles(account: SharedAccountFragment, customerId: string) {
  const { stakeholders, createdBy } = account;
  return {
    ...account,
    accountOwner: stakeholders.find((stakeholder) => stakeholder.customerId === createdBy),
    currentCustomer: stakeholders.find((stakeholder) => stakeholder.customerId === customerId),
    otherStakeHolders: stakeholders.filter(
      (other) => other.customerId !== customerId && other.customerId !== createdBy,
    ),
  };
}

export type SharedAccountWithRoles = ReturnType<typeof withRoles>;

export const hasJoined = ({ currentCustomer }: SharedAccountWithRoles) =>
  currentCustomer?.status === StakeholderStatus.Joined;

export const hasRoomForSharedAccount = (sharedAccounts: readonly SharedAccountWithRoles[]) =>
  sharedAccounts.filter(hasJoined).length < SHARDED_ACCOUNT_NAME_MAX_ACCOUNT;

export function getSharedAccountRequests(sharedAccounts: readonly SharedAccountWithRoles[] = []) {
  return {
    inviteList: sharedAccounts.filter(({ currentCustomer }) => currentCustomer?.status === StakeholderStatus.Invited),
    approvalList: sharedAccounts
      .filter(hasJoined)
      .flatMap((sharedAccount) =>
        sharedAccount.stakeholders
          .filter(({ status }) => status === StakeholderStatus.Onboarded)
          .map((targetStakeholder) => ({ sharedAccount, targetStakeholder })),
      ),
  };
}
