import { useEffect, useState } from 'react';
import { useIsShown } from '#/core/navigation/useIsShown';
import { useIsLoadingDashboardData } from '#/domain/customer/overview/useIsLoadingDashboardData';
import { useFeatureCardsQuery } from '../wallet/featureCards.generated';
import { useDashboardHintsQuery } from './hints.generated';

export type HintsPlace = 'aboveAccounts' | 'belowAccounts';

/** The hints are asked for together with the accounts, so their answers are rarely further apart. */
const PATIENCE = 300;

/**
 * Where the hints stand, once the accounts may be drawn. Hints that come later than that stand below them, so that no
 * row moves under the customer's finger, and take their usual place while the customer looks at something else.
 */
export function useHintsPlace(): HintsPlace | undefined {
  const hints = useDashboardHintsQuery();
  const policies = useFeatureCardsQuery();
  const isSettled = [hints, policies].every(({ data, error }) => data ?? error);
  const isHomeLoading = useIsLoadingDashboardData();
  const isShown = useIsShown();
  const [place, setPlace] = useState<HintsPlace>();
  if (isSettled && !isHomeLoading && place !== 'aboveAccounts' && !(place && isShown)) setPlace('aboveAccounts');

  const isWaiting = !isHomeLoading && !place;
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setPlace('belowAccounts'), PATIENCE);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  return place;
}
