/*
 * Draws the themed thresholdInfo picture at 28 by 28, scaled to fit and hidden from screen
 * readers.
 */
import { Image, StyleSheet } from 'react-native';
import { getImage } from '#/designKit/theme/getImage';

export function ThresholdInfoImage() {
  return <Image source={getImage('thresholdInfo')} style={styles.image} resizeMode="contain" aria-hidden />;
}

const styles = StyleSheet.create({ image: { width: 28, height: 28 } });
