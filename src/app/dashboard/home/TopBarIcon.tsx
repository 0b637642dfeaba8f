import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { TouchableIcon } from '#/components/cornerIcon/TouchableIcon';
import type { GradientColors } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { getDashboardIconSize } from '#/designKit/styleSheet/getDashboardIconSize';
import { MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';

export type TopBarIconProps = { onPress: () => void; color?: string; gradient?: GradientColors };

type Props = TopBarIconProps & {
  iconName: KivIconName;
  accessibilityLabel: string;
  testID?: string;
  children?: ReactNode;
};

/** A button of the dashboard's top bar. It fills its place there, and takes no touch that is meant for the next one. */
export function TopBarIcon(props: Props) {
  const { selectOnScreenSize } = useDimensions();
  return <TouchableIcon size={getDashboardIconSize(selectOnScreenSize)} rootStyle={styles.icon} {...props} />;
}

const styles = StyleSheet.create({
  icon: { height: MIN_TOUCH_TARGET, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
