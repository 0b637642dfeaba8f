import { useBriefWait } from '#/components/hooks/useBriefWait';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import { getSourceAccounts } from '#/domain/payments/transfers/account/sourceAccounts';
import { CREDIT_PATIENCE } from '../../transfer/rail/useCheckFpsStatus';
import type { BillPaymentData } from './billPaymentSlice';
import { type BillAccountOption, getShouldAccountBeDisabled } from './payingAccounts';
import { useCheckCreditBillPayment } from './useCheckCreditBillPayment';

const FRESH = { fetchPolicy: 'network-only', nextFetchPolicy: 'cache-first' } as const;

export function usePayingAccounts({ bill, shouldIncludeCreditAccount, dateToTransfer }: BillPaymentData) {
  const { customer, hasError, refetch } = useDepositAccounts(FRESH);
  const credit = useCreditAccount(FRESH);
  const { isApproved, ...check } = useCheckCreditBillPayment();
  const isLoading = credit.isLoading || check.isLoading;
  const isPatient = useBriefWait(isLoading, CREDIT_PATIENCE);

  const mayUseCredit = isApproved && Boolean(bill?.isCreditCardSupported);
  const listing = { includesCredit: shouldIncludeCreditAccount, isCreditDefault: false };
  const options: BillAccountOption[] | undefined =
    customer &&
    // Until the bank has said whether credit may pay, nothing is said of it.
    getSourceAccounts({ ...customer, creditAccount: isLoading ? null : credit.creditAccount }, listing).map(
      (account) => ({
        account,
        isDisabled: getShouldAccountBeDisabled(account, true, mayUseCredit, dateToTransfer !== undefined),
      }),
    );

  const usable = options?.filter(({ isDisabled }) => !isDisabled);
  // With empty accounts it is credit that decides whether the customer can go on, and with one whether they choose.
  const mustWait = (isLoading && usable?.length === 0) || (isPatient && options?.length === 1);
  return {
    options: mustWait ? undefined : options,
    /** With nothing beside it to choose from. */
    onlyAccount: options?.length === 1 ? usable?.[0]?.account : undefined,
    hasError,
    refetch,
    /** Given when the bank could not be asked. */
    checkCreditAgain: check.error && check.refetch,
  };
}
