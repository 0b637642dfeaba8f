import { use, useEffect, useState } from 'react';
import { useIsShown } from '#/core/navigation/useIsShown';
import { useIsLoadingDashboardData } from '#/domain/customer/overview/useIsLoadingDashboardData';
import { DashboardContext } from '#/domain/notifications/notices/DashboardContext';
import { useFeatureCardsQuery } from '../wallet/featureCards.generated';
import { useDashboardHintsQuery } from './hints.generated';

export type HintsPlace = 'aboveAccounts' | 'belowAccounts';

/** Hints and notices are asked for together with the accounts, so their answers are rarely further apart. */
const PATIENCE = 300;

/**
 * Where something stands, once the accounts may be drawn. What comes later than that stands below them, so that no row
 * moves under the customer's finger, and takes its usual place while the customer looks at something else.
 */
function usePlace(isSettled: boolean): HintsPlace | undefined {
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

/** Nothing until both are decided, since notices stand above hints. */
export function useHintsPlace(): { hints?: HintsPlace; notices?: HintsPlace } {
  const answers = [useDashboardHintsQuery(), useFeatureCardsQuery()];
  const hints = usePlace(answers.every(({ data, error }) => data ?? error));
  const notices = usePlace(!use(DashboardContext).isNoticeLoading);
  return hints && notices ? { hints, notices } : {};
}
