import { StyleSheet } from 'react-native';
import { LottieAnimation } from '#/designKit/lottie/LottieAnimation';
import { useCardAnimation } from '../face/cardAnimations';

/** The credit card turns over and pays from the main account. */
export function SwitchToDebitAnimation({ isLoop = true }: { isLoop?: boolean }) {
  return <LottieAnimation source={useCardAnimation('switchToDebit')} isLooping={isLoop} style={styles.regular} />;
}

/** The card turns over and pays on credit. */
export function SwitchToCreditAnimation({ isCompact = false }: { isCompact?: boolean }) {
  const style = isCompact ? styles.compact : styles.regular;
  return <LottieAnimation source={useCardAnimation('switchToCredit')} style={style} />;
}

const styles = StyleSheet.create({
  regular: { width: 320, height: 320, alignSelf: 'center' },
  compact: { width: 280, height: 280, alignSelf: 'center', marginVertical: -45 },
});
