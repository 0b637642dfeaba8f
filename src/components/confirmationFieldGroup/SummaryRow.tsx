/*
 * Lays out one summary row: an icon in a filled circle, a title with an optional subtitle, and an
 * amount at the end. The caller supplies the amount as a ready node, so this row knows nothing of
 * currencies or signs.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { isDarkColor } from '#/designKit/colors/contrast';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { iconContainerSizes, iconSizes } from '#/designKit/iconSizes/iconSizes';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * Width and height of the circle; half of it is the radius that makes it round.
 */
export const SMALL_ICON_SIZE = iconContainerSizes.SM;

export type RowIcon = { iconName: KivIconName; backgroundColor?: string };

type Props = { icon: RowIcon; title: string; subtitle?: string; amount?: ReactNode };

/** An icon, two lines and an amount. A long amount moves under the texts rather than squeezing them. */
export function SummaryRow({
  icon: { iconName, backgroundColor = Colors.Supporting.selection },
  title,
  subtitle,
  amount,
}: Props) {
  // The glyph turns white on a dark fill and black on a light one, so a caller can change the
  // background without choosing a second colour.
  const color = isDarkColor(backgroundColor) ? Colors.Primary.white : Colors.Primary.black;

  return (
    <View style={styles.row}>
      <View style={[styles.circle, { backgroundColor }]}>
        <Icon name={iconName} size={iconSizes.SM} color={color} />
      </View>
      <View style={styles.details}>
        <View style={styles.texts}>
          <Text type="Label1MediumBlack">{title}</Text>
          {subtitle ? <Text type="Label2LightGrey700">{subtitle}</Text> : null}
        </View>
        {amount}
      </View>
    </View>
  );
}

/**
 * The basis of 50% decides when the amount wraps. In a details area 240 wide the texts claim 120,
 * so an amount wider than 120 less the gap moves to its own line. `flexGrow` then lets the texts
 * fill what is left, which pushes an amount on the same line to the far edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, paddingVertical: Spacings.XS },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SMALL_ICON_SIZE,
    height: SMALL_ICON_SIZE,
    borderRadius: SMALL_ICON_SIZE / 2,
  },
  details: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Spacings.S,
    rowGap: Spacings.XXS,
  },
  texts: { flexGrow: 1, flexBasis: '50%' },
});
