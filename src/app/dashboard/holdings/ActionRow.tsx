import { StyleSheet, View } from 'react-native';
import { COMPACT_ROW } from '#/components/listingCard/COMPACT_ROW';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { AnimatedAccountIcon } from '#/domain/accounts/avatar/AnimatedAccountIcon';
import { RowNote } from '#/domain/accounts/pickers/RowNote';

type Props = { icon: KivIconName; title: string; note: string; onPress: () => void };

/** The last row of a section: what the customer can do next. */
export function ActionRow({ icon, title, note, onPress }: Props) {
  return (
    <PressableOpacity onPress={onPress} viewStyle={styles.row}>
      <AnimatedAccountIcon icon={icon} radius={COMPACT_ROW.iconRadiusWithoutProgressCircle} />
      <View style={styles.texts}>
        <Text type="Label1MediumBrand">{title}</Text>
        <RowNote>{note}</RowNote>
      </View>
      <Icon name="chevronForward" size={16} color={Colors.Supporting.grey500} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    height: COMPACT_ROW.itemHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingHorizontal: COMPACT_ROW.sidePadding,
  },
  texts: { flex: 1, gap: Spacings.XXS },
});
