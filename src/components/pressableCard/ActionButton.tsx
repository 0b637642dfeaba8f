import type { ComponentProps } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

const TILE_SIZE = 48;

export interface ActionButtonProps {
  label: string;
  icon: KivIconName;
  onPress: () => void;
  /** For the tile that holds the icon; may be an animated style. */
  buttonAnimationStyle?: ComponentProps<typeof Animated.View>['style'];
  testID?: string;
}

export function ActionButton({ label, icon, onPress, buttonAnimationStyle, testID }: ActionButtonProps) {
  return (
    <Pressable role="button" aria-label={label} testID={testID} onPress={onPress} style={styles.button}>
      {({ pressed }) => (
        <>
          <Animated.View
            style={[
              styles.tile,
              { transform: [{ scale: pressed ? 0.92 : 1 }], transitionProperty: 'transform', transitionDuration: 150 },
              buttonAnimationStyle,
            ]}
          >
            <Icon name={icon} size={24} color={Colors.Primary.brand} />
          </Animated.View>
          <Text type="Label2MediumBlack" textAlign="center" numberOfLines={2}>
            {label}
          </Text>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flexShrink: 1, alignItems: 'center', gap: Spacings.S, minWidth: TILE_SIZE },
  tile: {
    width: TILE_SIZE,
    height: TILE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.selection,
  },
});
