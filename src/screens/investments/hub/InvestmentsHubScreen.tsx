/*
 * Draws the investments hub: a bar of tabs, the content of the selected one, and around both the
 * context that shares the hub's state. Feature flags decide which tabs exist, and the stored
 * choice decides which of them is open. The route's params can steer this from outside, through a
 * deep link or a visit meant for plans. The selected tab is settled before the account and tab bar
 * hooks, which take it as their argument.
 */
import './texts';
import { useState } from 'react';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { isCustomerFeatureFlagEnabled } from '#/core/flags/isCustomerFeatureFlagEnabled';
import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsIneligibleForAllInvestmentProducts } from '../lists/trade/useIsIneligibleForAllInvestmentProducts';
import { setStartsPlans } from '../state/investmentsSlice';
import { PersistedTabs } from './frame/PersistedTabs';
import { Tabs } from './frame/Tabs';
import { useAccountEffects } from './frame/useAccountEffects';
import { useBottomTabBarVisibility } from './frame/useBottomTabBarVisibility';
import { useDeepLinkEffect, useLinkTarget } from './frame/useDeepLinkEffect';
import { useSelectedTab } from './frame/useSelectedTab';
import { useETFsTabContext, useFundsTabContext, useHomeTabContext, useStockTabContext } from './hubState';
import { InvestmentsHubContext } from './InvestmentsHubContext';
import {
  useAssetBasketPromotionTooltip,
  useIpoPromotionTooltip,
  useTradingSignalIntroTooltip,
} from './promotions/promotionTooltips';
import { DEFAULT_TAB, HUB_TABS } from './tabs';

export function InvestmentsHubScreen({ route }: ScreenProps<'InvestmentsHub'>) {
  const t = useTranslation();
  // A function that answers for one flag at a time, built from the customer's flags in the store.
  const isOn = isCustomerFeatureFlagEnabled(useTypedSelector((state) => state.app.customerFeatureFlags));
  // A tab without a flag is there for everyone. `HUB_TABS` holds text keys as labels, so each is
  // translated here while the rest of the tab passes through unchanged.
  const tabs = HUB_TABS.filter(({ flag }) => !flag || isOn(flag)).map(({ label, ...tab }) => ({
    ...tab,
    label: t(label),
  }));

  // The fallback below does not write to the store, so a tab that is switched off becomes the
  // selected one again once its flag is on, unless another was chosen meanwhile.
  const { selectedTab: storedTab, setSelectedTab } = useSelectedTab();
  // Another screen may have chosen a tab that is switched off.
  const selectedTab = tabs.some(({ key }) => key === storedTab) ? storedTab : DEFAULT_TAB;
  const dispatch = useTypedDispatch();
  const startsPlans = useTypedSelector((state) => state.investments.startsPlans);
  useAccountEffects(selectedTab);
  useBottomTabBarVisibility(selectedTab);
  useDeepLinkEffect(useLinkTarget(route.params));

  const stock = useStockTabContext();
  const etfs = useETFsTabContext();
  // The params of the last plan visit that was handled. They keep the market from being forced
  // again on later renders, so the customer can still switch to another one.
  const [plannedVisit, setPlannedVisit] = useState<typeof route.params>();
  // Compares the objects themselves, not their contents, so a new navigation with equal params
  // counts as a new visit. This runs while rendering, and recording the visit is what makes the
  // condition false on the next pass; without that it would repeat without end.
  if (route.params?.isForPlan && route.params !== plannedVisit) {
    setPlannedVisit(route.params);
    // Only that market has plans.
    for (const tab of [stock, etfs]) tab.setSelectedTab(InvestmentExchangeCountryCode.Us);
  }

  // Several hooks are called inside this literal. None of its entries may become conditional,
  // since React needs the same hooks in the same order on each render.
  const hub = {
    common: {
      isIneligibleForAllInvestmentProducts: useIsIneligibleForAllInvestmentProducts(),
      ipoPromotionTooltipProps: useIpoPromotionTooltip(),
      assetBasketPromotionTooltipProps: useAssetBasketPromotionTooltip(),
      tradingSignalTooltipProps: useTradingSignalIntroTooltip(),
    },
    home: useHomeTabContext(),
    stock,
    etfs,
    funds: useFundsTabContext(),
    crypto: { defaultIsRecurring: startsPlans },
  };

  // Handles presses on the tab bar. Choosing a tab by hand ends a visit that was to start plans,
  // so a crypto purchase begun afterwards no longer defaults to a recurring one. Code that sets
  // the stored tab directly does not come through here and leaves that flag as it is.
  function openTab(tab: string) {
    dispatch(setStartsPlans(false));
    setSelectedTab(tab);
  }

  return (
    <InvestmentsHubContext value={hub}>
      <GroundPage
        title={t('investments.hub.title')}
        rightComponent={{
          icon: 'search',
          onPress: () => NavigationService.navigateWithParams(Routes.InvestmentsSearchStocks),
        }}
      >
        <Tabs items={tabs} selectedTab={selectedTab} onTabPress={openTab} />
        <PersistedTabs tabs={tabs} selectedTab={selectedTab} />
      </GroundPage>
    </InvestmentsHubContext>
  );
}
