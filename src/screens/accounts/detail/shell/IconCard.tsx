/*
 * Arranges a card as a row, with the caller's content taking the free width and an icon on a
 * gradient diamond at the right. Card props such as the press handler go straight on to `Card`.
 */
import { StyleSheet, View } from 'react-native';
import { Card, type CardProps } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

/**
 * The side before the turn: 48 × √2 is about 67.9, so the area around it is rounded up to 68 and
 * holds the turned corners.
 */
const SQUARE_SIZE = 48;
/** The square's diagonal: it stands on a corner. */
const ICON_AREA = Math.ceil(SQUARE_SIZE * Math.SQRT2);

type Props = Pick<CardProps, 'disableShadow' | 'onPress' | 'borderRadius' | 'children'> & {
  iconName: KivIconName;
  iconSize?: number;
  iconBackgroundColors: readonly [string, string];
};

export function IconCard({ iconName, iconSize = 24, iconBackgroundColors, children, ...card }: Props) {
  return (
    <Card {...card}>
      <View style={styles.row}>
        <View style={styles.content}>{children}</View>
        <View style={styles.iconArea}>
          <SafeLinearGradient colors={iconBackgroundColors} style={styles.square} />
          <View>
            <Icon name={iconName} size={iconSize} color={Colors.Primary.white} />
          </View>
        </View>
      </View>
    </Card>
  );
}

/**
 * The square is absolute, so the icon is centred over it and not pushed aside. Only the square
 * turns; the icon stays upright.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, paddingHorizontal: Spacings.M },
  content: { flex: 1 },
  iconArea: { width: ICON_AREA, height: ICON_AREA, alignItems: 'center', justifyContent: 'center' },
  square: {
    position: 'absolute',
    width: SQUARE_SIZE,
    height: SQUARE_SIZE,
    borderRadius: Theme.borderRadius.l,
    transform: [{ rotate: '45deg' }],
  },
});
