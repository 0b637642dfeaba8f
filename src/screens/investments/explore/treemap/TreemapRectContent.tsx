/*
 * Puts a white label on a treemap rectangle and lets the rectangle's own width and height decide
 * how much of it appears. Three thresholds do this: the first two rule the label out altogether,
 * the third adds the percentage above the title and its chevron.
 */
import { StyleSheet, View } from 'react-native';
import { formatPercentage } from '#/components/numbers/percentages';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { TreemapEntry, TreemapRow } from './Treemap';

export const RECT_MIN_WIDTH_WITH_CONTENT = 94;
export const RECT_MIN_HEIGHT_WITH_TRUNCATED_CONTENT = 64;
export const RECT_MIN_HEIGHT_WITH_FULL_CONTENT = 89;

/**
 * A change may be null or absent. It is handed to formatPercentage as it is, so the text for a
 * missing change is settled there.
 */
export type InvestmentTreemapEntry = TreemapEntry & { title: string; percentageChange?: number | null };

/** A rectangle's label: all of it, the title alone, or nothing, as there is room. */
export function TreemapRectContent({ row }: { row: TreemapRow<InvestmentTreemapEntry> }) {
  const { data, width, height } = row;
  // Either side falling short is enough: 93 by 200 stays empty, 120 by 70 has the title alone, and
  // 120 by 89 has both lines.
  if (width < RECT_MIN_WIDTH_WITH_CONTENT || height < RECT_MIN_HEIGHT_WITH_TRUNCATED_CONTENT) return null;

  return (
    <View style={styles.label}>
      {height >= RECT_MIN_HEIGHT_WITH_FULL_CONTENT && (
        <Text type="Label1LightBlack" hasTabularFigures>
          {formatPercentage(data.percentageChange)}
        </Text>
      )}
      <View style={styles.title}>
        <View style={styles.text}>
          <Text type="Label2BoldBlack" numberOfLines={1}>
            {data.title}
          </Text>
        </View>
        <Icon name="chevronForward" size={16} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  label: {
    alignItems: 'center',
    maxWidth: '92%',
    paddingVertical: Spacings.XS,
    paddingHorizontal: Spacings.S,
    borderRadius: 8,
    backgroundColor: Colors.Primary.white,
  },
  title: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
});
