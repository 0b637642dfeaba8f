/*
 * Decides whether a transfer can begin, by looking for a positive balance in the deposit accounts
 * and then, for Hong Kong dollars, at the credit account. It compares with zero, not with the
 * amount to be sent.
 */
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { isCreditAccountBalanceValid } from '#/domain/credit/account/useCreditAccount';
import { getUnionAccountBalance, type PaymentAccounts } from '../account/sourceAccounts';

export type InsufficientBalanceKind = 'FX_ACCOUNTS' | 'ALL_ACCOUNTS';

type Check = PaymentAccounts & {
  currency?: PaymentCurrency;
  showInsufficientAccountBalanceModal: (kind: InsufficientBalanceKind, currency: PaymentCurrency) => void;
};

export const holdsMoney = (
  { mainAccount, subAccounts }: Omit<PaymentAccounts, 'creditAccount'>,
  currency: PaymentCurrency,
) => [mainAccount, ...subAccounts].some((account) => getUnionAccountBalance(account, currency) > 0);

/** Whether there is anything to pay with. When there is not, the modal has been shown. */
export function checkEnterJourneyBalanceValidation({ currency, ...check }: Check): boolean {
  // Until a currency is known there is nothing to compare, so the flow goes on without a modal.
  if (!currency) return true;
  const isHkd = currency === PaymentCurrency.Hkd;
  if (holdsMoney(check, currency) || (isHkd && isCreditAccountBalanceValid(check.creditAccount))) return true;

  check.showInsufficientAccountBalanceModal(isHkd ? 'ALL_ACCOUNTS' : 'FX_ACCOUNTS', currency);
  return false;
}
