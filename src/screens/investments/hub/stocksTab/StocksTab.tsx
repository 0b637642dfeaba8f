import '../../common/marketTexts';
import { use } from 'react';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { ExploreStocks } from '../../explore/stocks/ExploreStocks';
import { UsTradeActivationTooltip } from '../../lists/trade/UsTradeActivationTooltip';
import { useUsTradeActivation } from '../../lists/trade/useUsTradeActivation';
import { TabContainer } from '../frame/TabContainer';
import { InvestmentsHubContext } from '../InvestmentsHubContext';

const { Hk, Us } = InvestmentExchangeCountryCode;

/** Finding a stock in either market. */
export function StocksTab() {
  const t = useTranslation();
  const { selectedTab, setSelectedTab } = use(InvestmentsHubContext).stock;
  const usTrading = useUsTradeActivation(Us);
  return (
    <TabContainer
      tab="Stocks"
      tooltips={[{ isVisible: usTrading.isVisible, element: <UsTradeActivationTooltip {...usTrading} /> }]}
    >
      <TapToggle<InvestmentExchangeCountryCode>
        options={[
          { key: Hk, label: t('investments.exchangeCountryCode.hk'), ...commonTabOptionConfig },
          { key: Us, label: t('investments.exchangeCountryCode.us'), ...commonTabOptionConfig },
        ]}
        selectedKey={selectedTab}
        onPressTap={setSelectedTab}
      />
      <ExploreStocks exchangeCountryCode={selectedTab} />
    </TabContainer>
  );
}
