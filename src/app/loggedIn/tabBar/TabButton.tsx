/*
 * Draws one button of the tab bar as an icon in a round touch area, and picks glyph and colour by
 * whether its page is the current one. It holds no state: the parent says which tab is active and
 * what a press does.
 */
import { getTabBarButtonWidth, getTabBarIconSize } from '#/components/bottomTabBar/sizes';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { currentPageProps } from '#/platform/accessibility/currentPageProps';

export type TabColors = { active: string; inactive: string };

type Props = {
  /**
   * Isn't drawn. It goes to aria-label alone, since an icon by itself gives a screen reader
   * nothing to say.
   */
  label: string;
  icon: KivIconName;
  activeIcon: KivIconName;
  isActive: boolean;
  colors: TabColors;
  onPress: () => void;
};

export function TabButton({ label, icon, activeIcon, isActive, colors, onPress }: Props) {
  const styles = useStyles();
  const { select } = useDimensions();

  return (
    <PressableOpacity aria-label={label} {...currentPageProps(isActive)} onPress={onPress} rootStyle={styles.button}>
      <Icon
        name={isActive ? activeIcon : icon}
        size={getTabBarIconSize(select)}
        color={isActive ? colors.active : colors.inactive}
      />
    </PressableOpacity>
  );
}

const useStyles = createDynamicStyleSheet(({ select }) => {
  // One side serves as width and height and half of it as the radius, so the button stays a circle
  // at any size: a side of 48 gives a radius of 12 × 2 = 24.
  const side = getTabBarButtonWidth(select);
  return {
    button: { width: side, height: side, alignItems: 'center', justifyContent: 'center', borderRadius: side / 2 },
  };
});
