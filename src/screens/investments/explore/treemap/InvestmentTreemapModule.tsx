/*
 * Frames a treemap as a card with a header and a button to the full list, and decides what stands
 * in for the map while there is no data to draw. The parent owns the data and the handlers;
 * Treemap does the layout and TreemapRectContent fills each rectangle.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { CardHeader } from '#/designKit/card/CardHeader';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { ViewAllButton } from '../../lists/ViewAllButton';
import { type RectPressHandler, Treemap } from './Treemap';
import { type InvestmentTreemapEntry, TreemapRectContent } from './TreemapRectContent';

/**
 * Treemap takes half of this off each side, so neighbours stand 2 apart and the outer edge keeps
 * 1.
 */
export const RECT_GAP = 2;
export const RECT_RADIUS = Theme.borderRadius.ml;

type Props<Entry extends InvestmentTreemapEntry> = {
  header: string;
  treemapData?: readonly Entry[];
  isLoading: boolean;
  hasError: boolean;
  refetch: () => unknown;
  onRectPress: RectPressHandler<Entry>;
  onPressViewAll: () => void;
};

/** A card whose rectangles show how far each part of a market has moved. */
export function InvestmentTreemapModule<Entry extends InvestmentTreemapEntry>({
  header,
  treemapData,
  isLoading,
  hasError,
  refetch,
  onRectPress,
  onPressViewAll,
}: Props<Entry>) {
  const t = useTranslation();
  // Used as the map's height. Treemap measures its own width, which the body's padding narrows, so
  // the map need not be exactly square.
  const { width } = useDimensions();

  const getBody = () => {
    // Data is checked before the error, so a map already loaded stays up if hasError is set while
    // nothing is loading. Titles serve as React keys and must therefore differ between entries. A
    // maxPressableLevel of 0 is enough to make the rectangles pressable.
    if (treemapData && !isLoading) {
      return (
        <Treemap
          height={width}
          data={treemapData}
          keyExtractor={({ title }) => title}
          maxPressableLevel={0}
          onRectPress={onRectPress}
          RectChildrenComponent={TreemapRectContent}
          rectGap={RECT_GAP}
          rectRadius={RECT_RADIUS}
        />
      );
    }
    if (hasError) return <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />;
    // Also reached with no data, no error and isLoading false, so that state shows the wheel and
    // not an empty card.
    return <LoadingWheel />;
  };

  return (
    <Card borderRadius={Spacings.L} disableShadow>
      <CardHeader label={header} />
      <View style={styles.body}>{getBody()}</View>
      <ViewAllButton
        withSeparator={false}
        aria-label={t('investments.explore.module.viewAll', { module: header })}
        onPress={onPressViewAll}
      />
    </Card>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: Spacings.S } });
