import type { ReactNode } from 'react';
import { Pressable, type PressableProps } from 'react-native';
import { getActionsButtonSize, SHADOW_OPACITY } from '#/components/bottomTabBar/sizes';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';

const ACTIVATE = [{ name: 'activate' }];

type Props = Pick<PressableProps, 'aria-label' | 'aria-expanded' | 'testID'> & {
  onPress: () => void;
  children: ReactNode;
};

/**
 * Acts on touch-down. The disc in the menu has to as well: it appears under the finger that opened the menu,
 * and a browser would hand it that finger's release as a press.
 */
export function ActionDisc({ onPress, ...props }: Props) {
  const styles = useStyles();

  return (
    <Pressable
      role="button"
      hitSlop={1}
      onPressIn={onPress}
      // Without a handler for the release, a browser drops the touch-down of a very short click.
      onPress={() => {}}
      // A screen reader activates a button without touching it.
      accessibilityActions={ACTIVATE}
      onAccessibilityAction={onPress}
      style={styles.disc}
      {...props}
    />
  );
}

const useStyles = createDynamicStyleSheet(({ select }) => {
  const size = getActionsButtonSize(select);
  return {
    disc: {
      width: size,
      height: size,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: size / 2,
      backgroundColor: Colors.Primary.black,
      boxShadow: `0px 6px 14px -4px ${colorOfOpacity(Colors.Primary.black, SHADOW_OPACITY)}`,
    },
  };
});
