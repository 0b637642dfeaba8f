import { AccountStatus } from '#/core/graphql/schema.generated';
import { getUnionAccountBalance, isCreditAccount } from '#/domain/payments/transfers/account/sourceAccounts';
import type { SourceAccount } from '#/domain/payments/transfers/PaymentData';

export type BillAccountOption = { account: SourceAccount; isDisabled: boolean };

export function getShouldAccountBeDisabled(
  account: SourceAccount,
  shouldCheckCreditRisk: boolean,
  isCreditApproved: boolean,
): boolean {
  const isShort = getUnionAccountBalance(account, 'HKD') <= 0;
  const isRefused = isCreditAccount(account) && shouldCheckCreditRisk && !isCreditApproved;
  return isShort || isRefused || account.status !== AccountStatus.AccountStatusOpen;
}
