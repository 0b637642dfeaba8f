import { useState } from 'react';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { useGetFrequentPayees, useGetSavedPayees } from '#/domain/payments/payees/usePayees';
import { usePlannedTransfers } from '#/domain/remit/instructions/usePlannedTransfers';

/**
 * Some parts show only to those whom they concern. All of them come at once, so that none moves another away from a
 * finger. A late answer holds nobody up: the others show without it.
 */
export function useIsHubComplete(isFpsKnown: boolean): boolean {
  const frequent = useGetFrequentPayees();
  const saved = useGetSavedPayees();
  const rules = usePlannedTransfers();
  const isAnswered =
    isFpsKnown &&
    Boolean(frequent.data ?? frequent.error) &&
    Boolean(saved.data ?? saved.error) &&
    Boolean(rules.transfers ?? rules.hasError);

  return !useBriefWait(!isAnswered);
}

/** Whether an answer missed the others. What it adds then stands behind them, where it moves nothing. */
export function useIsLate(isKnown: boolean, isHubComplete: boolean): boolean {
  const [isLate, setIsLate] = useState<boolean>();
  if (isHubComplete && isLate === undefined) setIsLate(!isKnown);
  return isLate ?? false;
}
