/*
 * Gives buttons of the top bar one common size while the caller supplies the icon, label and
 * action. TopBarIconProps is the part a wrapper can expose to its own callers, keeping the icon
 * and label to itself.
 */
import type { ReactNode } from 'react';
import { TouchableIcon } from '#/components/cornerIcon/TouchableIcon';
import type { GradientColors } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { getDashboardIconSize } from '#/designKit/styleSheet/getDashboardIconSize';
import { useDimensions } from '#/designKit/theme/useDimensions';

export type TopBarIconProps = { onPress: () => void; color?: string; gradient?: GradientColors };

type Props = TopBarIconProps & {
  iconName: KivIconName;
  accessibilityLabel: string;
  testID?: string;
  children?: ReactNode;
};

/** A button of the dashboard's top bar. */
export function TopBarIcon(props: Props) {
  const { selectOnScreenSize } = useDimensions();
  // Children pass through the spread as well, so a badge or marker can be nested in the button.
  return <TouchableIcon size={getDashboardIconSize(selectOnScreenSize)} {...props} />;
}
