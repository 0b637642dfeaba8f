/*
 * Draws a centred, pressable row with a label and an icon. It keeps no state: the parent picks the
 * icon, handles the press and says whether the list is open.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export function ViewAllRow({
  icon,
  isExpanded,
  onPress,
}: {
  icon: KivIconName;
  /**
   * Leave this out for a row that opens nothing in place; aria-expanded then stays unset instead
   * of announcing a collapsed list.
   */
  isExpanded?: boolean;
  onPress: () => void;
}) {
  const t = useTranslation();
  return (
    <PressableOpacity onPress={onPress} aria-expanded={isExpanded}>
      <View style={styles.row}>
        <Text type="Label1MediumBlack">{t('accounts.fx.priceAlert.triggers.viewAll')}</Text>
        <Icon name={icon} size={Spacings.M} />
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacings.XS, padding: Spacings.M },
});
