import { useEffect } from 'react';
import { lazyScreen } from '#/core/navigation/lazyScreen';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useIsBorrowingHubV2 } from '../borrowings/useIsBorrowingHubV2';
import { useHubOverview } from './useHubOverview';

const BorrowingHubScreen = lazyScreen<object>(async () => (await import('./BorrowingHubScreen')).BorrowingHubScreen);
const LoanHubScreen = lazyScreen<object>(async () => (await import('./classic/LoanHubScreen')).LoanHubScreen);

/** The hub's code loads while its data is on the way. */
export function BorrowingHubScreenProxy() {
  const isClassic = !useIsBorrowingHubV2();
  const { isSettled } = useHubOverview();
  const Hub = isClassic ? LoanHubScreen : BorrowingHubScreen;

  useEffect(() => {
    // The request leaves first. Code that fails to load here is fetched again when it is shown.
    const timer = setTimeout(() => Hub.preload().catch(() => undefined));
    return () => clearTimeout(timer);
  }, [Hub]);

  return isSettled ? <Hub /> : <FullscreenLoadingWheel withNavbar />;
}
