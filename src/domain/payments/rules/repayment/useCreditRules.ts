import { useState } from 'react';
import { useNow } from '#/components/dates/useNow';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import { LendingErrorCodes } from '#/domain/credit/LendingErrors';
import { useGetRecurringRepaymentSummaryQuery } from '#/domain/credit/repayment/repayment.generated';
import { useRecurringRepaymentRules } from '#/domain/credit/repayment/useRecurringRepaymentRules';
import { countActiveRules } from './countActiveRules';
import { useSavingRules } from './useSavingRules';

/** The account's rules as every list shows them. Adding one beyond the bank's number says so in `errorAlert`. */
export function useCreditRules() {
  const { creditAccount, isLoading, hasError } = useCreditAccount();
  const rules = useRecurringRepaymentRules();
  const { savingRules, addRule } = useSavingRules(rules.recurringRepayments, creditAccount);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const maxCount = useGetRecurringRepaymentSummaryQuery({
    variables: { accountId: creditAccount?.id ?? '' },
    skip: !creditAccount,
  }).data?.recurringRepaymentSummary.maxCount;
  const now = useNow(...rules.originalRules.map(({ startDate }) => startDate));
  const activeCount = countActiveRules(rules.originalRules, now);
  const isMissing = rules.rulesError || rules.accountsError;
  const [hasFailed, setHasFailed] = useState(false);
  if (!rules.isRepaymentLoading && hasFailed !== isMissing) setHasFailed(isMissing);
  const isFull = maxCount !== undefined && activeCount >= maxCount;

  return {
    ...rules,
    savingRules: savingRules.filter(({ isSpent }) => !isSpent),
    pastRules: savingRules.filter(({ isSpent }) => isSpent),
    /** After a failure, so that a card in their place stays until the answer. */
    isTriedAgain: hasFailed && rules.isRepaymentLoading,
    activeCount,
    maxCount,
    /** The line has been closed. Its past rules are still there. */
    isClosed: !creditAccount && !isLoading && !hasError,
    onAddPress: () =>
      isFull ? openErrorAlert({ errorCodeToTranslate: LendingErrorCodes.tooManyRecurringPayments }) : addRule(),
    errorAlert,
  };
}

export type CreditRules = ReturnType<typeof useCreditRules>;
