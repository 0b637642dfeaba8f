/*
 * Turns a string into a QR code drawn as one SVG path, with a logo centred on top. Each dark
 * module becomes a unit square in a view box as wide as the grid, and the SVG scales that to the
 * wanted size. The padded frame around both takes the ref, so its background belongs to what the
 * ref covers.
 */
import { create } from 'qrcode';
import { Image, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Colors } from '#/designKit/colors/Colors';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import type { SetSnapshotRef } from '../hooks/useNamedSnapshot';

const LOGO_RATIO = 0.28;

type Props = {
  value: string;
  size?: number;
  logoSize?: number;
  showLogo?: boolean;
  /** Until it is set, the logo covers the code. */
  showQRCode?: boolean;
  backgroundColor?: string;
  setRef?: SetSnapshotRef;
};

/** The highest level of correction makes up for what the logo hides. */
function draw(value: string) {
  // The data is one flat list, row after row. In a grid 21 wide, index 45 is column 3 of row 2 and
  // becomes "M3 2h1v1h-1z".
  const { size, data } = create(value, { errorCorrectionLevel: 'H' }).modules;
  const squares = Array.from(data, (isDark, index) =>
    isDark ? `M${index % size} ${Math.floor(index / size)}h1v1h-1z` : '',
  );
  return { viewBox: `0 0 ${size} ${size}`, path: squares.join('') };
}

export function QRCode({
  value,
  showLogo = true,
  showQRCode,
  backgroundColor = Colors.Primary.white,
  setRef,
  ...sizes
}: Props) {
  const defaultSize = useDimensions().selectOnScreenHeightSize({ LARGE: 240, MEDIUM: 240, SMALL: 180 });
  // The default logo follows the default size, not a size that was passed in, so the next line
  // caps it. With a default of 240 and a given size of 100, the logo asks for 67.2 and gets 28.
  const { size = defaultSize, logoSize = defaultSize * LOGO_RATIO } = sizes;
  const logo = showQRCode ? Math.min(logoSize, size * LOGO_RATIO) : size;
  const { viewBox, path } = draw(value);

  // collapsable is off because Android may otherwise flatten the frame away and leave the ref
  // without a native view.
  return (
    <View ref={setRef} collapsable={false} style={[styles.frame, { backgroundColor }]}>
      <Svg width={size} height={size} viewBox={viewBox}>
        <Path d={path} fill={Colors.Primary.black} />
      </Svg>
      {showLogo && (
        <View style={[styles.logo, { width: logo, height: logo }]}>
          <Image source={getImage('kivLogoWhiteBlue')} resizeMode="contain" style={styles.picture} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center', padding: Spacings.M },
  logo: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Spacings.SM,
    borderWidth: Spacings.XXS,
    borderColor: Colors.Primary.white,
    backgroundColor: Colors.Primary.black,
  },
  picture: { width: '70%', height: '70%' },
});
