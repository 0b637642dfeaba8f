/*
 * Draws a line across the width with a round bubble in its middle that holds the joining word. The
 * line is positioned absolutely, so it takes no room, and the bubble comes after it and covers its
 * centre.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { dynamicContainer } from '#/components/gradientShapes/CircleView';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { useDimensions } from '#/designKit/theme/useDimensions';

const BUBBLE_SIZE = 40;

export function TierCriteriaSeparator() {
  const t = useTranslation();
  const { getResponsiveValue } = useDimensions();
  // One scaled size serves the bubble and the height around it, so the bubble fits on every screen
  // width.
  const size = getResponsiveValue(BUBBLE_SIZE);
  return (
    <View style={[styles.separator, { height: size }]}>
      <View style={styles.line} />
      <View style={[styles.bubble, dynamicContainer(size, Colors.Primary.black)]}>
        <Text type="Label2BoldWhite">{t('investments.fee.tier.page.condition.statement')}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  separator: { alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', left: 0, right: 0, height: 1, backgroundColor: Colors.Supporting.grey300 },
  bubble: { alignItems: 'center', justifyContent: 'center' },
});
