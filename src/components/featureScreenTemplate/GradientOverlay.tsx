import { StyleSheet } from 'react-native';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';

const SHADE = ['rgba(0, 0, 0, 0.4)', 'rgba(0, 0, 0, 0)'];

/** Darkens the top of a header's picture, so that white icons stay visible on it. */
export function GradientOverlay() {
  return <SafeLinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />;
}
