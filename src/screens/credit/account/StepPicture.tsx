/*
 * Draws a step's decorative picture as a centred square sized to the screen, hidden from screen
 * readers.
 */
import { Image } from 'react-native';
import type { ImageType } from '#/assets/images/imageTable';
import { getImage } from '#/designKit/theme/getImage';
import type { GetResponsiveValue } from '#/designKit/theme/screenDimensions';
import { useDimensions } from '#/designKit/theme/useDimensions';

/**
 * Width and height both scale by the screen's height, so the picture stays square.
 */
export function getCloseCreditImageStyle(getResponsiveValue: GetResponsiveValue, marginTop = 64) {
  const side = getResponsiveValue(190, 'height');
  return {
    width: side,
    height: side,
    marginTop: getResponsiveValue(marginTop, 'height'),
    alignSelf: 'center',
  } as const;
}

/** `isAboveList` gives up the space above it to the rows below. */
export function StepPicture({ name, isAboveList }: { name: ImageType; isAboveList?: boolean }) {
  const { getResponsiveValue } = useDimensions();
  // Passing undefined brings in the default margin of 64, whereas 0 is kept and removes it.
  const style = getCloseCreditImageStyle(getResponsiveValue, isAboveList ? 0 : undefined);
  return <Image aria-hidden source={getImage(name)} resizeMode="contain" style={style} />;
}
