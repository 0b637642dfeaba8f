/*
 * Provides the two interchangeable bodies of a sector card: a plain one with name and change, and
 * a richer one that adds the leading stock. PopularSectorsListItem picks between them and passes
 * both the same props. Each body draws its own skeleton while loading, so the placeholder can
 * follow the shape of the content that replaces it.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { CircleLoadingSkeleton } from '#/designKit/skeleton/CircleLoadingSkeleton';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { StockCompanyLogo } from '#/domain/investments/instruments/StockCompanyLogo';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { DeltaLabel } from '../../common/DeltaLabel';

type ContentProps = { isLoading: boolean; industry: string; percentageChange?: number };

/**
 * Ignores the top stock figures that the card also passes when they are present. The change is
 * tested against undefined and not for truthiness, so a sector that moved by exactly 0 still gets
 * its label.
 */
export function ListContent({ isLoading, industry, percentageChange }: ContentProps) {
  if (isLoading) return <RectangleLoadingSkeleton width={78} height={16} borderRadius="s" />;
  return (
    <View style={styles.plain}>
      <Text type="Label1MediumBlack" numberOfLines={2}>
        {industry}
      </Text>
      {percentageChange !== undefined && (
        <DeltaLabel deltaPercentage={percentageChange} fontType="Label1MediumGrey700" />
      )}
    </View>
  );
}

/**
 * The stock fields are optional because a sector may come without a leading stock, and a loading
 * card has none of them.
 */
type ComplexProps = ContentProps & {
  topStockRic?: string;
  topStockTicker?: string;
  topStockRicPercentageChange?: number;
};

/** A sector with the stock that leads it. */
export function ComplexListContent({
  isLoading,
  industry,
  percentageChange,
  topStockRic,
  topStockTicker,
  topStockRicPercentageChange,
}: ComplexProps) {
  // Called ahead of the loading return, since hooks must run in the same order on each render and
  // isLoading changes between renders.
  const t = useTranslation();

  // Mirrors the loaded layout: name and change in a row, a divider, a caption bar, then a logo
  // circle with a title bar. The skeleton assumes a leading stock, so a sector without one becomes
  // shorter once loaded.
  if (isLoading) {
    return (
      <View style={styles.rich}>
        <View style={styles.row}>
          <View style={styles.bars}>
            <RectangleLoadingSkeleton width={78} height={16} borderRadius="s" />
            <RectangleLoadingSkeleton width={58} height={16} borderRadius="s" />
          </View>
          <RectangleLoadingSkeleton width={73} height={16} borderRadius="s" />
        </View>
        <Divider />
        <RectangleLoadingSkeleton width={56} height={8} borderRadius="s" />
        <View style={styles.stock}>
          <CircleLoadingSkeleton radius={12} />
          <RectangleLoadingSkeleton width={102} height={16} borderRadius="s" />
        </View>
      </View>
    );
  }

  // The lower half needs both the ric, which gives the title, and the ticker, which gives the
  // logo. If either is undefined or empty, the divider and caption go too, and just the sector's
  // name and change remain.
  return (
    <View style={styles.rich}>
      <View style={styles.row}>
        <View style={styles.name}>
          <Text type="Label1BoldBlack" numberOfLines={2}>
            {industry}
          </Text>
        </View>
        {percentageChange !== undefined && (
          <DeltaLabel deltaPercentage={percentageChange} fontType="Label1MediumGrey700" />
        )}
      </View>
      {topStockRic && topStockTicker ? (
        <>
          <Divider />
          <Text type="Label2LightGrey700">{t('investments.explore.sectors.topStock')}</Text>
          <View style={styles.stock}>
            <StockCompanyLogo ticker={topStockTicker} size="SM" />
            <View style={styles.name}>
              <Text type="Label1MediumBlack">{formatStockTitle(topStockRic)}</Text>
            </View>
            <DeltaLabel deltaPercentage={topStockRicPercentageChange} fontType="Label2MediumGrey700" />
          </View>
        </>
      ) : null}
    </View>
  );
}

/**
 * In rows, name takes the free width with flex 1, which pushes the change label to the far edge
 * and lets a long name wrap before it.
 */
const styles = StyleSheet.create({
  plain: { gap: Spacings.XS },
  rich: { gap: Spacings.S, minWidth: 204 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacings.S },
  bars: { gap: Spacings.XS },
  name: { flex: 1 },
  stock: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
});
