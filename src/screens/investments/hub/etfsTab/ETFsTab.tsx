import { use } from 'react';
import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { ExploreEtfs } from '../../explore/etfs/ExploreEtfs';
import { usTradingNotice } from '../../lists/trade/UsTradeActivationTooltip';
import { useUsTradeActivation } from '../../lists/trade/useUsTradeActivation';
import { useRefinitivDisclaimer } from '../../stockOrders/quotes/useRefinitivDisclaimer';
import { TabContainer } from '../frame/TabContainer';
import { InvestmentsHubContext } from '../InvestmentsHubContext';
import { StockUnavailableTooltip } from './StockUnavailableTooltip';
import { TapToggleByStockMarkets } from './TapToggleByStockMarkets';
import { useStockUnavailableTooltip } from './useStockUnavailableTooltip';

export function ETFsTab() {
  const { selectedTab, setSelectedTab } = use(InvestmentsHubContext).etfs;
  const stockUnavailable = useStockUnavailableTooltip();
  const usActivation = useUsTradeActivation(InvestmentExchangeCountryCode.Us);
  const { disclaimer, modal } = useRefinitivDisclaimer();

  return (
    <TabContainer
      tab="ETFs"
      tooltips={[
        { isVisible: stockUnavailable.isVisible, element: <StockUnavailableTooltip {...stockUnavailable} /> },
        usTradingNotice(usActivation),
      ]}
    >
      <TapToggleByStockMarkets selectedTab={selectedTab} onPressTab={setSelectedTab} />
      <ExploreEtfs exchangeCountryCode={selectedTab} />
      {disclaimer}
      {modal}
    </TabContainer>
  );
}
