/*
 * Draws a pressable box that shows a value or its placeholder, an icon with an optional count, or
 * both. It accepts no typing; a press simply calls the handler.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { CountBadge } from '#/components/countBadge/CountBadge';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET, Theme } from '#/designKit/theme/Theme';

type Props = {
  value?: string | null;
  /**
   * Needed for any text to appear: a `value` without a placeholder is not drawn. With both, an
   * empty or null value gives way to the placeholder.
   */
  placeholder?: string;
  /**
   * The badge hangs on the icon, so a count without an icon shows nothing, and neither does a
   * count of 0.
   */
  icon?: KivIconName;
  /** Shown on the icon. */
  iconBadgeCount?: number;
  onPress: () => void;
  'aria-label'?: string;
  testID?: string;
};

/** Looks like a field, and opens what it stands for. */
export function PlaceholderButton({
  value,
  placeholder,
  icon,
  iconBadgeCount = 0,
  onPress,
  'aria-label': label,
  testID,
}: Props) {
  // The wrapper calls `onPress` without the press event, so a handler with optional parameters
  // does not receive the event by accident.
  return (
    <Pressable role="button" aria-label={label} onPress={() => onPress()} testID={testID}>
      {({ pressed }) => (
        <View style={[styles.box, pressed && styles.pressed]}>
          {placeholder ? (
            <View style={styles.text}>
              <Text type="Label1MediumBlack" numberOfLines={1}>
                {value || placeholder}
              </Text>
            </View>
          ) : null}
          {icon && (
            <View>
              <Icon name={icon} size={16} />
              {iconBadgeCount !== 0 && <CountBadge size="S" count={iconBadgeCount} style={styles.badge} />}
            </View>
          )}
        </View>
      )}
    </Pressable>
  );
}

/**
 * The minimum sizes keep an icon-only button large enough to touch. The badge is positioned
 * absolutely, 6 beyond the icon's top right corner, and so takes no room in the row.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.S,
    minWidth: MIN_TOUCH_TARGET,
    minHeight: MIN_TOUCH_TARGET,
    paddingHorizontal: Spacings.SM,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey300,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Primary.white,
  },
  pressed: { opacity: 0.4 },
  text: { flex: 1 },
  badge: { position: 'absolute', top: -6, right: -6 },
});
