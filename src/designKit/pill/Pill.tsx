import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { Icon, type KivIconProps } from '#/designKit/icon/Icon';
import { GroundContext, useGround } from '#/designKit/styleThemes/ground';
import { GradientText } from '#/designKit/text/GradientText';
import { Text, type TextProps } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FontType } from '#/designKit/typography/FontType';

export const PillType = {
  POSITIVE: 'POSITIVE',
  PROGRESS: 'PROGRESS',
  NEGATIVE: 'NEGATIVE',
  NEW: 'NEW',
  NEW_INVERTED: 'NEW_INVERTED',
  FREQUENCY: 'FREQUENCY',
  FAILED: 'FAILED',
  WHITE: 'WHITE',
  BLUE: 'BLUE',
  SUPPORTING: 'SUPPORTING',
  PARTIAL: 'PARTIAL',
  BLACK: 'BLACK',
  SUPPORTING_BACKGROUND: 'SUPPORTING_BACKGROUND',
} as const;
export type PillType = (typeof PillType)[keyof typeof PillType];

export const PILL_DEFAULT_FONT: FontType = 'Label2MediumBlack';

export interface PillProps {
  text?: string;
  type?: PillType;
  fontType?: FontType;
  textProps?: Partial<TextProps>;
  gradientColors?: GradientColors;
  prefixiIconProps?: KivIconProps;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

// Ink cannot be read on these grounds.
const FONTS_ON_DARK: Partial<Record<PillType, FontType>> = {
  NEW: 'Label2MediumWhite',
  BLUE: 'Label2MediumWhite',
  NEW_INVERTED: 'Label2BoldWhite',
  BLACK: 'Label2BoldWhite',
};

export function Pill({
  text,
  type,
  fontType,
  textProps,
  gradientColors,
  prefixiIconProps,
  containerStyle,
  testID,
}: PillProps) {
  const font = fontType ?? (type && FONTS_ON_DARK[type]) ?? PILL_DEFAULT_FONT;
  const ground = useGround();

  return (
    <GroundContext value={type ? 'light' : ground}>
      <View testID={testID} style={[styles.capsule, type && typeStyles[type], containerStyle]}>
        {prefixiIconProps && <Icon {...prefixiIconProps} />}

        {gradientColors ? (
          <GradientText colors={gradientColors} type={font} {...textProps}>
            {text}
          </GradientText>
        ) : (
          <Text type={font} {...textProps}>
            {text}
          </Text>
        )}
      </View>
    </GroundContext>
  );
}

const brandShape = { paddingHorizontal: Spacings.S - 1, paddingVertical: Spacings.XS - 1, borderRadius: 11 };

const typeStyles = StyleSheet.create({
  POSITIVE: { backgroundColor: Colors.Label.positive },
  PROGRESS: { backgroundColor: Colors.Label.progress },
  NEGATIVE: { backgroundColor: Colors.Label.negative },
  NEW: { ...brandShape, backgroundColor: Colors.Primary.brand },
  NEW_INVERTED: { ...brandShape, backgroundColor: Colors.Primary.black },
  FREQUENCY: { backgroundColor: Colors.Label.frequency },
  FAILED: { backgroundColor: Colors.Supporting.grey200 },
  WHITE: { backgroundColor: Colors.Primary.white },
  BLUE: { backgroundColor: Colors.Primary.blue },
  SUPPORTING: { backgroundColor: Colors.Supporting.highlight },
  PARTIAL: { backgroundColor: Colors.Label.partial },
  BLACK: { backgroundColor: Colors.Primary.black },
  SUPPORTING_BACKGROUND: { backgroundColor: Colors.Supporting.background },
});

const styles = StyleSheet.create({
  capsule: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: 8,
    borderRadius: 8,
  },
});
