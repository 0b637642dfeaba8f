import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import type { GradientColors } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import type { FontType } from '#/designKit/typography/FontType';

const SIZES = {
  LARGE: { paddingVertical: 10, marginBottom: 8, iconSize: 32 },
  MEDIUM: { paddingVertical: 6, marginBottom: 4, iconSize: 28 },
  SMALL: { paddingVertical: 4, marginBottom: 2, iconSize: 20 },
};

interface InstructionRowProps {
  iconName: KivIconName;
  label: string;
  gradient: GradientColors;
  fontType: FontType;
  isVerticallyAlignCenter?: boolean;
}

export function InstructionRow({ iconName, label, gradient, fontType, isVerticallyAlignCenter }: InstructionRowProps) {
  const { iconSize, ...spacing } = useDimensions().selectOnScreenHeightSize(SIZES);
  return (
    <View style={[styles.row, spacing, isVerticallyAlignCenter && styles.centred]}>
      <GradientIcon iconName={iconName} gradient={gradient} width={iconSize} height={iconSize} />

      <Text type={fontType}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacings.SM },
  centred: { alignItems: 'center' },
});
