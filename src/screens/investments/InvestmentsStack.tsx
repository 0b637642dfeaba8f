import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';
import { getRoutesOfStack } from '#/core/navigation/routeTable';
import { resetIsBottomTabBarVisible, setIsBottomTabBarVisible } from '#/core/state/appSlice';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { getFirstScreen } from './getFirstScreen';
import { initializeInvestmentsStack } from './state/accountState';

export function InvestmentsStack() {
  const dispatch = useTypedDispatch();
  const investments = useTypedSelector((state) => state.investments);
  const first = getFirstScreen(investments);
  const [isInitialised, setIsInitialised] = useState(false);

  const initialise = () => dispatch(initializeInvestmentsStack()).finally(() => setIsInitialised(true));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each visit
  useEffect(() => void initialise(), []);

  // A customer who is known to have an account need not wait for the rest.
  if (first === Routes.InvestmentsHub) return <FeatureStack name="InvestmentsStack" initialRouteName={first} />;
  if (!isInitialised) {
    // Whoever waits has no open account as far as the home screen knows, so the bar would soon have to go.
    return (
      <WithoutTabBar>
        <FullscreenLoadingWheel withNavbar />
      </WithoutTabBar>
    );
  }
  if (investments.errorMessage) {
    return (
      <WithoutTabBar>
        <FullscreenError withNavbar refetch={initialise} />
      </WithoutTabBar>
    );
  }

  const Screen = getRoutesOfStack('InvestmentsStack').find(({ name }) => name === first)?.Screen;
  return Screen ? (
    <WithoutTabBar>
      <Screen />
    </WithoutTabBar>
  ) : null;
}

/** These pages end in buttons, where the bar would lie. */
function WithoutTabBar({ children }: { children: ReactNode }) {
  const dispatch = useTypedDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(setIsBottomTabBarVisible(false));
      return () => void dispatch(resetIsBottomTabBarVisible());
    }, [dispatch]),
  );
  return children;
}
