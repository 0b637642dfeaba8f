/*
 * Sets a brand-coloured icon of size 24 on a circle of 40, which leaves 8 around it if centred.
 */
import { CircleView } from '#/components/gradientShapes/CircleView';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';

export const DiscoverIcon = ({ iconName }: { iconName: KivIconName }) => (
  <CircleView size={40} backgroundColor={Colors.Supporting.selection}>
    <Icon name={iconName} size={24} color={Colors.Primary.brand} />
  </CircleView>
);
