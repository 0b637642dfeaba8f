import { useEffect } from 'react';
import { afterPaint } from '#/platform/frame/afterPaint';
import { useIsOnline } from '#/platform/network/useIsOnline';
import { fetchPageCode } from '#/platform/pageCode/fetchPageCode';

/** Once home is painted, so that the next page opens at once. Until it is there, a page fetches files of its own. */
export function useFetchPageCode(isHomePainted: boolean) {
  const isOnline = useIsOnline();

  useEffect(() => {
    if (isHomePainted && isOnline)
      afterPaint()
        .then(fetchPageCode)
        .catch(() => undefined);
  }, [isHomePainted, isOnline]);
}
