/*
 * Fills a step until it can be drawn, with a wheel or, once `hasError` is true, an error offering
 * the given refetch. The top bar stays in both cases, so the user can still leave.
 */
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { BalconApplicationTopNavBar } from './BalconApplicationTopNavBar';

type Props = { hasError: boolean; refetch?: () => unknown };

/** A step whose data is not there yet. */
export const BalconStepLoader = ({ hasError, refetch }: Props) => (
  <>
    <BalconApplicationTopNavBar />
    {hasError ? <FullscreenError refetch={refetch} /> : <FullscreenLoadingWheel />}
  </>
);
