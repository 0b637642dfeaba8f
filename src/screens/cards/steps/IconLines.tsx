import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { KivIcon } from '#/designKit/icon/KivIcon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export type IconLine = { icon: KivIconName; text: string };

export function IconLines({ items }: { items: readonly IconLine[] }) {
  return (
    <View style={styles.list}>
      {items.map(({ icon, text }) => (
        <View key={text} style={styles.row}>
          <KivIcon name={icon} size={Spacings.ML} color={Colors.Primary.black} />
          <View style={styles.text}>
            <Text type="Label1LightBlack">{text}</Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { alignSelf: 'stretch', gap: Spacings.SM, marginTop: Spacings.L, paddingHorizontal: Spacings.XL },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacings.L },
  text: { flex: 1 },
});
