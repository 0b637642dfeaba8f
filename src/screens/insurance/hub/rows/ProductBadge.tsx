/*
 * Draws a product's icon in the middle of a round badge.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';

/**
 * Everything scales with size: the default 40 gives a radius of 20 and an icon of 22.
 */
export function ProductBadge({ icon, size = 40 }: { icon: KivIconName; size?: number }) {
  return (
    <View style={[styles.badge, { width: size, height: size, borderRadius: size / 2 }]}>
      <Icon name={icon} size={size * 0.55} color={Colors.Primary.blue} />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.Insurance.Background },
});
