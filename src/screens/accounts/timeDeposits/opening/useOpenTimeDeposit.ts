import { useEffect, useState } from 'react';
import { AppError } from '#/core/errors/AppError';
import { isCancellation } from '#/core/errors/errorHandler';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { TimeDepositAccountStatus } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { useTypedDispatch } from '#/core/state/hooks';
import { isRefusal } from '#/core/submission/isRefusal';
import { useSubmitOnce } from '#/core/submission/useSubmitOnce';
import { refetchActivitiesAndBalances } from '#/screens/accounts/data/refetchActivitiesAndBalances';
import type { TimeDepositAccount } from '../useTimeDepositAccounts';
import { type DepositOrder, type ReviewedTerms, readChangedTerms } from './depositOrder';
import { followDeposit } from './followDeposit';
import { isDecided, LOG_TAG, openTimeDeposit } from './openTimeDeposit';

/** `processing`: the bank has the order and has not decided. `unanswered`: it may not even have the order. */
export type Outcome =
  | { kind: 'opened'; deposit: TimeDepositAccount }
  | { kind: 'refused'; errorCode?: string }
  | { kind: 'processing' | 'unanswered'; requestId: string };

function outcomeOf(deposit: TimeDepositAccount, requestId: string): Outcome {
  if (!isDecided(deposit)) return { kind: 'processing', requestId };
  return deposit.status === TimeDepositAccountStatus.Rejected ? { kind: 'refused' } : { kind: 'opened', deposit };
}

/**
 * Sends the order, and follows it until the bank has decided. There is no `outcome` before the first attempt ends,
 * nor after one that found the terms changed: the next confirmation is then a new order, on `changedTerms`.
 */
export function useOpenTimeDeposit(order: DepositOrder, onTermsChanged: () => void) {
  const dispatch = useTypedDispatch();
  const [outcome, setOutcome] = useState<Outcome>();
  const [changedTerms, setChangedTerms] = useState<ReviewedTerms>();

  function takeRefusal(refusal: AppError) {
    const terms = readChangedTerms(refusal);
    if (!terms) return setOutcome({ kind: 'refused', errorCode: refusal.errorCode });
    setOutcome(undefined);
    setChangedTerms(terms);
    onTermsChanged();
    // The form behind the review still shows the old offer.
    invalidateCacheAndRefetchQueries(['timeDepositProducts', 'timeDepositProductsV5']);
    void refetchActivitiesAndBalances();
  }

  async function attempt(intent: DepositOrder, requestId: string) {
    try {
      setOutcome(outcomeOf(await dispatch(openTimeDeposit(intent, requestId)), requestId));
    } catch (error) {
      const wasCancelled = error instanceof AppError && isCancellation(error.errorCode);
      if (isRefusal(error)) takeRefusal(error);
      else if (!wasCancelled) setOutcome({ kind: 'unanswered', requestId });
      // `useSubmitOnce` has to see the failure to keep the request id for the next attempt.
      throw error;
    }
  }

  const { submit, isSubmitting } = useSubmitOnce(attempt, { isRefusal });
  const canSend = !outcome || outcome.kind === 'unanswered';

  function confirm() {
    if (!canSend) return;
    const reviewedTerms = changedTerms ?? order.reviewedTerms;
    submit({ ...order, reviewedTerms }).catch((error: unknown) => Logger.warn(error, {}, LOG_TAG));
  }

  const undecidedId = outcome && 'requestId' in outcome ? outcome.requestId : undefined;
  useEffect(() => {
    if (!undecidedId) return;
    return dispatch(followDeposit(undecidedId, (deposit) => setOutcome(outcomeOf(deposit, undecidedId))));
  }, [dispatch, undecidedId]);

  const kind = outcome?.kind;
  useEffect(() => {
    if (kind && kind !== 'unanswered') void refetchActivitiesAndBalances();
  }, [kind]);

  return { outcome, changedTerms, confirm, isSubmitting };
}
