/*
 * Stands in for a request flow until its data is there. An empty `failed` means still loading and
 * shows the wheel, with a close button so the customer isn't stuck.
 */
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';

/** The wheel, or an error whose retry repeats only the queries that `failed`. */
export function FlowNotReady({ failed }: { failed: readonly { refetch(): unknown }[] }) {
  if (failed.length > 0) {
    // `allSettled` waits for all the repeated queries and doesn't reject when one of them fails
    // again.
    const refetch = () => Promise.allSettled(failed.map((query) => query.refetch()));
    return <FullscreenError withNavbar leftButtonType="close" refetch={refetch} />;
  }
  return (
    <>
      <TopNavBar isTransparent leftComponent={CloseButtonProps} />
      <FullscreenLoadingWheel />
    </>
  );
}
