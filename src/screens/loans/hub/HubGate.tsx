import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import type { QueryStatus } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';

const RETRY_PAUSE = 15_000;

type Props = QueryStatus & {
  autoRedirectDestination: 'CreditAccountCreationHome' | 'LoanOnCardListV2' | undefined;
  children: ReactNode;
};

/** Loading, failure and the redirect of both hubs. */
export function HubGate({ isLoading, hasError, refetch, autoRedirectDestination, children }: Props) {
  const isFocused = useIsFocused();

  // `replace` takes the screen in front, so it waits until that is the hub.
  useEffect(() => {
    if (autoRedirectDestination && isFocused) NavigationService.replace(autoRedirectDestination, {});
  }, [autoRedirectDestination, isFocused]);

  // The error page has no retry button, so the hub tries again by itself.
  const recover = useEffectEvent(() => hasError && refetch());
  useEffect(() => {
    if (isFocused) recover();
  }, [isFocused]);
  usePollWhileShown(refetch, RETRY_PAUSE, { skip: !hasError });

  if (isLoading) return <FullscreenLoadingWheel withNavbar />;
  return hasError ? <FullscreenError withNavbar /> : children;
}
