import { StyleSheet } from 'react-native';
import { LottieAnimation } from '#/designKit/lottie/LottieAnimation';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useCardAnimation } from '../face/cardAnimations';

/** The credit card turns over and pays from the main account. */
export function SwitchToDebitAnimation({ isLoop = true }: { isLoop?: boolean }) {
  return <LottieAnimation source={useCardAnimation('switchToDebit')} isLooping={isLoop} style={useSize()} />;
}

/** The card turns over and pays on credit. */
export function SwitchToCreditAnimation() {
  return <LottieAnimation source={useCardAnimation('switchToCredit')} style={useSize()} />;
}

/** Compact where the words below would otherwise lie under the buttons. */
function useSize() {
  const { selectOnScreenHeightSize } = useDimensions();
  return selectOnScreenHeightSize({ LARGE: styles.regular, MEDIUM: styles.regular, SMALL: styles.compact });
}

const styles = StyleSheet.create({
  regular: { width: 320, height: 320, alignSelf: 'center' },
  compact: { width: 280, height: 280, alignSelf: 'center', marginVertical: -45 },
});
