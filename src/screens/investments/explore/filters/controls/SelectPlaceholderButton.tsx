/*
 * Draws a pill-shaped button with one line of text and an icon at its end. The caller supplies the
 * text, whether a choice or a placeholder, and handles the press.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';

const ICON_SIZE = 14;
const FADED = 0.4;

type Props = {
  value: string;
  onPress: () => void;
  icon?: KivIconName;
  disabled?: boolean;
  /** What is chosen here. */
  'aria-label'?: string;
};

export function SelectPlaceholderButton({
  value,
  onPress,
  icon = 'chevronDown',
  disabled = false,
  'aria-label': label,
}: Props) {
  // A label is read out together with the value, as in "Sectors: Banks". Without one, no
  // aria-label is set, so the text inside can serve as the name. The press event is not passed on
  // to onPress.
  return (
    <Pressable
      role="button"
      aria-label={label ? `${label}: ${value}` : undefined}
      disabled={disabled}
      onPress={() => onPress()}
    >
      {({ pressed }) => (
        <View style={[styles.pill, (pressed || disabled) && styles.faded, disabled && styles.disabled]}>
          <View style={styles.value}>
            <Text type="Label2BoldBlack" numberOfLines={1}>
              {value}
            </Text>
          </View>
          <Icon name={icon} size={ICON_SIZE} />
        </View>
      )}
    </Pressable>
  );
}

/**
 * Half the minimum height as radius gives fully round ends at that height. The value takes the
 * free width, which pushes the icon to the edge and lets long text be cut to its single line.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    minHeight: MIN_TOUCH_TARGET,
    paddingHorizontal: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Primary.black,
    borderRadius: MIN_TOUCH_TARGET / 2,
    backgroundColor: Colors.Primary.white,
  },
  value: { flex: 1 },
  faded: { opacity: FADED },
  disabled: { backgroundColor: Colors.Supporting.grey100 },
});
