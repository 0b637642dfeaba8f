/*
 * Shows the holdings as foldable sections for stocks, funds and, where there is data for them,
 * crypto. Each section gets its own query data, and its trade actions are adapted to one common
 * shape so that the same list can serve all of them. Whether a section is folded is kept in the
 * hub's context, which the title's button and the section headers both change. Pressing a row
 * leads to the detail screen of its class.
 */
import '../texts';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Module } from '#/designKit/moduleContainer/Module';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useFundGlobalTradeActions } from '../../../funds/common/gates/useFundGlobalTradeActions';
import { useStockGlobalTradeActions } from '../../../lists/trade/useStockGlobalTradeActions';
import { InvestmentsHubContext } from '../../InvestmentsHubContext';
import { HoldingList, type QuickActionProps } from './HoldingList';
import type { HoldingRow, SectionData } from './holdingRows';
import { SectionHeader } from './SectionHeader';
import { TitleRow } from './TitleRow';
import type { useHoldingsData } from './useHoldingsData';
import { useVirtualAssetTradeActions } from './useVirtualAssetTradeActions';

/**
 * Names the section in the table of texts, in the folding state and in the test ID, so these have
 * to agree.
 */
type SectionKey = 'stock' | 'fund' | 'crypto';

const SECTIONS: Record<SectionKey, { title: TextKey; empty: TextKey; icon: KivIconName }> = {
  stock: {
    title: 'investments.home.holdings.section.stock',
    empty: 'investments.home.holdings.empty.stock',
    icon: 'Stocks',
  },
  fund: {
    title: 'investments.home.holdings.section.fund',
    empty: 'investments.home.holdings.empty.fund',
    icon: 'investmentFunds',
  },
  crypto: {
    title: 'investments.home.holdings.section.crypto',
    empty: 'investments.home.holdings.empty.crypto',
    icon: 'investCrypto',
  },
};

type SectionProps = {
  section: SectionKey;
  data: SectionData;
  isExpanded: boolean;
  onToggle: () => void;
  /**
   * Passed through to HoldingList with the two callbacks below; the section itself doesn't use
   * them.
   */
  actionsOf: (key: string) => QuickActionProps;
  onPressRow: (row: HoldingRow) => void;
  /**
   * Crypto gives none, so its list unfolds in place, while stocks and funds lead to screens of
   * their own.
   */
  onPressViewAll?: () => void;
};

function Section({ section, data, isExpanded, onToggle, ...list }: SectionProps) {
  const t = useTranslation();
  const { title, empty, icon } = SECTIONS[section];
  const { query, summary, holdings } = data;
  // The groups are joined into one list, so sorting and the cut to five rows work across the whole
  // class and not within each group.
  const rows = holdings.flatMap((group) => group.data);

  // Decides what an open section shows; the order of the checks matters. An error comes first and
  // replaces even rows that were loaded before. Loading counts only while there are no rows, so a
  // refresh leaves the old ones in view. The text for an empty class comes after both, so that a
  // class isn't called empty before its answer is in.
  function renderBody() {
    if (query.hasError) return <ErrorBlock imageSize="MODULE" hideDescription onRetryPress={query.refetch} />;
    if (query.isLoading && rows.length === 0) {
      return <RectangleLoadingSkeleton width="100%" height={56} containerStyle={styles.message} borderRadius="m" />;
    }
    if (rows.length === 0) {
      return (
        <View style={styles.message}>
          <Text type="Label1LightGrey700">{t(empty)}</Text>
        </View>
      );
    }
    return <HoldingList rows={rows} {...list} />;
  }

  // The header drops its summary while the query loads or has failed, even if rows from before are
  // still listed below. The body is built only when the section is open.
  return (
    <View testID={`Holdings_${section}`}>
      <SectionHeader
        title={t(title)}
        icon={icon}
        summary={query.isLoading || query.hasError ? undefined : summary}
        isExpanded={isExpanded}
        onPress={onToggle}
      />
      {isExpanded && renderBody()}
    </View>
  );
}

/**
 * The part that the stock, fund and virtual asset hooks have in common. The handlers return
 * unknown, so both plain and async ones fit.
 */
type Actions = {
  isBuyDisabled?: boolean;
  onPressBuy: (key: string) => unknown;
  onPressSell: (key: string) => unknown;
  isItemBuyLoading: (key: string) => boolean;
  isItemSellLoading: (key: string) => boolean;
};

/**
 * Takes a class's actions first and a row's key later, which gives the actionsOf function that
 * HoldingList calls. The disabled check is a separate argument because stocks and funds decide it
 * by key, and crypto has one flag for all rows.
 */
const actionsOfRow =
  (actions: Actions, isTradeDisabled: (key: string) => boolean) =>
  (key: string): QuickActionProps => ({
    isTradeDisabled: isTradeDisabled(key),
    isBuyDisabled: actions.isBuyDisabled,
    // The result is dropped, since the row learns about progress from the loading flags.
    onPressBuy: () => void actions.onPressBuy(key),
    onPressSell: () => void actions.onPressSell(key),
    isBuyLoading: actions.isItemBuyLoading(key),
    isSellLoading: actions.isItemSellLoading(key),
  });

type Props = Pick<ReturnType<typeof useHoldingsData>, 'stockData' | 'fundData' | 'cryptoData'>;

/** Everything the customer holds, by class. Each class loads, fails and folds by itself. */
export function HoldingsSection({ stockData, fundData, cryptoData }: Props) {
  // True means folded, so a section is open when its entry is false or not set.
  const { collapsibleState, setCollapsibleState } = use(InvestmentsHubContext).home;
  const stocks = useStockGlobalTradeActions();
  const funds = useFundGlobalTradeActions();
  // Called even without crypto data, as hooks have to run in the same order on every render.
  const virtualAssets = useVirtualAssetTradeActions();

  // Only sections on screen count for the title's button. Otherwise an open but absent crypto
  // section would keep it offering to fold when nothing visible is open.
  const sections: SectionKey[] = cryptoData ? ['stock', 'fund', 'crypto'] : ['stock', 'fund'];
  const isAnySectionExpanded = sections.some((section) => !collapsibleState[section]);
  const toggle = (section: SectionKey) =>
    setCollapsibleState({ ...collapsibleState, [section]: !collapsibleState[section] });
  // Sets all three alike. With stocks folded and funds open, isAnySectionExpanded is true, so
  // everything is set to true and folds. On the next press it is false, and everything opens.
  // Crypto is set even when it isn't shown.
  const toggleAll = () =>
    setCollapsibleState({ stock: isAnySectionExpanded, fund: isAnySectionExpanded, crypto: isAnySectionExpanded });
  // Gathers what the sections share, so that each one below adds only its data, actions and
  // routes. The minus sign of the state is turned round here: Section deals in expanded, the
  // context in folded.
  const frameOf = (section: SectionKey) => ({
    section,
    isExpanded: !collapsibleState[section],
    onToggle: () => toggle(section),
  });

  // The elements that the stock and fund hooks bring along are rendered after the card, outside
  // the sections, so folding a section doesn't unmount them. A row's key goes out as ric for
  // stocks and crypto and as isin for funds.
  return (
    <View>
      <TitleRow isAnySectionExpanded={isAnySectionExpanded} onToggleAll={toggleAll} shouldShowToggleAllButton />
      <Module moduleBodyStyle={styles.card}>
        <Section
          {...frameOf('stock')}
          data={stockData}
          actionsOf={actionsOfRow(stocks, stocks.isItemDisabled)}
          onPressRow={({ key }) => NavigationService.navigateWithParams(Routes.InvestmentsStockDetail, { ric: key })}
          onPressViewAll={() => NavigationService.navigateWithParams(Routes.InvestmentsStockHoldings)}
        />
        <Divider />
        <Section
          {...frameOf('fund')}
          data={fundData}
          actionsOf={actionsOfRow(funds, funds.isItemDisabled)}
          onPressRow={({ key }) => NavigationService.navigateWithParams(Routes.MutualFundDetails, { isin: key })}
          onPressViewAll={() => NavigationService.navigateWithParams(Routes.MutualFundHoldings)}
        />
        {cryptoData && (
          <>
            <Divider />
            <Section
              {...frameOf('crypto')}
              data={cryptoData}
              actionsOf={actionsOfRow(virtualAssets, () => virtualAssets.isTradeDisabled)}
              onPressRow={({ key }) =>
                NavigationService.navigateWithParams(Routes.InvestmentsVADetailsScreen, { ric: key })
              }
            />
          </>
        )}
      </Module>
      {stocks.tradeElements}
      {funds.errorAlert}
    </View>
  );
}

/**
 * No padding, so that rows and dividers reach the card's edges; whatever goes beyond them, such as
 * a row being swiped, is clipped.
 */
const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  message: { margin: Spacings.M },
});
