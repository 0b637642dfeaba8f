import { StyleSheet, View } from 'react-native';
import {
  GestureDetector,
  GestureHandlerRootView,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useTranslation } from '#/core/texts/useTranslation';
import '../texts';

const MIN_ZOOM = 1;
const TAP_ZOOM = 2.5;
const MAX_ZOOM = 5;

/** A picture to pinch, drag and double-tap. It cannot be dragged out of its frame. */
export function ImageViewer({ imageUri }: { imageUri: string }) {
  const t = useTranslation();
  const frame = useSharedValue({ width: 0, height: 0 });
  const view = useSharedValue({ zoom: MIN_ZOOM, left: 0, top: 0 });

  function move(factor: number, byX: number, byY: number) {
    'worklet';
    const { left, top } = view.get();
    const zoom = clamp(view.get().zoom * factor, MIN_ZOOM, MAX_ZOOM);
    const slackX = (frame.get().width * (zoom - 1)) / 2;
    const slackY = (frame.get().height * (zoom - 1)) / 2;
    view.set({ zoom, left: clamp(left + byX, -slackX, slackX), top: clamp(top + byY, -slackY, slackY) });
  }

  const pinch = usePinchGesture({
    onUpdate: ({ scaleChange }) => {
      'worklet';
      move(scaleChange, 0, 0);
    },
  });
  const pan = usePanGesture({
    onUpdate: ({ changeX, changeY }) => {
      'worklet';
      move(1, changeX, changeY);
    },
  });
  const doubleTap = useTapGesture({
    numberOfTaps: 2,
    onActivate: () => {
      'worklet';
      move(view.get().zoom > MIN_ZOOM ? 0 : TAP_ZOOM, 0, 0);
    },
  });
  const gesture = useSimultaneousGestures(pinch, pan, doubleTap);

  const placement = useAnimatedStyle(() => {
    const { zoom, left, top } = view.get();
    return { transform: [{ translateX: left }, { translateY: top }, { scale: zoom }] };
  });

  // A modal has a window of its own, which the app's gesture root does not reach.
  return (
    <GestureHandlerRootView style={styles.frame}>
      <GestureDetector gesture={gesture}>
        <View
          style={styles.frame}
          onLayout={({ nativeEvent: { layout } }) => frame.set({ width: layout.width, height: layout.height })}
        >
          <Animated.Image
            aria-label={t('contactService.chat.file.picture')}
            source={{ uri: imageUri }}
            resizeMode="contain"
            style={[styles.image, placement]}
          />
        </View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  image: { position: 'absolute', width: '100%', height: '100%' },
});
