/*
 * Draws a modal in an overlay window and runs it from its opening to the end of its fade. While
 * visible, the layer holds an entry in the provider's sorted list and one among the modals that
 * can be asked to go back. The last id in that list marks the layer on top, which alone answers
 * presses and is open to the screen reader. A change of `isVisible` starts both the fade and a
 * timer, and that timer reports the end through `afterOpen` or `onClosed`.
 */
import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useId, useLayoutEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { type BackHandlerOptions, useBackHandler } from '#/core/navigation/useBackHandler';
import { Colors } from '#/designKit/colors/Colors';
import { GroundContext } from '#/designKit/styleThemes/ground';
import { fadeTiming } from '#/platform/animation/motion';
import { Blur } from '#/platform/blur/Blur';
import { DoubleTapShield } from '#/platform/overlay/DoubleTapShield';
import { OverlayWindow } from '#/platform/overlay/OverlayWindow';
import { ReadingShield } from '#/platform/overlay/ReadingShield';
import { registerModal } from './dismissModals';
import { ANIMATION_DURATION } from './modalAnimation';
import { type ModalData, ModalDataContext } from './modalData';
import type { KRVModalBaseProps, ModalProgress } from './types';

const DIMMED_OPACITY = 0.8;

/**
 * Shared by all layers and raised before use, so real places start at 1 and 0 can mean that a
 * layer has none yet.
 */
let lastPlace = 0;

/**
 * `isSetAside` comes only with `isVisible` false, and tells making way apart from closing.
 */
type Props = Omit<KRVModalBaseProps, 'afterDismiss'> & { isSetAside: boolean; onClosed: () => void };

/** One opening of a modal: from its first frame to the end of its closing. */
export function ModalLayer(props: Props) {
  const modalData = use(ModalDataContext);
  return (
    modalData && (
      <GroundContext value="light">
        <HostedLayer {...props} modalData={modalData} />
      </GroundContext>
    )
  );
}

function HostedLayer({
  modalData: { openIds, openHandler, closeHandler, topLayer },
  isVisible,
  isSetAside,
  isDisabled,
  isExclusive,
  isBackgroundBlurView,
  isBackdropClear,
  opensByItself,
  isUninterrupted,
  blurType = 'dark',
  placement = 'bottom',
  'aria-label': label,
  onBackgroundPress,
  onBackButtonPress,
  afterOpen,
  onClosed,
  children,
}: Props & { modalData: ModalData }) {
  const id = useId();
  const place = useRef(0);
  const progress = useSharedValue(0);

  // Windows lie in the order of their opening, so an exclusive one opens anew whenever another comes.
  const idToCover = isExclusive ? openIds.findLast((openId) => openId !== id) : undefined;

  // Without the kept place, a layer that comes back would sort by whichever effect ran first.
  // `idToCover` is a dependency so that an exclusive layer takes a new, higher place when another
  // one opens.
  useLayoutEffect(() => {
    if (!isVisible) return;
    // A window that had made way still lies where it lay.
    if (isExclusive || !place.current) place.current = ++lastPlace;
    openHandler(id, place.current);
    return () => closeHandler(id);
  }, [isVisible, id, isExclusive, idToCover, openHandler, closeHandler]);

  // A timer ends the phase, not the animation: a drag may cut that short, and hidden tabs halt it.
  const endPhase = useEffectEvent(() => {
    // A layer that was set aside ends its fade silently. `onClosed` would count as a dismissal and
    // unmount the content that has to come back.
    if (isVisible) afterOpen?.();
    else if (!isSetAside) onClosed();
  });
  // Each change of `isVisible` clears the earlier timer, so a modal closed halfway through its
  // opening never calls `afterOpen`.
  useEffect(() => {
    progress.set(withTiming(isVisible ? 1 : 0, fadeTiming(ANIMATION_DURATION)));
    const timer = setTimeout(() => endPhase(), ANIMATION_DURATION);
    return () => clearTimeout(timer);
  }, [isVisible, progress]);

  const navigation = use(NavigationContext);
  // Unlike `handleBack`, this does not ask for the top place, so one call can reach several
  // layers. Outside a screen `navigation` is undefined, which counts as focused.
  const dismiss = useEffectEvent(() => {
    if (!isDisabled && navigation?.isFocused() !== false) onBackButtonPress?.();
  });
  useEffect(
    () => (isVisible ? registerModal(() => dismiss(), isUninterrupted) : undefined),
    [isVisible, isUninterrupted],
  );

  // The id joins `openIds` only after the first render, so until then a visible layer counts as
  // topmost.
  const isOnTop = isVisible && (!openIds.includes(id) || openIds.at(-1) === id);
  const canDismiss = isOnTop && !isDisabled;
  const handleBack = () => {
    if (canDismiss) onBackButtonPress?.();
  };

  // A new `idToCover` remounts the window with its content, while `progress` is held out here and
  // runs on.
  return (
    <OverlayWindow key={idToCover} isOnTop={isOnTop} isSetAside={isSetAside} label={label} onEscape={handleBack}>
      {/* The modal is in front whichever screen is. Standing first, it lets its content answer before it. */}
      <NavigationContext value={undefined}>
        <BackPress backHandler={handleBack} isDisabled={!isVisible} preventDefault={isOnTop} />
      </NavigationContext>
      {isBackgroundBlurView ? (
        <Blur tint={blurType} opacity={progress} style={StyleSheet.absoluteFill} />
      ) : (
        !isBackdropClear && <Dimmer progress={progress} />
      )}
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => canDismiss && onBackgroundPress?.()}
        style={styles.backdrop}
        testID="KRVModalBackdrop"
      />
      <View aria-hidden={!isOnTop} style={[styles.content, styles[placement], !isVisible && styles.leaving]}>
        {typeof children === 'function' ? children(progress) : children}
      </View>
      {/* Most sheets confirm something, and nobody has read one that is still sliding in. */}
      {opensByItself ? (
        <ReadingShield delay={ANIMATION_DURATION} />
      ) : (
        <DoubleTapShield duration={ANIMATION_DURATION + 100} />
      )}
      {isOnTop && !isExclusive && topLayer}
    </OverlayWindow>
  );
}

/**
 * A component of its own, because a hook reads context from above its caller, and this one must
 * run below the cleared `NavigationContext`.
 */
function BackPress(options: BackHandlerOptions) {
  useBackHandler(options);
  return null;
}

/**
 * Follows the fade without a render: a progress of 0.5 gives an opacity of 0.4, and 1 gives 0.8.
 */
function Dimmer({ progress }: { progress: ModalProgress }) {
  const fade = useAnimatedStyle(() => ({ opacity: progress.get() * DIMMED_OPACITY }));
  return <Animated.View style={[styles.dimmer, fade]} />;
}

/**
 * `box-none` lets a press beside the content reach the backdrop beneath. `leaving` comes last in
 * the style list and overrides it, so closing content takes no presses.
 */
const styles = StyleSheet.create({
  dimmer: { position: 'absolute', inset: 0, backgroundColor: Colors.Primary.black },
  backdrop: { position: 'absolute', inset: 0, cursor: 'auto' },
  content: { flex: 1, pointerEvents: 'box-none' },
  bottom: { justifyContent: 'flex-end' },
  center: { justifyContent: 'center' },
  leaving: { pointerEvents: 'none' },
});
