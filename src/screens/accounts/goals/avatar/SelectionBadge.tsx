/*
 * Draws an icon of 18 on a brand-coloured circle of 28, which leaves 5 on each side. Being
 * absolute, it takes no room in the layout and has to sit directly inside the view whose corner it
 * marks.
 */
import { StyleSheet } from 'react-native';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { SELECTED_CIRCLE_SIZE, SELECTED_IMAGE_SIZE } from './circleSizes';

/** Lies over the lower right corner of its parent, `inset` from both edges. */
export function SelectionBadge({ icon = 'tick', inset = 0 }: { icon?: KivIconName; inset?: number }) {
  return (
    <CircleView
      size={SELECTED_CIRCLE_SIZE}
      backgroundColor={Colors.Primary.brand}
      style={[styles.badge, { right: inset, bottom: inset }]}
    >
      <Icon name={icon} size={SELECTED_IMAGE_SIZE} color={Colors.Primary.white} />
    </CircleView>
  );
}

const styles = StyleSheet.create({ badge: { position: 'absolute' } });
