import { useState } from 'react';
import { useIsShown } from '#/core/navigation/useIsShown';
import { useIsInTime } from './useBriefWait';

/**
 * Which of these notices stand above what a page is for; nothing while that waits for them. One that comes when the
 * page stands already needs a place further down, and joins the others once the customer looks elsewhere.
 */
export function useOnTop(ids: readonly string[], isLoading: boolean, isPageKnown: boolean) {
  const isInTime = useIsInTime(isLoading, isPageKnown);
  const isShown = useIsShown();
  const [onTop, setOnTop] = useState<readonly string[]>();
  const others = ids.filter((id) => !onTop?.includes(id));
  const mayMove = onTop === undefined ? isInTime !== undefined : !isShown && others.length > 0;
  if (mayMove) setOnTop([...(onTop ?? []), ...others]);
  return onTop;
}
