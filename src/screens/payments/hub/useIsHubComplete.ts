import { useState } from 'react';
import { useGetFrequentPayees, useGetSavedPayees } from '#/domain/payments/payees/usePayees';
import { usePaymentRules } from '#/domain/payments/rules/usePaymentRules';

/**
 * Some parts show only to those whom they concern. All of them come at once, so that none moves another away from a
 * finger. What is read again later moves nothing back.
 */
export function useIsHubComplete(isFpsKnown: boolean): boolean {
  const [isComplete, setIsComplete] = useState(false);
  const frequent = useGetFrequentPayees();
  const saved = useGetSavedPayees();
  const rules = usePaymentRules();
  const isAnswered =
    isFpsKnown &&
    Boolean(frequent.data ?? frequent.error) &&
    Boolean(saved.data ?? saved.error) &&
    Boolean(rules.transfers ?? rules.hasError);

  if (isAnswered && !isComplete) setIsComplete(true);
  return isComplete;
}
