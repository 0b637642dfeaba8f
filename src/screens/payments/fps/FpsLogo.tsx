/*
 * Draws the FPS logo centred and hides it from screen readers.
 */
import { Image, type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { getImage } from '#/designKit/theme/getImage';

export function FpsLogo({ imageStyle }: { imageStyle?: StyleProp<ImageStyle> }) {
  // `imageStyle` comes last, so it overrides the default size and margins.
  return <Image source={getImage('fpsLogo')} resizeMode="contain" aria-hidden style={[styles.logo, imageStyle]} />;
}

const styles = StyleSheet.create({ logo: { width: 87, height: 80, alignSelf: 'center', marginVertical: 30 } });
