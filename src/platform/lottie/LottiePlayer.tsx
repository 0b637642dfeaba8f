import LottieView from 'lottie-react-native';
import { StyleSheet } from 'react-native';
import type { LottiePlayerProps } from './types';

/** Plays at once, in the whole of its parent. */
export function LottiePlayer({ document, isLooping, stillFrame, resizeMode, onStart, onError }: LottiePlayerProps) {
  const { ip, op } = document;
  return (
    <LottieView
      source={document}
      loop={isLooping}
      autoPlay={stillFrame === undefined}
      progress={stillFrame === undefined ? 0 : (stillFrame - ip) / (op - ip)}
      resizeMode={resizeMode}
      enableSafeModeAndroid
      onAnimationLoaded={onStart}
      onAnimationFailure={onError}
      style={StyleSheet.absoluteFill}
    />
  );
}
