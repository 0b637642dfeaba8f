/*
 * Draws a story's round thumbnail inside a ring whose colour tells whether it was read. The resize
 * mode also settles the size: a contained picture is treated as a small icon in the middle, while
 * others fill the circle. While pressed, a dark veil lies over circle and ring.
 */
import { Image, StyleSheet, View } from 'react-native';
import { capContentfulImageWidth } from '#/core/content/capContentfulImageWidth';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import type { ImageResizeMode } from '#/domain/content/stories/KivStory';

export const CIRCLE_SIZE = 72;
/**
 * The circle of 72 plus 2 of padding and 2 of border on each side: 72 + 4 + 4 = 80. A change to
 * one of these needs the others adjusted.
 */
export const RING_SIZE = 80;
const ICON_SIZE = 32;
const REQUEST_IMAGE_SIZE = 220;

const PRESSED = colorOfOpacity(Colors.Primary.black, 0.2);

type Props = { thumbnailUri: string; resizeMode?: ImageResizeMode; isRead?: boolean; pressed?: boolean };

/** A brand-coloured ring marks a story that is unread. */
export function KivStoryThumbnailV2({ thumbnailUri, resizeMode = 'contain', isRead = false, pressed = false }: Props) {
  const side = resizeMode === 'contain' ? ICON_SIZE : CIRCLE_SIZE;

  // A read story keeps its border but in a transparent colour, so the circle neither grows nor
  // moves once the story is read.
  return (
    <View style={[styles.ring, { borderColor: isRead ? Colors.Primary.transparent : Colors.Primary.brand }]}>
      <View style={styles.circle}>
        {thumbnailUri ? (
          <Image
            aria-hidden
            source={{ uri: capContentfulImageWidth(thumbnailUri, REQUEST_IMAGE_SIZE) }}
            resizeMode={resizeMode}
            style={{ width: side, height: side }}
          />
        ) : null}
        {pressed && <View style={styles.pressedCircle} />}
      </View>
      {pressed && <View style={styles.pressedRing} />}
    </View>
  );
}

const BORDER = 2;

/**
 * Absolute children are placed from inside the parent's border, so the pressed ring needs an
 * offset of -2 to lie exactly on the border it darkens. The circle clips its content, which keeps
 * both a filling picture and the pressed veil round.
 */
const styles = StyleSheet.create({
  ring: { width: RING_SIZE, height: RING_SIZE, padding: 2, borderWidth: BORDER, borderRadius: RING_SIZE / 2 },
  circle: {
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: CIRCLE_SIZE / 2,
    backgroundColor: Colors.Supporting.selection,
  },
  pressedCircle: { ...StyleSheet.absoluteFill, backgroundColor: PRESSED },
  pressedRing: {
    position: 'absolute',
    top: -BORDER,
    left: -BORDER,
    width: RING_SIZE,
    height: RING_SIZE,
    borderWidth: BORDER,
    borderRadius: RING_SIZE / 2,
    borderColor: PRESSED,
  },
});
