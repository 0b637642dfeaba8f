/*
 * Shows a loading wheel in the middle of a modal and fades it by the progress that the modal
 * passes to its child. Visibility comes from the owner alone, as no handler here asks to close it.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { KRVModal } from '#/designKit/modal/KRVModal';

/** Covers the screen while the customer has to wait. Only its owner can take it away. */
export function FullScreenLoadingOverlay({
  isVisible,
  afterDismiss,
}: {
  isVisible: boolean;
  /**
   * Handed on to the modal, which decides when to call it.
   */
  afterDismiss?: () => void;
}) {
  const t = useTranslation();

  return (
    <KRVModal isVisible={isVisible} isDisabled afterDismiss={afterDismiss} aria-label={t('common.loading')}>
      {(progress) => (
        <Animated.View style={[styles.area, { opacity: progress }]} testID="FullScreenLoadingOverlay">
          <LoadingWheel color={Colors.Supporting.highlight} />
        </Animated.View>
      )}
    </KRVModal>
  );
}

/**
 * `flex: 1` makes the area fill its parent, without which the wheel would not be centred
 * vertically.
 */
const styles = StyleSheet.create({ area: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
