import { CommonActions, type NavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTypedSelector } from '#/core/state/hooks';
import { navigationRef } from './NavigationService';

type Place = { stack: NavigationState; routeKey: string };

/** A flow that holds nothing but the screen leaves with it. */
function findPlace(stack: NavigationState, routeKey: string): Place | undefined {
  for (const { key, state } of stack.routes) {
    if (key === routeKey) return { stack, routeKey };
    const place = state?.stale === false ? findPlace(state, routeKey) : undefined;
    const isAlone = stack.type === 'stack' && place?.stack.routes.length === 1;
    if (place) return isAlone ? { stack, routeKey: key } : place;
  }
  return undefined;
}

/** Takes a screen off the stack once another one, opened above it, has settled its matter or taken over its slice. */
export function useLeaveWhenSuperseded(routeKey: string, isSuperseded: boolean): void {
  // A logout empties the flow too, and takes the whole stack away by itself.
  const logoutCount = useTypedSelector((state) => state.auth.logoutCount);
  const [logoutCountAtStart] = useState(logoutCount);
  const isLoggedIn = logoutCount === logoutCountAtStart;

  useEffect(() => {
    const root = isSuperseded && isLoggedIn && navigationRef.isReady() && navigationRef.getRootState();
    const place = root && findPlace(root, routeKey);
    if (!place) return;
    const { stack } = place;
    const routes = stack.routes.filter(({ key }) => key !== place.routeKey);
    navigationRef.dispatch({
      ...CommonActions.reset({ ...stack, routes, index: routes.length - 1 }),
      target: stack.key,
    });
  }, [routeKey, isSuperseded, isLoggedIn]);
}
