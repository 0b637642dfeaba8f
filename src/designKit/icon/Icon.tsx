/*
 * Draws an icon at a default size of 12 in black, passing its colour through useInk and turning
 * spacing props into margins or padding.
 */
import { Colors } from '#/designKit/colors/Colors';
import { useInk } from '#/designKit/styleThemes/ground';
import { getSpacingStyle, omitSpacingProps, type SpacingProps } from '#/designKit/theme/getSpacingStyle';
import { type GlyphProps, KivIcon } from './KivIcon';

export type KivIconProps = Omit<GlyphProps, 'size'> &
  SpacingProps & { size?: number; isTextAlignCenter?: boolean; forceWidthHeight?: boolean };

export function Icon({
  size = 12,
  color = Colors.Primary.black,
  isTextAlignCenter,
  forceWidthHeight,
  ...rest
}: KivIconProps) {
  // The colour actually drawn; callers that need another one should pass color, which takes the
  // same route.
  const ink = useInk(color);

  return (
    <KivIcon
      size={size}
      color={ink}
      style={[
        getSpacingStyle(rest),
        isTextAlignCenter && { textAlign: 'center' },
        forceWidthHeight && { width: size, height: size },
      ]}
      {...omitSpacingProps(rest)}
    />
  );
}
