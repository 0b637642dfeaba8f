/*
 * Draws a product card on a gradient: a large faint icon behind, and in front a title, selling
 * points with icons and a button. It keeps no state; texts, colours and the action all come from
 * the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '#/designKit/button/Button';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export const SELLING_POINT_ICON_SIZE = 24;
const PATTERN_SIZE = 148;
/**
 * Used as a minimum, so a longer label can still widen the button.
 */
const CTA_WIDTH = 125;

export type ProductHighlightCardProps = {
  title: string;
  /**
   * The text doubles as the React key, so two points on one card must not share the same wording.
   */
  sellingPoints: readonly { icon: KivIconName; text: string }[];
  ctaLabel: string;
  onPress: () => void;
  /** Drawn large at the card's right edge. */
  pattern: KivIconName;
  gradient: GradientColors;
};

/** A product with what speaks for it, and the way there. */
export function ProductHighlightCard({
  title,
  sellingPoints,
  ctaLabel,
  onPress,
  pattern,
  gradient,
}: ProductHighlightCardProps) {
  // The pattern is rendered before the content, which places it underneath.
  return (
    <Card disableShadow gradient={gradient}>
      <View style={styles.pattern}>
        <Icon name={pattern} size={PATTERN_SIZE} color={Colors.Primary.white} />
      </View>
      <View style={styles.content}>
        <Text type="H4MediumWhite" role="heading">
          {title}
        </Text>
        {sellingPoints.map(({ icon, text }) => (
          <View key={text} style={styles.point}>
            <Icon name={icon} size={SELLING_POINT_ICON_SIZE} color={Colors.Primary.white} />
            <View style={styles.pointText}>
              <Text type="Label1LightWhite">{text}</Text>
            </View>
          </View>
        ))}
        <View style={styles.cta}>
          <Button size="SM" type="primary" theme="dark" label={ctaLabel} onPress={onPress} />
        </View>
      </View>
    </Card>
  );
}

/**
 * The pattern is positioned absolutely and takes no room in the layout. Negative offsets push it
 * past the right and bottom edges, and without pointer events it can't catch touches meant for the
 * button. The call to action aligns to the start so that it doesn't stretch across the card.
 */
const styles = StyleSheet.create({
  pattern: { position: 'absolute', right: -Spacings.M, bottom: -Spacings.XL, opacity: 0.12, pointerEvents: 'none' },
  content: { gap: Spacings.SM, padding: Spacings.L },
  point: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  pointText: { flex: 1 },
  cta: { minWidth: CTA_WIDTH, alignSelf: 'flex-start' },
});
