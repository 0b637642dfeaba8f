import { Decimal } from 'decimal.js';
import type { FeatureCardHookResult } from '#/app/dashboard/wallet/FeatureCardHookResult';
import { getUnusedCredit } from '#/domain/credit/account/getUnusedCredit';
import { type CreditDue, useCreditDue } from '#/domain/credit/account/useCreditDue';
import { useGetCreditAccountMetadataQuery } from '#/domain/credit/credit.generated';
import { navigateToCreditHomeV2 } from '#/domain/credit/navigation/accountNavigation';
import { openCredit } from '#/domain/credit/navigation/openCredit';

export type CreditSpendCardData = {
  /** Unknown until the bank has answered. */
  hasCredit: boolean | undefined;
  /** The bank has not decided yet. */
  hasApplied?: boolean;
  /** It cannot decide without the customer's documents. */
  needsDocuments?: boolean;
  isLoading: boolean;
  hasError: boolean;
  onRetry: () => void;
  /** In HKD, as on the credit line's own page. */
  available?: number;
  /** By spending and loans. */
  used?: number;
  limit?: number;
  /** What the last statement asks for, and until when. */
  due?: CreditDue;
  minimumDue?: number;
  dueDate?: string;
};

/** Where a customer without a credit line stands. */
export function stepOf({ hasApplied, needsDocuments }: Pick<CreditSpendCardData, 'hasApplied' | 'needsDocuments'>) {
  if (needsDocuments) return 'documents';
  return hasApplied ? 'applied' : 'apply';
}

export function useCreditSpendCard(): FeatureCardHookResult<CreditSpendCardData, CreditSpendCardData> {
  const { creditAccount: account, creditAccountStatement: statement, due, ...query } = useCreditDue();
  const { isLoading, hasError, refetch } = query;
  const history = useGetCreditAccountMetadataQuery().data?.creditAccountMetadata;

  const data: CreditSpendCardData = {
    hasCredit: account ? true : isLoading || hasError ? undefined : false,
    hasApplied: history?.hasPendingApplication,
    needsDocuments: history?.stories.showDocumentsUploadStory,
    isLoading,
    hasError: hasError && !account,
    onRetry: refetch,
    available: account?.balances.availableBalance.amount,
    used: account ? Decimal.sub(account.creditLimit, getUnusedCredit(account)).toNumber() : undefined,
    limit: account?.creditLimit,
    due: due ?? undefined,
    minimumDue: account?.balances.remainingMinimumAmountDue.amount,
    dueDate: statement?.paymentDueDate,
  };
  return {
    // Whom the bank has just declined is not invited to apply.
    show: Boolean(account) || !history?.isOnReapplyWaitlist,
    detailProps: data,
    taglineProps: data,
    onPress: account ? navigateToCreditHomeV2 : openCredit,
  };
}
