/*
 * Draws a round disc with a headset icon, hidden from screen readers, and shares its width so that
 * neighbours can line up with it.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';

/**
 * The icon size and the corner radius are half of this, 18 for 36, which makes the square a
 * circle.
 */
export const AVATAR_SIZE = 36;

export function AgentAvatar() {
  return (
    <View aria-hidden style={styles.disc}>
      <Icon name="headset" size={AVATAR_SIZE / 2} color={Colors.Supporting.highlight} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: AVATAR_SIZE,
    height: AVATAR_SIZE,
    borderRadius: AVATAR_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.Primary.black,
  },
});
