import { useEffect, useState } from 'react';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { PayeeType } from '#/core/graphql/schema.generated';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTypedDispatch } from '#/core/state/hooks';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import { useTransactionLimits } from '#/domain/payments/limits/useTransactionLimits';
import { useGetPaymentBanks } from '#/domain/payments/payees/banks/usePaymentBanks';
import { useGetSavedPayees } from '#/domain/payments/payees/usePayees';
import { setDataBatch } from '#/domain/payments/transfers/paymentsSlice';
import { useManageFpsUsageData } from '../fees/useManageFpsUsageData';
import { CREDIT_PATIENCE, useCheckFpsStatus } from '../rail/useCheckFpsStatus';

const FRESH = { fetchPolicy: 'network-only', nextFetchPolicy: 'cache-first' } as const;

/** A refresh that fails must not take the form, or a payment under way, off the screen. */
function useLastKnown<Value extends object>(value: Value | undefined): Value | undefined {
  const [last, setLast] = useState(value);
  if (value && JSON.stringify(value) !== JSON.stringify(last)) setLast(value);
  return last;
}

/** Reads all that a payment is decided on, side by side, and keeps the credit account's terms in the flow's data. */
export function usePaymentFlowQueries(isFlowOpen: boolean) {
  const dispatch = useTypedDispatch();
  const deposits = useDepositAccounts(FRESH);
  const credit = useCreditAccount(FRESH);
  const approval = useCheckFpsStatus();
  const usage = useManageFpsUsageData({ triggerQuery: true });
  const limits = useTransactionLimits();
  const banks = useGetPaymentBanks();
  const payees = useGetSavedPayees(PayeeType.DomesticPayment);

  // Without its terms the credit account cannot pay; the other accounts still can.
  const { fpsUsageAndStatus, fpsTransferFee } = usage;
  const creditFpsAvailable = approval.isApproved && fpsUsageAndStatus !== undefined;
  const { hasCreditAccountOpen } = approval;

  const { customer } = deposits;

  useEffect(() => {
    if (!isFlowOpen) return;
    dispatch(
      setDataBatch({
        creditFpsAvailable,
        hasCreditAccountItem: hasCreditAccountOpen,
        fpsUsageAndStatus,
        fpsTransferFee,
      }),
    );
  }, [dispatch, isFlowOpen, creditFpsAvailable, hasCreditAccountOpen, fpsUsageAndStatus, fpsTransferFee]);

  // The customer may come back from changing them.
  useRefetchOnReturn(limits.refetch);

  // A scanned code or a link is looked up among the payees as soon as the flow opens.
  const isWaiting = useBriefWait(
    credit.isLoading || approval.isLoading || usage.usageAndStatusLoading || payees.loading,
    CREDIT_PATIENCE,
  );
  const data = useLastKnown(
    customer && limits.transactionLimits && banks.data.length > 0 && !isWaiting
      ? {
          accounts: {
            mainAccount: customer.mainAccount,
            subAccounts: customer.subAccounts,
            creditAccount: credit.creditAccount,
          },
          limits: limits.transactionLimits,
          banks: banks.data,
          payees: payees.data ?? [],
        }
      : undefined,
  );

  return {
    data,
    hasError: deposits.hasError || limits.hasError || Boolean(banks.error),
    refetch: () => Promise.allSettled([deposits, credit, limits, banks, payees].map((query) => query.refetch())),
  };
}
