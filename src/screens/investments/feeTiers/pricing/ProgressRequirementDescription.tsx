import { View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { useDimensions } from '#/designKit/theme/useDimensions';
import type { FontType } from '#/designKit/typography/FontType';

type Props = {
  placeholder: string;
  value: string;
  textAlign: 'left' | 'right';
  placeholderFontStyle: FontType;
  valuesFontStyle: FontType;
};

export function ProgressRequirementDescription({
  placeholder,
  value,
  textAlign,
  placeholderFontStyle,
  valuesFontStyle,
}: Props) {
  const { width } = useDimensions();
  return (
    <View style={{ maxWidth: width / 3 }}>
      <Text type={placeholderFontStyle} textAlign={textAlign}>
        {placeholder}
      </Text>
      <Text type={valuesFontStyle} textAlign={textAlign} hasTabularFigures>
        {value}
      </Text>
    </View>
  );
}
