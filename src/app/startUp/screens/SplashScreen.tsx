import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { KivLogo } from '#/designKit/logo/KivLogo';

/** Most starts are over by then, and don't wait for what moves the rings. */
const STILL_FOR = 600;

/** Fills whatever holds it, above that one's other content. */
export function SplashScreen() {
  const [Rings, setRings] = useState<ComponentType>();
  useEffect(() => {
    // Without a connection the picture stays still.
    const load = () =>
      import('./SplashRings').then(
        ({ SplashRings }) => setRings(() => SplashRings),
        () => {},
      );
    const timer = setTimeout(load, STILL_FOR);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.page} testID="SplashScreen">
      {Rings && <Rings />}
      <KivLogo accessible aria-label="Kiv" style={styles.logo} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Colors.Primary.black,
  },
  logo: { width: 111, height: 60 },
});
