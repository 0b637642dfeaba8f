/*
 * Draws an icon in the middle of a filled circle, white on black unless told otherwise.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';

export type MenuModalMainIconProps = { icon: KivIconName; color?: string; backgroundColor?: string; size?: number };

export function MenuModalMainIcon({
  icon,
  color = Colors.Primary.white,
  backgroundColor = Colors.Primary.black,
  size = 56,
}: MenuModalMainIconProps) {
  // Only the circle follows size. The icon stays at 34, which leaves 11 on each side of it at the
  // default 56.
  return (
    <View style={[styles.badge, { width: size, height: size, borderRadius: size / 2, backgroundColor }]}>
      <Icon name={icon} size={34} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({ badge: { alignItems: 'center', justifyContent: 'center' } });
