import { use } from 'react';
import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { ExploreStocks } from '../../explore/stocks/ExploreStocks';
import { usTradingNotice } from '../../lists/trade/UsTradeActivationTooltip';
import { useUsTradeActivation } from '../../lists/trade/useUsTradeActivation';
import { useRefinitivDisclaimer } from '../../stockOrders/quotes/useRefinitivDisclaimer';
import { StockUnavailableTooltip } from '../etfsTab/StockUnavailableTooltip';
import { TapToggleByStockMarkets } from '../etfsTab/TapToggleByStockMarkets';
import { useStockUnavailableTooltip } from '../etfsTab/useStockUnavailableTooltip';
import { TabContainer } from '../frame/TabContainer';
import { InvestmentsHubContext } from '../InvestmentsHubContext';

/** Finding a stock in either market. */
export function StocksTab() {
  const { selectedTab, setSelectedTab } = use(InvestmentsHubContext).stock;
  const stockUnavailable = useStockUnavailableTooltip();
  const usTrading = useUsTradeActivation(InvestmentExchangeCountryCode.Us);
  const { disclaimer, modal } = useRefinitivDisclaimer();
  return (
    <TabContainer
      tab="Stocks"
      tooltips={[
        { isVisible: stockUnavailable.isVisible, element: <StockUnavailableTooltip {...stockUnavailable} /> },
        usTradingNotice(usTrading),
      ]}
    >
      <TapToggleByStockMarkets selectedTab={selectedTab} onPressTab={setSelectedTab} />
      <ExploreStocks exchangeCountryCode={selectedTab} />
      {disclaimer}
      {modal}
    </TabContainer>
  );
}
