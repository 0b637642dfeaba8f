import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';

export const ICON_SIZE = 16;
export const ICON_COLOR = Colors.Primary.black;

/** Follows the text of a field that opens a list. */
export function DropDownIcon() {
  return <Icon name="chevronDown" size={ICON_SIZE} color={ICON_COLOR} ml="S" />;
}
