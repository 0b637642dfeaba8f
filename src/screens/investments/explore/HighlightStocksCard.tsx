/*
 * Draws a card with a short list of stocks, an information button in its header and a button to
 * the full list below. It measures the space inside the card and passes a matching width for the
 * figures to the list. Stocks, loading, errors and the chosen figure come from the caller and go
 * on to the list unchanged.
 */
import './texts';
import { useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { CardHeader } from '#/designKit/card/CardHeader';
import { Colors } from '#/designKit/colors/Colors';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Spacings } from '#/designKit/theme/Spacings';
import { getHoldingColumnsWidthConfig } from '../lists/getHoldingColumnsWidthConfig';
import { InvestmentStockList } from '../lists/InvestmentStockList';
import type { StatDisplayOption } from '../lists/rows/statDisplay';
import { ViewAllButton } from '../lists/ViewAllButton';
import type { StockRowFragment } from './explore.generated';

type Props = {
  header: string;
  /**
   * May be missing, for instance while loading; the list receives it together with isLoading and
   * hasError.
   */
  stocks?: readonly StockRowFragment[];
  isLoading: boolean;
  hasError: boolean;
  refetch: () => unknown;
  selectedStat: StatDisplayOption;
  onSelectStat: (stat: StatDisplayOption) => void;
  onPressInfo: () => void;
  onPressViewAll: () => void;
};

/** The few securities that an explore page puts first. */
export function HighlightStocksCard({ header, onPressInfo, onPressViewAll, ...list }: Props) {
  const t = useTranslation();
  // Starts at 0, so the first render works out the columns for no width; onLayout then stores the
  // real one and the card renders again.
  const [width, setWidth] = useState(0);

  // The measured view is inside the card, so the width is what the rows really get and not that of
  // the screen. Both buttons name the header in their accessible label, which tells several cards
  // on a page apart.
  return (
    <Card borderRadius="xxl" disableShadow>
      <CardHeader label={header}>
        <IconButton
          icon="moreInfo"
          size={Spacings.ML}
          padding={Spacings.XXS}
          color={Colors.Supporting.grey700}
          pressableType="opacity"
          aria-label={t('investments.explore.module.about', { module: header })}
          onPress={onPressInfo}
        />
      </CardHeader>
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <InvestmentStockList {...list} isInPage figuresWidth={getHoldingColumnsWidthConfig(width).right} />
      </View>
      <ViewAllButton
        withSeparator={false}
        aria-label={t('investments.explore.module.viewAll', { module: header })}
        onPress={onPressViewAll}
      />
    </Card>
  );
}
