/*
 * Shows a column of rows, each with an icon and a label.
 */
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { Gradients } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

const ICON_SIZE = 24;

/**
 * Without an iconColor the icon is drawn with the blue gradient instead.
 */
type InfoRow = { icon: KivIconName; label: string; iconColor?: string };

export function ConfirmationInfoRows({ items }: { items: readonly InfoRow[] }) {
  // The position keeps the keys apart when two rows have the same icon and label. It also means
  // that a row which moves gets a new key and is mounted again.
  const rows = items.map((item, position) => ({ ...item, key: `${item.icon}-${item.label}-${position}` }));

  return (
    <View style={styles.list}>
      {rows.map(({ key, icon, label, iconColor }) => (
        <View key={key} style={styles.row}>
          {iconColor ? (
            <Icon name={icon} size={ICON_SIZE} color={iconColor} />
          ) : (
            <GradientIcon iconName={icon} width={ICON_SIZE} height={ICON_SIZE} gradient={Gradients.Main.S1BlueBlue} />
          )}
          <Text type="Label1LightBlack">{label}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: Spacings.M },
  row: { flexDirection: 'row', gap: Spacings.M },
});
