/*
 * Renders a small centred button made of an icon and a bold label, with the icon on either side.
 */
import { StyleSheet } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Theme } from '#/designKit/theme/Theme';

const ICON_SIZE = 16;

type Props = { text: string; icon: KivIconName; iconPosition?: 'left' | 'right'; onPress: () => void };

/** "Show more" and "Show less" under a section. */
export function CollapsibleToggle({ text, icon, iconPosition = 'left', onPress }: Props) {
  // The wrapper keeps the press event from reaching `onPress`, which takes no arguments. The hit
  // slop widens the touch area beyond the small row.
  return (
    <PressableOpacity
      onPress={() => onPress()}
      inValue={0.3}
      hitSlop={Theme.spacing.s}
      rootStyle={styles.root}
      viewStyle={[styles.row, styles[iconPosition]]}
    >
      <Icon name={icon} size={ICON_SIZE} />
      <Text type="Label2BoldBlack">{text}</Text>
    </PressableOpacity>
  );
}

/**
 * `left` and `right` are looked up by the value of `iconPosition`, so their names must match it.
 * Reversing the row moves the icon without a second layout.
 */
const styles = StyleSheet.create({
  root: { alignSelf: 'center', marginTop: Theme.spacing.l },
  row: { alignItems: 'center', gap: Theme.spacing.xs },
  left: { flexDirection: 'row' },
  right: { flexDirection: 'row-reverse' },
});
