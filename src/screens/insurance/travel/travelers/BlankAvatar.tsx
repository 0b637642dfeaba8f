import { Colors } from '#/designKit/colors/Colors';
import { IconCircle } from '#/designKit/iconButton/IconCircle';

/** For somebody who has no name yet. */
export function BlankAvatar() {
  return <IconCircle icon="user" color={Colors.Primary.black} backgroundColor={Colors.Supporting.grey200} />;
}
