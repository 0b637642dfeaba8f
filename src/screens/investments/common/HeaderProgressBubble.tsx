/*
 * Draws a title and an amount in a rounded bubble with an arrow towards the progress bars. The
 * same arrow element is placed before or after the bubble, depending on which side of the bars the
 * bubble stands.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useShownAmount } from '#/domain/accounts/data/useShownAmount';

export type BubbleItem = { amount: number; currency: string; title: string };

/**
 * Negative, so the bubble reaches 16 beyond the right edge of its parent.
 */
const BUBBLE_MARGIN_RIGHT = -16;
const ARROW = { width: 15, height: 9 };
/**
 * Shared by bubble and arrow, so that the two look like one shape.
 */
const COLOR = colorOfOpacity(Colors.Primary.black, 0.2);

type Props = BubbleItem & {
  /** Over the bars the arrow points down at them, below them it points up. */
  position: 'top' | 'bottom';
};

export function HeaderProgressBubble({ amount, currency, title, position }: Props) {
  const show = useShownAmount();
  // The style draws an arrow that points up. Over the bars it is turned by half a circle, which
  // leaves its place in the layout as it was.
  const arrow = <View style={[styles.arrow, position === 'top' && styles.pointingDown]} />;

  return (
    <View style={styles.column}>
      {position === 'bottom' && arrow}
      <View style={styles.bubble}>
        <Text type="Label2LightWhite">{title}</Text>
        <Text type="Label2BoldWhite" hasTabularFigures>
          {show(amount, currency)}
        </Text>
      </View>
      {position === 'top' && arrow}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignSelf: 'flex-end', alignItems: 'flex-end', marginRight: BUBBLE_MARGIN_RIGHT },
  bubble: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: Spacings.XS,
    padding: 10,
    borderRadius: 30,
    backgroundColor: COLOR,
  },
  arrow: {
    marginRight: Spacings.XL,
    borderLeftWidth: ARROW.width / 2,
    borderRightWidth: ARROW.width / 2,
    borderBottomWidth: ARROW.height,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: COLOR,
  },
  pointingDown: { transform: [{ rotate: '180deg' }] },
});
