/*
 * Collects the pairs of amount and tenor while the calculator is open, and sends one request for
 * each amount when it unmounts. The repository is disabled for its own loading; just its refetch
 * is used.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import type { LoanType } from '#/domain/loans/loanTypes';
import { type BatchInput, useRangedBatchLoanPricingRepository } from './useRangedBatchLoanPricingRepository';

type Options = {
  loanType: LoanType;
  loanAmount: number | undefined;
  tenor: number | undefined;
  onCompletedInvokePricingOnUnmount?: (input: Required<BatchInput>) => void;
};

/** Tells the bank, as the calculator closes, which amounts and terms the customer looked at. */
export function useFetchBatchPricingOnUnmountUseCase({ loanType, loanAmount, tenor, ...options }: Options) {
  const repository = useRangedBatchLoanPricingRepository({ loanType, enabled: false });
  // A ref, so that noting a choice causes no render.
  const chosen = useRef(new Map<number, Set<number>>());

  useEffect(() => {
    // Pairs with a missing or zero part are ignored, and the set drops repeated terms.
    if (loanAmount && tenor) chosen.current.set(loanAmount, new Set(chosen.current.get(loanAmount)).add(tenor));
  }, [loanAmount, tenor]);

  // An effect event sees the latest props, although the cleanup below is registered once.
  const send = useEffectEvent(() => {
    for (const [amount, tenors] of chosen.current) {
      const input = { amount, tenors: [...tenors].sort() };
      // A failed request is swallowed, and the callback after it does not wait for the answer.
      repository?.refetch(input).catch(() => undefined);
      options.onCompletedInvokePricingOnUnmount?.(input);
    }
  });
  useEffect(() => () => send(), []);
}
