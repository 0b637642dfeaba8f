/*
 * Keeps the selected tab of the home, stock, ETF and fund pages, and the home's collapsed
 * sections, in React state. Each hook starts from its part of `DEFAULT_STATE` and returns values
 * with their setters. Each call makes a separate state, so calling a hook again elsewhere doesn't
 * reach the choices that the hub holds.
 */
import { useState } from 'react';
import { DEFAULT_STATE, type InvestmentsHubState } from './InvestmentsHubContext';

// The hub holds the choices of its tabs, so that they last as long as it stays open.

export function useHomeTabContext(): InvestmentsHubState['home'] {
  const [selectedTab, setSelectedTab] = useState(DEFAULT_STATE.home.selectedTab);
  const [collapsibleState, setCollapsibleState] = useState(DEFAULT_STATE.home.collapsibleState);
  return { selectedTab, setSelectedTab, collapsibleState, setCollapsibleState };
}

export function useStockTabContext(): InvestmentsHubState['stock'] {
  const [selectedTab, setSelectedTab] = useState(DEFAULT_STATE.stock.selectedTab);
  return { selectedTab, setSelectedTab };
}

export function useETFsTabContext(): InvestmentsHubState['etfs'] {
  const [selectedTab, setSelectedTab] = useState(DEFAULT_STATE.etfs.selectedTab);
  return { selectedTab, setSelectedTab };
}

export function useFundsTabContext(): InvestmentsHubState['funds'] {
  const [selectedTab, setSelectedTab] = useState(DEFAULT_STATE.funds.selectedTab);
  return { selectedTab, setSelectedTab };
}
