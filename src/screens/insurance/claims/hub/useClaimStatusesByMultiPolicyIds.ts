import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useRenewalInPlace } from '#/core/graphql/hooks';
import { needsNoCatch } from '#/core/graphql/useQueryState';
import { fetchClaims } from './fetchClaims';

/** Reads when the ids have come or changed, and again when the screen returns to the front or a push leads there. */
export function useClaimStatusesByMultiPolicyIds({ policyIds }: { policyIds: readonly string[] }) {
  const [result, setResult] = useState<Awaited<ReturnType<typeof fetchClaims>>>();
  const isFocused = useIsFocused();
  const hasPolicies = policyIds.length > 0;
  const idsAsText = policyIds.join();
  const latest = useRef(0);
  const [known] = useState<Parameters<typeof fetchClaims>[1]>(() => new Map());

  async function readAgain() {
    if (!hasPolicies) return;
    latest.current += 1;
    const round = latest.current;
    const answer = await fetchClaims(policyIds, known);
    if (round === latest.current) setResult(answer);
    if (answer.failure) throw answer.failure;
  }
  /** Rejects when a policy's claims could not be read. What was known of them stays. */
  const refetch = () => needsNoCatch(readAgain());
  const onShown = useEffectEvent(refetch);

  useEffect(() => {
    if (isFocused && idsAsText) void onShown();
  }, [isFocused, idsAsText]);
  useRenewalInPlace(() => hasPolicies && refetch());

  return {
    data: result?.data,
    error: result?.error ?? false,
    isIncomplete: result?.isIncomplete ?? false,
    loading: hasPolicies && !result,
    refetch,
  };
}
