import './texts';
import type { ComponentType } from 'react';
import type { CustomerFeatureFlag } from '#/core/flags/FeatureFlags';
import { lazyScreen } from '#/core/navigation/lazyScreen';
import type { TextKey } from '#/core/texts/defineTexts';
import { HomeTab } from './home/HomeTab';

type HubTab = {
  key: string;
  label: TextKey;
  /** The customer flag that switches the tab on. */
  flag?: CustomerFeatureFlag;
  Content: ComponentType<object>;
};

export const DEFAULT_TAB = 'Home';

/** The hub's tabs, in their order. Each but the first loads when it is first opened. */
export const HUB_TABS: readonly HubTab[] = [
  { key: DEFAULT_TAB, label: 'investments.hub.tab.home', Content: HomeTab },
  {
    key: 'Stocks',
    label: 'investments.hub.tab.stocks',
    Content: lazyScreen(async () => (await import('./stocksTab/StocksTab')).StocksTab),
  },
  {
    key: 'ETFs',
    label: 'investments.hub.tab.etfs',
    Content: lazyScreen(async () => (await import('./etfsTab/ETFsTab')).ETFsTab),
  },
  {
    key: 'Funds',
    label: 'investments.hub.tab.funds',
    flag: 'invest_single_fund_trading',
    Content: lazyScreen(async () => (await import('../funds/lists/fundsTab/FundsTab')).FundsTab),
  },
  {
    key: 'CioFunds',
    label: 'investments.hub.tab.cioFunds',
    flag: 'invest_mutual_funds_cio_funds_trading',
    Content: lazyScreen(async () => (await import('../funds/lists/cioTab/CioFundsTab')).CioFundsTab),
  },
  {
    key: 'Crypto',
    label: 'investments.hub.tab.crypto',
    flag: 'invest_crypto',
    Content: lazyScreen(async () => (await import('./cryptoTab/CryptoTab')).CryptoTab),
  },
];
