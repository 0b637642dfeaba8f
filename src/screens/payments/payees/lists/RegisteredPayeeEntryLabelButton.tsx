import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FontType } from '#/designKit/typography/FontType';

type Props = { title: string; onPress: () => void; containerStyle?: StyleProp<ViewStyle>; titleFontType?: FontType };

export function RegisteredPayeeEntryLabelButton({
  title,
  onPress,
  containerStyle,
  titleFontType = 'BodyLightGrey700',
}: Props) {
  return (
    <View style={[styles.row, containerStyle ?? styles.margins]}>
      <Text type={titleFontType}>{title}</Text>
      <InfoButton size={18} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  margins: { marginHorizontal: Spacings.L, marginBottom: Spacings.S },
});
