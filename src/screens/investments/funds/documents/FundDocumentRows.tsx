/*
 * Draws pressable rows with a file icon, a title and an optional subtitle. The documents drawer
 * and the agreement screen turn their own data into rows and supply the press handlers.
 */
import { StyleSheet, View } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

const DOCUMENT_ICON_SIZE = 14;

/**
 * Keys must be unique within a list, since React tells the rows apart by them.
 */
type Row = { key: string; title: string; subtitle?: string; onPress: () => void };

export function FundDocumentRows({ rows }: { rows: readonly Row[] }) {
  // No rows give an empty array, so an empty state is up to the caller. Three rows get two
  // dividers, as the first has none above it.
  return rows.map(({ key, title, subtitle, onPress }, index) => (
    <View key={key}>
      {index > 0 && <Divider />}
      <PressableOpacity onPress={onPress} viewStyle={styles.row}>
        <Icon name="file" size={DOCUMENT_ICON_SIZE} color={Colors.Primary.brand} />
        <View style={styles.texts}>
          <Text type="Label1MediumBlack">{title}</Text>
          {subtitle ? <Text type="Label2LightGrey700">{subtitle}</Text> : null}
        </View>
        <Icon name="chevronForward" size={DOCUMENT_ICON_SIZE} />
      </PressableOpacity>
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, minHeight: 48, paddingVertical: Spacings.S },
  texts: { flex: 1 },
});
