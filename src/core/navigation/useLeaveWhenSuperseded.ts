import { CommonActions, type NavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTypedSelector } from '#/core/state/hooks';
import { navigationRef } from './NavigationService';

type Place = { stack: NavigationState; routeKey: string };
type Page = { name: string; params?: object };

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

const isSamePage = (one: Page, other: Page) =>
  one.name === other.name && JSON.stringify(one.params) === JSON.stringify(other.params);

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
    const at = stack.routes.findIndex(({ key }) => key === place.routeKey);
    const [below, above] = [stack.routes[at - 1], stack.routes[at + 1]];
    // The page from which both were opened would lie there twice, and "Back" would seem to do nothing.
    const isTwice = below && above && isSamePage(below, above);
    const routes = stack.routes.filter((route, index) => index !== at && !(isTwice && route === below));
    navigationRef.dispatch({
      ...CommonActions.reset({ ...stack, routes, index: routes.length - 1 }),
      target: stack.key,
    });
  }, [routeKey, isSuperseded, isLoggedIn]);
}
