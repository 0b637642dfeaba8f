/*
 * Describes the state that the investments hub shares with the components inside it, and creates
 * the context that carries it. The hub screen provides the live value. A component rendered
 * outside it still gets a complete state, but one whose setters change nothing and log a warning.
 */
import { createContext } from 'react';
import { InvestmentCurrency, InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { Journey, Squad } from '#/core/log/logTags';

export type HubTooltipProps = { isVisible: boolean; onPress: () => void; onDismiss: () => void };

export type SectionsCollapsibleState = { stock: boolean; fund: boolean; crypto: boolean };

/**
 * A chosen tab with its setter. `Tab` is an exchange country for stocks and ETFs, a currency for
 * funds and a plain string for the home tab.
 */
type Selection<Tab> = { selectedTab: Tab; setSelectedTab: (tab: Tab) => void };

export type InvestmentsHubState = {
  common: {
    isIneligibleForAllInvestmentProducts: boolean;
    tradingSignalTooltipProps: HubTooltipProps;
    assetBasketPromotionTooltipProps: HubTooltipProps;
    ipoPromotionTooltipProps: HubTooltipProps;
  };
  home: Selection<string> & {
    collapsibleState: SectionsCollapsibleState;
    /**
     * Takes the state of all three sections, so a caller that opens one must copy the other two.
     */
    setCollapsibleState: (state: SectionsCollapsibleState) => void;
  };
  /** The market that each tab shows. */
  stock: Selection<InvestmentExchangeCountryCode>;
  etfs: Selection<InvestmentExchangeCountryCode>;
  funds: Selection<InvestmentCurrency>;
  /** Whether a purchase that starts from the hub begins as a recurring plan. */
  crypto: { defaultIsRecurring: boolean };
};

/**
 * One constant serves all three tooltips. Its callbacks can be called without a check and, unlike
 * the setters below, do nothing without a warning.
 */
const hiddenTooltip: HubTooltipProps = { isVisible: false, onPress: () => undefined, onDismiss: () => undefined };

const warningSetter = (name: string) => (_: unknown) =>
  Logger.warn(
    `Set state action is not ready for: ${name}`,
    {},
    { journey: Journey.INVESTMENT_HUB_V2, squad: Squad.INVESTMENTS },
  );

/** What a reader outside the hub sees, and what the hub starts from. */
export const DEFAULT_STATE: InvestmentsHubState = {
  common: {
    isIneligibleForAllInvestmentProducts: false,
    tradingSignalTooltipProps: hiddenTooltip,
    assetBasketPromotionTooltipProps: hiddenTooltip,
    ipoPromotionTooltipProps: hiddenTooltip,
  },
  home: {
    selectedTab: 'holdings',
    setSelectedTab: warningSetter('Set investment hub home selected tab'),
    collapsibleState: { stock: false, fund: false, crypto: false },
    setCollapsibleState: warningSetter('Set investment hub home collapsible state'),
  },
  stock: {
    selectedTab: InvestmentExchangeCountryCode.Hk,
    setSelectedTab: warningSetter('Set investment hub stock selected tab'),
  },
  etfs: {
    selectedTab: InvestmentExchangeCountryCode.Hk,
    setSelectedTab: warningSetter('Set investment hub ETFs selected tab'),
  },
  funds: {
    selectedTab: InvestmentCurrency.Hkd,
    setSelectedTab: warningSetter('Set investment hub funds selected tab'),
  },
  crypto: { defaultIsRecurring: false },
};

export const InvestmentsHubContext = createContext<InvestmentsHubState>(DEFAULT_STATE);
