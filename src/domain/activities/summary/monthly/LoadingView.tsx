/*
 * Shows placeholders in the arrangement of the loaded monthly header: an amount with its month,
 * the chart, then two figures side by side. Some sizes are fixed and some go through
 * getResponsiveValue, so a change to the header's layout has to be repeated here by hand.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { LoadingBarChartSkeleton } from '#/designKit/skeleton/LoadingBarChartSkeleton';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { useDimensions } from '#/designKit/theme/useDimensions';

export function LoadingView() {
  const t = useTranslation();
  const { getResponsiveValue } = useDimensions();
  // A plain function that returns an element, not a component, so it must not call hooks.
  const bar = (width: number, height: number) => (
    <RectangleLoadingSkeleton width={width} height={height} borderRadius="circular" />
  );

  // Being accessible as a whole, the view is announced once as loading, and a screen reader does
  // not walk through the placeholders.
  return (
    <View accessible role="progressbar" aria-label={t('common.loading')}>
      <View style={[styles.month, { height: getResponsiveValue(50, 'height') }]}>
        {bar(160, 24)}
        {bar(96, 12)}
      </View>
      <View style={styles.chart}>
        <LoadingBarChartSkeleton />
      </View>
      <View style={[styles.figures, { marginTop: getResponsiveValue(45), paddingHorizontal: getResponsiveValue(20) }]}>
        {bar(104, 16)}
        {bar(104, 16)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  month: { alignItems: 'center', justifyContent: 'space-between' },
  chart: { marginTop: 35 },
  figures: { flexDirection: 'row', justifyContent: 'space-between' },
});
