import { AccountStatus } from '#/core/graphql/schema.generated';
import { getUnionAccountBalance, isCreditAccount } from '#/domain/payments/transfers/account/sourceAccounts';
import type { SourceAccount } from '#/domain/payments/transfers/PaymentData';

export type BillAccountOption = { account: SourceAccount; isDisabled: boolean };

/** Money for a later day may still come into an account, but not into a credit line. */
export function getShouldAccountBeDisabled(
  account: SourceAccount,
  shouldCheckCreditRisk: boolean,
  isCreditApproved: boolean,
  isLater = false,
): boolean {
  const isShort = getUnionAccountBalance(account, 'HKD') <= 0 && (!isLater || isCreditAccount(account));
  const isRefused = isCreditAccount(account) && shouldCheckCreditRisk && !isCreditApproved;
  return isShort || isRefused || account.status !== AccountStatus.AccountStatusOpen;
}
