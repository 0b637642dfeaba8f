import { PressableOverlay } from '#/designKit/button/PressableOverlay';
import { Colors } from '#/designKit/colors/Colors';

/** A row's first child while it is pressed, so that it lies under the row's content. */
export function ListItemPressedOverlay() {
  return <PressableOverlay color={Colors.Primary.black} opacity={0.03} />;
}
