import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTypedSelector } from '#/core/state/hooks';

/** Takes a screen off the stack once another one, opened above it, has settled its matter or taken over its slice. */
export function useLeaveWhenSuperseded(routeKey: string, isSuperseded: boolean): void {
  const navigation = useNavigation();
  // A logout empties the flow too, and takes the whole stack away by itself.
  const logoutCount = useTypedSelector((state) => state.auth.logoutCount);
  const [logoutCountAtStart] = useState(logoutCount);
  const isLoggedIn = logoutCount === logoutCountAtStart;

  useEffect(() => {
    if (!isSuperseded || !isLoggedIn) return;
    navigation.dispatch((state) => {
      const routes = state.routes.filter(({ key }) => key !== routeKey);
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    });
  }, [navigation, routeKey, isSuperseded, isLoggedIn]);
}
