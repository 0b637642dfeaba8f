import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { title: string; details: string; style?: StyleProp<ViewStyle> };

export function IADSTitleDetailsCell({ title, details, style }: Props) {
  return (
    <View style={[styles.cell, style]}>
      <Text type="Label2LightGrey700">{title}</Text>
      <Text type="Label1BoldBlack">{details}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ cell: { gap: Spacings.XXS, paddingVertical: Spacings.S } });
