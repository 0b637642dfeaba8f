/*
 * Shows the holdings of one class as rows that can be sorted, with buy and sell behind a swipe.
 * The rows are sorted first and then cut to a short list, and a toggle under them leads to the
 * rest. Sorting and unfolding are local state, while pressing a row, trading and the way to a full
 * list come from the parent through callbacks.
 */
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { formatDecimal } from '#/components/numbers/decimalText';
import { amountWithCurrency, formatCurrency } from '#/components/numbers/money';
import { CollapsibleToggle } from '#/components/toggle/CollapsibleToggle';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { DeltaLabel } from '../../../common/DeltaLabel';
import { ProductQuickActionsSwipeable, type QuickAction } from '../../../lists/trade/ProductQuickActionsSwipeable';
import { HOLDING_SORTS, type HoldingRow, type HoldingSort, sortHoldings } from './holdingRows';

/**
 * With five holdings all are shown and there is no toggle. With six, five are shown and the toggle
 * names the total, 6.
 */
const SHOWN_ROWS = 5;

/**
 * What one row needs to offer its trades, already bound to that row, so the callbacks take no key.
 */
export type QuickActionProps = {
  /**
   * Switches off both actions, whereas isBuyDisabled leaves selling possible.
   */
  isTradeDisabled: boolean;
  /** For a customer who can only sell. */
  isBuyDisabled?: boolean;
  onPressBuy: () => void;
  onPressSell: () => void;
  /**
   * Loading is kept apart for each action, so only the one that was pressed shows progress.
   */
  isBuyLoading: boolean;
  isSellLoading: boolean;
};

type RowProps = { row: HoldingRow; actions: QuickActionProps; onPress: () => void };

/**
 * Turns one holding and its trade state into a swipeable row. The title also serves as the label
 * of the swipeable, and the price is formatted with the holding's own number of decimal places.
 */
function HoldingListRow({ row, actions, onPress }: RowProps) {
  const t = useTranslation();
  // Either flag is enough to disable buying. If trading is open but isBuyDisabled is true, this
  // one is off and sell below stays on.
  const buy: QuickAction = {
    key: 'buy',
    label: t('investments.home.holdings.buy'),
    icon: 'add',
    onPress: actions.onPressBuy,
    isDisabled: actions.isTradeDisabled || actions.isBuyDisabled,
    isLoading: actions.isBuyLoading,
  };
  const sell: QuickAction = {
    key: 'sell',
    label: t('investments.home.holdings.sell'),
    icon: 'minus',
    onPress: actions.onPressSell,
    isDisabled: actions.isTradeDisabled,
    isLoading: actions.isSellLoading,
  };
  // A holding that can only be sold loses the buy action altogether. That is a property of the
  // holding, unlike the disabled state, which keeps the action in its place.
  return (
    <ProductQuickActionsSwipeable label={row.title} actions={row.canOnlyBeSold ? [sell] : [buy, sell]}>
      <PressableOpacity onPress={onPress} viewStyle={styles.row}>
        <View style={styles.name}>
          <Text type="Label1MediumBlack" numberOfLines={2}>
            {row.title}
          </Text>
          <Text type="Label2LightGrey700" hasTabularFigures>
            {t('investments.home.holdings.quantity', {
              quantity: formatDecimal(row.quantity),
              price: formatCurrency(row.marketPrice, row.currency, undefined, row.priceDecimalPlaces),
            })}
          </Text>
        </View>
        <View style={styles.figures}>
          <Text type="Label1BoldBlack" hasTabularFigures>
            {amountWithCurrency(row.marketValue, row.currency)}
          </Text>
          <DeltaLabel deltaPercentage={row.unrealizedPnlPercentage} fontType="Label2BoldGrey700" />
        </View>
      </PressableOpacity>
    </ProductQuickActionsSwipeable>
  );
}

type Props = {
  rows: readonly HoldingRow[];
  /**
   * Called with the key of each shown row on every render, so it should stay cheap and free of
   * side effects.
   */
  actionsOf: (key: string) => QuickActionProps;
  onPressRow: (row: HoldingRow) => void;
  /** Leads to the whole list. Without it, the list unfolds here. */
  onPressViewAll?: () => void;
};

export function HoldingList({ rows, actionsOf, onPressRow, onPressViewAll }: Props) {
  const t = useTranslation();
  // Lives as long as this list is mounted. Folding the section or switching to the watchlist
  // removes the list, and it then starts again by value with the short cut.
  const [sort, setSort] = useState<HoldingSort>('value');
  const [showsAll, setShowsAll] = useState(false);
  // Sorting has to come before the cut. The other way round, a change of order would only shuffle
  // the same five rows instead of bringing up the first five of the new order.
  const sorted = sortHoldings(rows, sort);
  const shown = showsAll ? sorted : sorted.slice(0, SHOWN_ROWS);

  // The sort choices need at least two rows to mean anything. The toggle appears while rows are
  // held back: with onPressViewAll it navigates, and the list stays short; without it, showsAll is
  // set, shown becomes as long as rows, and the toggle goes away.
  return (
    <View style={styles.list}>
      {rows.length > 1 && (
        <View role="radiogroup" aria-label={t('investments.home.holdings.sortBy')} style={styles.sorts}>
          <Text type="Label2LightGrey700">{t('investments.home.holdings.sortBy')}</Text>
          {HOLDING_SORTS.map((one) => (
            <PressableOpacity key={one} role="radio" aria-checked={one === sort} onPress={() => setSort(one)}>
              <Text type={one === sort ? 'Label2BoldBlack' : 'Label2LightGrey700'}>
                {t(`investments.home.holdings.sort.${one}`)}
              </Text>
            </PressableOpacity>
          ))}
        </View>
      )}
      <DividedRows role="list">
        {shown.map((row) => (
          <View key={row.key} role="listitem">
            <HoldingListRow row={row} actions={actionsOf(row.key)} onPress={() => onPressRow(row)} />
          </View>
        ))}
      </DividedRows>
      {rows.length > shown.length && (
        <CollapsibleToggle
          icon={onPressViewAll ? 'chevronForward' : 'chevronDown'}
          iconPosition="right"
          text={t('investments.home.holdings.viewAll', { count: String(rows.length) })}
          onPress={onPressViewAll ?? (() => setShowsAll(true))}
        />
      )}
    </View>
  );
}

/**
 * The name takes the width that the figures leave, so a long title wraps within its own column
 * instead of pushing the amounts out of the row.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: Spacings.M },
  sorts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: Spacings.M,
    paddingHorizontal: Spacings.M,
    paddingTop: Spacings.SM,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacings.M,
    paddingLeft: Spacings.M,
    paddingVertical: Spacings.SM,
  },
  name: { flex: 1, gap: Spacings.XXS },
  figures: { alignItems: 'flex-end', gap: Spacings.XXS },
});
