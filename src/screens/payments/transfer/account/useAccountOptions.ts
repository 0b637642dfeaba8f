import { useEffect } from 'react';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import {
  getShouldAccountBeDisabled,
  getSourceAccounts,
  isCreditAccount,
  type PaymentAccounts,
} from '#/domain/payments/transfers/account/sourceAccounts';
import type { SourceAccount } from '#/domain/payments/transfers/PaymentData';
import { paymentDataSelector, preselectFromAccount, setData } from '#/domain/payments/transfers/paymentsSlice';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    credit_account_as_default: true;
  }
}

export type AccountOption = { account: SourceAccount; isDisabled: boolean };

/** Chooses the first account that can pay, whenever none is chosen. */
export function usePreselectFromAccount(
  options: readonly AccountOption[],
  selected: SourceAccount | undefined,
  select: (account: SourceAccount) => void,
): void {
  const first = selected ? undefined : options.find(({ isDisabled }) => !isDisabled)?.account;
  useEffect(() => {
    if (first) select(first);
  }, [first, select]);
}

/**
 * The accounts that the flow's payment can come from. The chosen one stays so when its money has gone elsewhere: nothing
 * else may pay without the customer's word, least of all a credit line.
 */
export function useAccountOptions(accounts: PaymentAccounts) {
  const dispatch = useTypedDispatch();
  const { currency, fromAccount, dateToTransfer, creditFpsAvailable, hasCreditAccountItem } =
    useTypedSelector(paymentDataSelector);
  const isConfirming = useTypedSelector(({ payments }) => payments.isConfirming);
  const isCreditDefault = useIsCustomerFeatureFlagEnabled('credit_account_as_default');
  const includesCredit = hasCreditAccountItem && currency === PaymentCurrency.Hkd;

  const options = getSourceAccounts(accounts, { includesCredit, isCreditDefault }).map((account) => ({
    account,
    isDisabled: getShouldAccountBeDisabled(account, creditFpsAvailable, currency, dateToTransfer !== undefined),
  }));
  const chosen = options.find(({ account }) => account.id === fromAccount?.id);
  const selected = isCreditAccount(chosen?.account) && !creditFpsAvailable ? undefined : chosen?.account;
  // For a later day an empty account will do, but only where no other has money now.
  const holding = options.filter(({ account }) => !getShouldAccountBeDisabled(account, creditFpsAvailable, currency));
  const proposed = holding.length > 0 ? holding : options;
  usePreselectFromAccount(isConfirming ? [] : proposed, selected, (account) => dispatch(preselectFromAccount(account)));

  return {
    options,
    selected,
    currency,
    onSelect: (account: SourceAccount) => void dispatch(setData('fromAccount', account)),
  };
}
