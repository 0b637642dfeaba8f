import { AccountStatus } from '#/core/graphql/schema.generated';
import type { SubAccountSummaryFragment } from './accounts.generated';

/** For tests: a goal that holds Hong Kong dollars. */
export const testGoal = (
  name: string,
  balance: number,
  status: AccountStatus = AccountStatus.AccountStatusOpen,
): SubAccountSummaryFragment => ({
  __typename: 'SubAccount',
  id: name,
  name,
  status,
  targetAmount: null,
  goalEndDate: null,
  backgroundPattern: null,
  avatar: null,
  totalBalanceInHKD: balance,
  currencyBalances: [
    {
      __typename: 'DepositAccountBalance',
      id: `${name}-HKD`,
      currencyCode: 'HKD',
      balance,
      balanceHkdEquivalent: balance,
      interestEarnedCurrentMonth: null,
    },
  ],
});
