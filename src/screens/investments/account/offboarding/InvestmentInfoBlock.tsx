import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

const ICON_SIZE = 24;

type Props = {
  title?: string;
  description?: string;
  iconName: KivIconName;
  iconStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** One row of an explanation. */
export function InvestmentInfoBlock({ title, description, iconName, iconStyle, containerStyle }: Props) {
  return (
    <View style={[styles.row, containerStyle]}>
      <Icon name={iconName} size={ICON_SIZE} style={iconStyle} />
      <View style={styles.texts}>
        {title ? <Text type="H4MediumBlack">{title}</Text> : null}
        {description ? <Text type="Label2LightGrey700">{description}</Text> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacings.M },
  texts: { flex: 1, gap: Spacings.XXS },
});
