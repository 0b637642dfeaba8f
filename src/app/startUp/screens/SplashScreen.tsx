import { StyleSheet } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { KivLogo } from '#/designKit/logo/KivLogo';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';

const GROUND = [Colors.Gradients.DarkBlue, Colors.Primary.brand];

/** Fills whatever holds it, above that one's other content. */
export function SplashScreen() {
  return (
    <SafeLinearGradient colors={GROUND} useAngle angle={160} style={styles.page} testID="SplashScreen">
      <KivLogo aria-label="Kiv" style={styles.logo} />
    </SafeLinearGradient>
  );
}

const styles = StyleSheet.create({
  page: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 74, height: 40 },
});
