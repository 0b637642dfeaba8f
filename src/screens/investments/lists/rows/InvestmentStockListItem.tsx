/*
 * Wraps the content of a stock row in a pressable area and handles the press. The quote and
 * display props pass through to the view, while the press handler and test ID stay here. Opening a
 * stock calls the parent first and then queues the stock for the recently viewed list, without
 * waiting for storage.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ListItemPressedOverlay } from '#/components/pressableCard/ListItemPressedOverlay';
import { useTypedDispatch } from '#/core/state/hooks';
import { Spacings } from '#/designKit/theme/Spacings';
import { addToRecentlyViewedStocks } from '../recent/recentStocks';
import { InvestmentStockListItemView } from './InvestmentStockListItemView';
import type { StockQuoteFields } from './StockQuoteFields';
import type { StatDisplayOption } from './statDisplay';

type Props = StockQuoteFields & {
  onPress?: (ric: string) => void;
  selectedStat?: StatDisplayOption;
  isTechnicalSummaryEnabled?: boolean;
  figuresWidth?: number;
  testID?: string;
};

/**
 * Memoised below by shallow comparison, so a parent that passes a new onPress function on every
 * render redraws the row anyway.
 */
function Row({ onPress, testID, ...quote }: Props) {
  const dispatch = useTypedDispatch();
  const { ric, ticker, stockNameEn, stockNameZhHk } = quote;

  const open = () => {
    // Without a ric, a ticker or a handler, a press neither opens nor remembers anything, though
    // the overlay still appears.
    if (!ric || !ticker || !onPress) return;
    onPress(ric);
    dispatch(
      addToRecentlyViewedStocks({
        ticker,
        ric,
        stockNameEn: stockNameEn ?? '',
        stockNameZhHk: stockNameZhHk ?? '',
      }),
    ).catch(() => undefined);
  };

  return (
    <Pressable role="button" onPress={open} testID={testID}>
      {({ pressed }) => (
        <>
          {pressed && <ListItemPressedOverlay />}
          <View style={styles.content}>
            <InvestmentStockListItemView {...quote} />
          </View>
        </>
      )}
    </Pressable>
  );
}

/** A row of a list of stocks. A press opens the stock and remembers it as viewed. */
export const InvestmentStockListItem = memo(Row);

export const styles = StyleSheet.create({
  content: { justifyContent: 'center', minHeight: 64, paddingVertical: Spacings.SM, paddingHorizontal: Spacings.L },
});
