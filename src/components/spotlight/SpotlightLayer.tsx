/*
 * Dims the screen around one view and explains that view in a bubble. After a short delay the
 * anchor is measured; its rectangle gives the highlighted area, and the area, the layer's size and
 * the bubble's own height give the bubble's place. The measurement is stored with the step it was
 * made for, so the bubble stays hidden while a new step is still being measured. A new step or a
 * resized layer starts the measuring again.
 */
import { type ComponentRef, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import type { GradientColors } from '#/designKit/colors/Gradients';
import type { ModalProgress } from '#/designKit/modal/types';
import { Theme } from '#/designKit/theme/Theme';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { FADE_IN } from '#/platform/animation/motion';
import { ARROW_SIZE, TOOLTIP_DELAY, TOOLTIP_EASE, TOOLTIP_WIDTH } from './bubble';
import { type AreaOptions, getHighlightedArea, type PlacementOptions, placeBubble } from './placeBubble';
import { Veil } from './Veil';

/**
 * Just the one method is needed, so that anything that can be measured in the window will do.
 */
export type Anchor = Pick<ComponentRef<typeof View>, 'measureInWindow'>;

interface SpotlightLayerProps extends AreaOptions, PlacementOptions {
  /** The fade of the modal that holds the layer. */
  progress: ModalProgress;
  /** Without an anchor on the screen, the bubble is centred. */
  getAnchor: () => Anchor | null | undefined;
  /** When it changes, the anchor is asked for again. */
  step?: number;
  borderRadius?: number;
  backgroundColor?: string;
  gradient?: GradientColors;
  children: ReactNode;
}

/** Dims the screen except for one view, and sets a bubble beside that view. */
export function SpotlightLayer({
  progress,
  getAnchor,
  step,
  fixedSize,
  padding,
  prefersBelow,
  offsetX,
  borderRadius = Theme.borderRadius.xxl,
  backgroundColor = Colors.Primary.white,
  gradient,
  children,
}: SpotlightLayerProps) {
  const layer = useRef<ComponentRef<typeof View>>(null);
  const { width, height, onLayout } = useComponentLayout();
  // The bubble has to be laid out before it can be placed by its height, so it is rendered from
  // the start, though unseen.
  const { height: bubbleHeight, onLayout: onBubbleLayout } = useComponentLayout();
  // Undefined until the first search ends; a null anchor means that the search found none, and the
  // bubble is placed without one.
  const [found, setFound] = useState<{ step?: number; anchor: LayoutRectangle | null }>();
  const fade = useAnimatedStyle(() => ({ opacity: progress.get() }));

  // An effect event sees the latest getAnchor and step, so a caller may pass a new function on
  // each render without restarting the timer. With the layer at x = 400 in the window, an anchor
  // at 500 is stored at 100.
  const findAnchor = useEffectEvent(() => {
    const anchor = getAnchor();
    if (!anchor) return setFound({ step, anchor: null });
    // In a desktop browser the layer does not start at the window's corner.
    layer.current?.measureInWindow((layerX, layerY) =>
      anchor.measureInWindow((x, y, anchorWidth, anchorHeight) =>
        setFound({ step, anchor: { x: x - layerX, y: y - layerY, width: anchorWidth, height: anchorHeight } }),
      ),
    );
  });
  // Changes in quick succession each cancel the timer before, so that one search follows the last
  // of them. Unmounting cancels it too.
  useEffect(() => {
    const timer = setTimeout(() => findAnchor(), TOOLTIP_DELAY);
    return () => clearTimeout(timer);
  }, [step, width, height]);

  const screen = { width, height };
  const area = found?.anchor ? getHighlightedArea(found.anchor, screen, { fixedSize, padding }) : null;
  const { arrow, ...position } = placeBubble(area, screen, bubbleHeight, { prefersBelow, offsetX });
  // When step goes from 1 to 2, the result for 1 is still held: the veil keeps its old opening,
  // and the bubble is hidden until 2 is measured. Its fade-in then plays anew, as the animation's
  // name is set again.
  const isPlaced = found !== undefined && found.step === step;

  // The outer view must exist natively to be measured, and Android could otherwise flatten it
  // away. The fade is on the view inside.
  return (
    <View ref={layer} collapsable={false} style={styles.layer} onLayout={onLayout}>
      <Animated.View style={[styles.layer, fade]}>
        <View aria-hidden style={styles.veil}>
          {found && <Veil screen={screen} area={area} borderRadius={borderRadius} gradient={gradient} />}
        </View>
        <Animated.View
          aria-live="polite"
          onLayout={onBubbleLayout}
          style={[
            styles.bubble,
            position,
            { backgroundColor },
            isPlaced
              ? {
                  animationName: FADE_IN,
                  animationDuration: Theme.duration.calm,
                  animationTimingFunction: TOOLTIP_EASE,
                }
              : styles.unplaced,
          ]}
        >
          {arrow && <View style={[styles.arrow, arrow, { backgroundColor }]} />}
          {children}
        </Animated.View>
      </Animated.View>
    </View>
  );
}

/**
 * The layer and the veil take no touches themselves, so those beside the bubble go to what lies
 * beneath. An unplaced bubble takes none either, or its unseen buttons could be pressed. The arrow
 * is a square turned on its corner, in the bubble's colour.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  veil: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  bubble: { position: 'absolute', width: TOOLTIP_WIDTH, borderRadius: Theme.borderRadius.l },
  unplaced: { opacity: 0, pointerEvents: 'none' },
  arrow: {
    position: 'absolute',
    width: ARROW_SIZE,
    height: ARROW_SIZE,
    borderRadius: 2,
    transform: [{ rotate: '45deg' }],
  },
});
