/*
 * Draws a white insights box with a gradient icon beside a line of text. The caller chooses the
 * icon, gradient and text, and the two exported gradients are there for that choice.
 */
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { type GradientColors, Gradients } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

const ICON_SIZE = 32;
/**
 * Used by the success page while part of the statement is still to be repaid; the gradient below
 * is its counterpart when nothing is left.
 */
export const REPAYMENT_ICON_GRADIENT = Gradients.Main.S6PurplePink;
export const ALL_SETTLED_ICON_COLOR = Gradients.Benefit.Interest;

type Props = { isVisible: boolean; iconName: KivIconName; gradient: GradientColors; description: string };

export function ReminderBox({ isVisible, iconName, gradient, description }: Props) {
  const row = (
    <View style={styles.row}>
      <GradientIcon iconName={iconName} gradient={gradient} width={ICON_SIZE} height={ICON_SIZE} />
      <View style={styles.text}>
        <Text type="Label2LightBlack">{description}</Text>
      </View>
    </View>
  );
  return (
    <InsightsBox
      borderRadius={Theme.borderRadius.l}
      type="white"
      isVisible={isVisible}
      hasPointer={false}
      containerExtraPadding
      description={row}
    />
  );
}

/**
 * `flex: 1` gives the text the width left by the icon, so long descriptions wrap inside the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  text: { flex: 1 },
});
