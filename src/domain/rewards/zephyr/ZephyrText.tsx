import '#/components/amount/texts';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { useTranslation } from '#/core/texts/useTranslation';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import { GradientText } from '#/designKit/text/GradientText';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FontType } from '#/designKit/typography/FontType';

type Props = {
  preIconText?: string;
  postIconText?: string;
  iconSize?: number;
  iconColor?: string;
  fontType?: FontType;
  textGradient?: GradientColors;
  iconGradient?: GradientColors;
  containerStyle?: StyleProp<ViewStyle>;
  /** A text beside it says that these are miles. */
  isNamed?: boolean;
};

/** A number of miles beside the programme's glyph, which is read out as the unit. */
export function ZephyrText({
  preIconText = '',
  postIconText = '',
  iconSize = 14,
  iconColor,
  fontType = 'Label2BoldBlack',
  textGradient,
  iconGradient,
  containerStyle,
  isNamed,
}: Props) {
  const t = useTranslation();
  const unit = isNamed ? undefined : t('common.amount.unit.miles');
  const drawText = (text: string) => {
    if (!text.trim()) return null;
    if (textGradient) {
      return (
        <GradientText type={fontType} colors={textGradient} numberOfLines={1} adjustsFontSizeToFit>
          {text}
        </GradientText>
      );
    }
    return (
      <Text type={fontType} numberOfLines={1} adjustsFontSizeToFit hasTabularFigures>
        {text}
      </Text>
    );
  };

  return (
    <View style={[styles.row, containerStyle]}>
      {drawText(preIconText)}
      {iconGradient ? (
        <GradientIcon iconName="Zephyr" width={iconSize} height={iconSize} gradient={iconGradient} />
      ) : (
        <Icon name="Zephyr" size={iconSize} color={iconColor} aria-label={unit} />
      )}
      {drawText(postIconText)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS, maxWidth: '100%' },
});
