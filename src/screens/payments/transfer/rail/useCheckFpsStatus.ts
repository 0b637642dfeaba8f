/*
 * Asks whether the credit account may pay by FPS and turns the answer into plain flags. The credit
 * account query supplies the account id, the store the customer id, and with both the approval is
 * requested. Callers see loading for a limited time only, then a "no" that a late approval can
 * still change.
 */
import { useEffect, useState } from 'react';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Logger } from '#/core/log/Logger';
import { useTypedSelector } from '#/core/state/hooks';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { isCreditAccountOpen, useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import { PAYMENT_LOG_TAG } from '#/domain/payments/transfers/errors/usePaymentErrors';
import { CheckCreditRiskPaymentStatusDocument } from '#/domain/payments/transfers/rail/rail.generated';

/** Two answers in a row. */
export const CREDIT_PATIENCE = 4000;

async function askForApproval(customerId: string, accountId: string): Promise<boolean> {
  try {
    // Built outside the repeated call, so each try sends the same input.
    const variables = { input: { customerId, accountId } };
    const { data } = await repeatIfUnanswered(() =>
      apolloClient.mutate({
        mutation: CheckCreditRiskPaymentStatusDocument,
        variables,
        context: { affectsNoQuery: true },
      }),
    );
    return data?.checkCreditRiskPaymentStatus.isApproved ?? false;
  } catch (error) {
    Logger.warn(error, {}, PAYMENT_LOG_TAG);
    return false;
  }
}

/**
 * Whether the credit account may pay by FPS. Asked once per screen; a failure counts as no, and so does a late answer
 * until it comes.
 */
export function useCheckFpsStatus() {
  const customerId = useTypedSelector((state) => state.auth.customerId);
  const { creditAccount, isLoading, hasError, refetch } = useCreditAccount();
  // Undefined means not answered yet, which is different from a refusal.
  const [isApproved, setIsApproved] = useState<boolean>();
  const accountId = creditAccount?.id;
  const isUnanswered = isApproved === undefined;

  useEffect(() => {
    // Any answer, also one after a failure, stops further requests. The promise needs no catch
    // here, since askForApproval turns errors into false.
    if (customerId && accountId && isUnanswered) void askForApproval(customerId, accountId).then(setIsApproved);
  }, [customerId, accountId, isUnanswered]);

  // Without an account there is nothing to wait for once the account query is done.
  const isWaiting = useBriefWait(isLoading || Boolean(customerId && accountId && isUnanswered), CREDIT_PATIENCE);

  return {
    isLoading: isWaiting,
    isApproved: isApproved ?? false,
    error: hasError,
    hasCreditAccountOpen: isCreditAccountOpen(creditAccount),
    refetch: hasError ? refetch : undefined,
  };
}
