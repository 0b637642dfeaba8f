/*
 * Draws a pressable row with an icon, a title and a chevron.
 */
import { StyleSheet, View } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * Where the row leads is wholly up to `onPress`.
 */
type Props = { icon: KivIconName; title: string; onPress: () => void };

/** Stands flush with the `FigureRow`s of its card. */
export const LinkRow = ({ icon, title, onPress }: Props) => (
  <PressableOpacity onPress={onPress} viewStyle={styles.row}>
    <Icon name={icon} size={20} color={Colors.Primary.brand} />
    <View style={styles.title}>
      <Text type="Label1MediumBlack">{title}</Text>
    </View>
    <Icon name="chevronForward" size={16} color={Colors.Supporting.grey700} />
  </PressableOpacity>
);

/**
 * The 44 is a minimum, so a title that wraps makes the row taller instead of being cut off. `flex:
 * 1` gives the title the space between the icons and pushes the chevron to the far edge.
 */
const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  title: { flex: 1 },
});
