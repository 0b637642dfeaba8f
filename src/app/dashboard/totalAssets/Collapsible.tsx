/*
 * Opens and closes its children by animating the height of a clipping container. The content is
 * measured by its own layout, and that height is the target of the transition. Children are
 * mounted as soon as the block opens and removed after the closing animation has had time to end.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';

const ANIMATION_DURATION_COLLAPSIBLE = 200;
const ANIMATION_DELAY_COLLAPSIBLE = 100;

/** Grows to its content's height. Unlike the kit's, it holds no content while it is shut. */
export function Collapsible({ isCollapsed, children }: { isCollapsed: boolean; children: ReactNode }) {
  const content = useComponentLayout();
  const [hasContent, setHasContent] = useState(!isCollapsed);
  const isMotionReduced = useReducedMotion();
  // Setting state during render makes React render again at once, so the content is there to be
  // measured without waiting for an effect.
  if (!isCollapsed && !hasContent) setHasContent(true);

  useEffect(() => {
    if (!isCollapsed) return;
    // Waits 100 + 200 = 300 ms, so the content stays visible while the container shrinks.
    // Reopening within that time runs the cleanup, which cancels the removal.
    const timer = setTimeout(() => setHasContent(false), ANIMATION_DELAY_COLLAPSIBLE + ANIMATION_DURATION_COLLAPSIBLE);
    return () => clearTimeout(timer);
  }, [isCollapsed]);

  return (
    <Animated.View
      style={{
        height: isCollapsed ? 0 : content.height,
        overflow: 'hidden',
        transitionProperty: 'height',
        transitionDelay: ANIMATION_DELAY_COLLAPSIBLE,
        transitionDuration: isMotionReduced ? 0 : ANIMATION_DURATION_COLLAPSIBLE,
      }}
    >
      {hasContent && (
        <View style={styles.content} onLayout={content.onLayout}>
          {children}
        </View>
      )}
    </Animated.View>
  );
}

/**
 * Absolute placement lets the content take its natural height even while the container is 0 high;
 * in the normal flow its size would depend on the container being animated.
 */
const styles = StyleSheet.create({ content: { position: 'absolute', top: 0, left: 0, right: 0 } });
