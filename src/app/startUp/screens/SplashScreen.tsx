import { Image, StyleSheet } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';

// Not through the table of all pictures, which the start does without.
const LOGO = require('#/assets/images/kivLogoWhiteBlue.webp');
const GROUND = [Colors.Gradients.DarkBlue, Colors.Primary.brand];

/** Fills whatever holds it, above that one's other content. */
export function SplashScreen() {
  return (
    <SafeLinearGradient colors={GROUND} useAngle angle={160} style={styles.page} testID="SplashScreen">
      <Image aria-label="Kiv" source={LOGO} style={styles.logo} />
    </SafeLinearGradient>
  );
}

const styles = StyleSheet.create({
  page: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 74, height: 40 },
});
