import './texts';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { isCustomerFeatureFlagEnabled } from '#/core/flags/isCustomerFeatureFlagEnabled';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PersistedTabs } from './frame/PersistedTabs';
import { Tabs } from './frame/Tabs';
import { useBottomTabBarVisibility } from './frame/useBottomTabBarVisibility';
import { useSelectedTab } from './frame/useSelectedTab';
import { useETFsTabContext, useFundsTabContext, useHomeTabContext, useStockTabContext } from './hubState';
import { DEFAULT_STATE, InvestmentsHubContext } from './InvestmentsHubContext';
import { HUB_TABS } from './tabs';

export function InvestmentsHubScreen() {
  const t = useTranslation();
  const isOn = isCustomerFeatureFlagEnabled(useTypedSelector((state) => state.app.customerFeatureFlags));
  const tabs = HUB_TABS.filter(({ flag }) => !flag || isOn(flag)).map(({ label, ...tab }) => ({
    ...tab,
    label: t(label),
  }));

  const { selectedTab, setSelectedTab } = useSelectedTab();
  useBottomTabBarVisibility(selectedTab);

  const hub = {
    common: DEFAULT_STATE.common,
    home: useHomeTabContext(),
    stock: useStockTabContext(),
    etfs: useETFsTabContext(),
    funds: useFundsTabContext(),
    crypto: DEFAULT_STATE.crypto,
  };

  return (
    <InvestmentsHubContext value={hub}>
      <GroundPage title={t('investments.hub.title')}>
        <Tabs items={tabs} selectedTab={selectedTab} onTabPress={setSelectedTab} />
        <PersistedTabs tabs={tabs} selectedTab={selectedTab} />
      </GroundPage>
    </InvestmentsHubContext>
  );
}
