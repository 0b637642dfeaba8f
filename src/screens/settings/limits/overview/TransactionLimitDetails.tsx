/*
 * Lays out a label, an amount and an edit mark, either in one line or as a centred block. The
 * caller passes the amount already formatted.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * The margins of the block are reckoned from this size, so the two change together.
 */
export const EDIT_ICON_SIZE = 16;

type Props = { orientation?: string; label: string; amount: string; currency: string; description?: string };

export function TransactionLimitDetails({ orientation, label, amount, currency, description }: Props) {
  const t = useTranslation();
  const editMark = <Icon name="edit" size={EDIT_ICON_SIZE} color={Colors.Supporting.grey500} />;

  // Any other orientation, or none, falls through to the block. The description appears only
  // there.
  if (orientation === 'horizontal') {
    return (
      <View style={styles.row}>
        <View style={styles.label}>
          <Text type="BodyLightBlack">{label}</Text>
        </View>
        <Text type="Label1BoldBlack" hasTabularFigures>
          {amount} <Text type="Label1LightGrey700">{currency}</Text>
        </Text>
        {editMark}
      </View>
    );
  }

  return (
    <View style={[styles.row, styles.block]}>
      <View style={styles.column}>
        <Text type="Label2LightGrey700" textAlign="center">
          {t('common.withDetail', { name: label, detail: currency })}
        </Text>
        <Text type="H3LightBlack" hasTabularFigures>
          {amount}
        </Text>
        {description ? (
          <Text type="Label2LightGrey700" textAlign="center">
            {description}
          </Text>
        ) : null}
      </View>
      {editMark}
    </View>
  );
}

/**
 * The block's margins keep the column centred despite the mark on its right. To the right of the
 * column lie the gap, the mark of 16 and a margin of 16; the left margin of 2 × 16 plus the same
 * gap equals that.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  label: { flex: 1 },
  block: { marginRight: EDIT_ICON_SIZE, marginLeft: 2 * EDIT_ICON_SIZE + Spacings.S },
  column: { flex: 1, alignItems: 'center' },
});
