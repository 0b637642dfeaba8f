/*
 * Holds the hub's chosen tab in the shared store, hands it out with a setter, and puts it back
 * when the screen is removed.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { resetInvestmentHubSelectedTab, setInvestmentHubSelectedTab } from '../../state/investmentsSlice';

/** The tab outlives screens that lie over the hub, not the hub itself. */
export function useSelectedTab() {
  const dispatch = useTypedDispatch();
  const navigation = useNavigation();
  const selectedTab = useTypedSelector((state) => state.investments.investmentHubSelectedTab);

  // addListener returns its own unsubscribe function, which the effect hands back as its cleanup.
  useEffect(
    () => navigation.addListener('beforeRemove', () => void dispatch(resetInvestmentHubSelectedTab())),
    [navigation, dispatch],
  );

  return { selectedTab, setSelectedTab: (tab: string) => void dispatch(setInvestmentHubSelectedTab(tab)) };
}
