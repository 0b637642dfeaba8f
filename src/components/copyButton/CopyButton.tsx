/*
 * Draws a round button with a copy glyph. The copying itself is left to `onPress`.
 */
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { IconCircle } from '#/designKit/iconButton/IconCircle';

type Props = { onPress: () => void; 'aria-label': string; iconContainerSize?: number; iconSize?: number };

/**
 * Padding makes up the difference between glyph and circle: (32 - 16) / 2 = 8 on each side. The
 * container must therefore be at least as large as the icon.
 */
export function CopyButton({ iconContainerSize = 32, iconSize = 16, ...pressable }: Props) {
  return (
    <PressableOpacity {...pressable}>
      <IconCircle
        icon="copy"
        size={iconSize}
        padding={(iconContainerSize - iconSize) / 2}
        color={Colors.Primary.white}
        backgroundColor={Colors.Primary.black}
      />
    </PressableOpacity>
  );
}
