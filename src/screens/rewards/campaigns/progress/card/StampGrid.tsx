/*
 * Draws a stamp card as rows of round cells, ticked up to the number of stamps earned. Places
 * count from 1, left to right and then down, and the state of a cell follows from its place alone.
 * Screen readers get the whole grid as one image with a single label, whose text comes from
 * `./texts`.
 */
import { StyleSheet, View } from 'react-native';
import { toDecimal } from '#/components/numbers/decimalText';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { ProgressDataType, ProgressDataTypeType } from '#/domain/rewards/campaigns/ProgressDataType';
import './texts';

/**
 * The stamp member of the union, so that the props follow its definition.
 */
type Stamps = Extract<ProgressDataType, { type: typeof ProgressDataTypeType.Stamp }>;

const MAX_SIZE = 44;

/**
 * Indexes from 0; a fraction is cut and a negative count gives none: 2.7 gives [0, 1].
 */
const places = (count: number) => Array.from({ length: Math.max(0, Math.floor(count)) }, (_, index) => index);

/** One cell for each stamp; the last may carry the number that is needed instead of a place to fill. */
export function StampGrid({
  rows,
  columns,
  amount,
  lastAsText,
}: Pick<Stamps, 'rows' | 'columns' | 'amount' | 'lastAsText'>) {
  const t = useTranslation();
  // An amount that is missing, null or not a number counts as 0.
  const earned = toDecimal(String(amount ?? 0))?.toNumber() ?? 0;
  const total = rows * columns;

  return (
    <View
      accessible
      role="img"
      aria-label={t('rewards.progress.stamps', { earned: String(earned), total: String(total) })}
      style={styles.grid}
    >
      {places(rows).map((row) => (
        <View key={row} style={styles.row}>
          {places(columns).map((column) => {
            // In a grid of 4 columns, row 1 and column 2 give 1 * 4 + 2 + 1 = 7.
            const place = row * columns + column + 1;
            const isEarned = place <= earned;
            // The last place shows a gift until it is earned, then a tick like the others.
            const isGoal = lastAsText && place === total;
            return (
              <View key={column} style={[styles.stamp, isEarned && styles.earned, isGoal && !isEarned && styles.goal]}>
                {isEarned && <Icon name="tickBold" size={16} color={Colors.Primary.white} />}
                {!isEarned && isGoal && <Icon name="gift" size={20} color={Colors.Primary.brand} />}
                {!isEarned && !isGoal && <Text type="Label2LightGrey700">{place}</Text>}
              </View>
            );
          })}
        </View>
      ))}
    </View>
  );
}

/**
 * The radius is larger than half a cell, which makes it a circle at any width up to `MAX_SIZE`.
 */
const styles = StyleSheet.create({
  grid: { gap: Spacings.S },
  row: { flexDirection: 'row', gap: Spacings.S },
  stamp: {
    flex: 1,
    maxWidth: MAX_SIZE,
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: MAX_SIZE,
    backgroundColor: Colors.Supporting.grey100,
  },
  earned: { backgroundColor: Colors.Primary.brand },
  goal: { backgroundColor: Colors.Supporting.selection },
});
