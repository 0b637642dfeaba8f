import { Image, StyleSheet } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { getImage, getImageSize } from '#/designKit/theme/getImage';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';

const GROUND = [Colors.Gradients.DarkBlue, Colors.Primary.brand];

/** Fills whatever holds it, above that one's other content. */
export function SplashScreen() {
  return (
    <SafeLinearGradient colors={GROUND} useAngle angle={160} style={styles.page} testID="SplashScreen">
      <Image aria-label="Kiv" source={getImage('kivLogoWhiteBlue')} style={getImageSize('kivLogoWhiteBlue')} />
    </SafeLinearGradient>
  );
}

const styles = StyleSheet.create({
  page: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
