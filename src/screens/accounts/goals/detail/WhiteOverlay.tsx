/*
 * Lays a translucent white sheet over the screen while something is being saved, with a loading
 * label for screen readers.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { KRVModal } from '#/designKit/modal/KRVModal';

export function WhiteOverlay({ visible }: { visible: boolean }) {
  const t = useTranslation();
  // The opacity multiplies with the colour's own 0.6: halfway through the fade the white is at
  // 0.3, and it never gets fully opaque.
  return (
    <KRVModal isVisible={visible} isDisabled isBackdropClear aria-label={t('common.loading')}>
      {(progress) => <Animated.View style={[styles.layer, { opacity: progress }]} />}
    </KRVModal>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1, backgroundColor: colorOfOpacity(Colors.Primary.white, 0.6) } });
