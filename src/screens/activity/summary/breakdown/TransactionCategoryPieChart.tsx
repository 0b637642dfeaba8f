/*
 * Draws spending as a ring of category segments, with icons laid over it and the total in the
 * middle. One list of segments feeds both the ring and the marks, so the marks fit only as long as
 * both keep the same order, size and ring width. Categories too small for a segment of their own
 * are merged into a grey one, but the total in the middle still counts them.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import { PieChart } from '#/components/pieChart/PieChart';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { getCategoryColor, getCategoryIconName } from '#/domain/activities/records/activityCategories';
import type { CategoryTotalFragment } from '#/domain/activities/summary/summaries.generated';

/** In per cent of all spending. */
const SHOW_CATEGORY_THRESHOLD = 1;
/**
 * Both limits are shares of the whole ring, in per cent: a segment of 4 gets no mark, one of 6 an
 * icon alone, and one of 8 an icon with its figure.
 */
const SHOW_CATEGORY_ICON_THRESHOLD = 5;
const SHOW_CATEGORY_PERCENTAGE_THRESHOLD = 8;

const SIZE = 248;
const RING = 44;
/**
 * Reaches to the middle of the ring's stroke, not to its outer edge: (248 - 44) / 2 = 102.
 */
const RADIUS = (SIZE - RING) / 2;

/** `start` and `percentage` run from 0 to 100, clockwise from the top. The smallest share one segment without a category. */
export type SpendingSegment = { category: string | undefined; start: number; percentage: number };

/**
 * Keeps the order of the input and lays the shares end to end. Shares of 60, 39.5 and 0.5 give
 * segments starting at 0 and 60, and a last one without a category that starts at 99.5 and takes
 * 0.5.
 */
function getSegments(categories: readonly { category: string; percentage: number }[]): SpendingSegment[] {
  const segments: SpendingSegment[] = [];
  let start = 0;
  for (const { category, percentage } of categories.filter((each) => each.percentage >= SHOW_CATEGORY_THRESHOLD)) {
    segments.push({ category, start, percentage });
    start += percentage;
  }
  // The last segment takes whatever is left up to 100 instead of adding up the small shares, which
  // closes the ring. It is added only if a category was left out, so an empty list gives no
  // segments.
  return segments.length < categories.length
    ? [...segments, { category: undefined, start, percentage: 100 - start }]
    : segments;
}

export function TransactionCategoryPieChart({ categories }: { categories: readonly CategoryTotalFragment[] }) {
  const t = useTranslation();
  const segments = getSegments(categories);

  return (
    <PieChart
      size={SIZE}
      strokeWidth={RING}
      segments={segments.map(({ category, percentage }) => ({
        category: category ?? 'rest',
        amount: percentage,
        color: category ? getCategoryColor(category) : Colors.Supporting.grey300,
      }))}
    >
      <View aria-hidden style={StyleSheet.absoluteFill}>
        {segments.map((segment) => (
          <SegmentMark key={segment.category ?? 'rest'} {...segment} />
        ))}
      </View>
      <View testID="TotalSpending" style={styles.centre}>
        <Text type="Label2LightGrey700">{t('insights.categories.breakdown.spent')}</Text>
        <Amount fontSize="m" amount={highPrecisionSumValues(categories.map(({ totalAmount }) => totalAmount))} />
        <Text type="Label2LightGrey700">{categories[0]?.currency}</Text>
      </View>
    </PieChart>
  );
}

function SegmentMark({ category, start, percentage }: SpendingSegment) {
  if (!category || percentage < SHOW_CATEGORY_ICON_THRESHOLD) return null;
  // The mark belongs at the middle of its segment, hence half the percentage. A segment from 0 to
  // 50 has the angle π/2, so left is 102 * 2 = 204 and top is 102. These place the corner of a box
  // 44 wide and high, whose centre is then at 226 and 124: halfway down the chart and in the
  // middle of the stroke on the right.
  const angle = (2 * Math.PI * (start + percentage / 2)) / 100;
  const place = { left: RADIUS * (1 + Math.sin(angle)), top: RADIUS * (1 - Math.cos(angle)) };

  return (
    <View style={[styles.mark, place]}>
      <Icon name={getCategoryIconName(category)} size={18} color={Colors.Primary.white} />
      {percentage >= SHOW_CATEGORY_PERCENTAGE_THRESHOLD && (
        <Text type="Label3BoldWhite" allowFontScaling={false}>{`${Math.round(percentage)}%`}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  centre: { width: SIZE - 2 * RING - Spacings.M, alignItems: 'center' },
  mark: { position: 'absolute', width: RING, height: RING, alignItems: 'center', justifyContent: 'center' },
});
