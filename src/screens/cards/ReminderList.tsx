import { StyleSheet, View } from 'react-native';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { IconCircle } from '#/designKit/iconButton/IconCircle';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

/** White, for a grey page. */
export function ReminderList({ items }: { items: readonly (readonly [KivIconName, TextKey])[] }) {
  const t = useTranslation();
  return (
    <View style={styles.module}>
      {items.map(([icon, key]) => (
        <View key={key} style={styles.row}>
          <IconCircle icon={icon} color={Colors.Primary.white} backgroundColor={Colors.Primary.black} />
          <View style={styles.text}>
            <Text type="Label1LightBlack">{t(key)}</Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  module: {
    gap: Spacings.M,
    marginVertical: Spacings.L,
    marginHorizontal: Spacings.XL,
    padding: Spacings.L,
    borderRadius: Theme.borderRadius.ml,
    backgroundColor: Colors.Primary.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M },
  text: { flex: 1 },
});
