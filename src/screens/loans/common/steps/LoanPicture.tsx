import { Image } from 'react-native';
import { getImage } from '#/designKit/theme/getImage';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';

export function LoanPicture({ image }: { image: ImageType }) {
  const side = useDimensions().getResponsiveValue(190, 'height');
  return <Image aria-hidden source={getImage(image)} style={{ width: side, height: side, marginTop: Spacings.M }} />;
}
