/*
 * Shows a drawer with a scrolling body and fixed buttons, and remembers how far the body was
 * scrolled. Scroll events feed a ref, closing copies that ref into a second one, and the
 * imperative handle scrolls to the copy. Opening also sends the body to its start through
 * `useScrollToOrigin`, so a caller who wants the old position must ask for it after that.
 */
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewProps, type StyleProp, type ViewStyle } from 'react-native';
import type { ButtonRecord } from '#/designKit/button/types';
import { getKRVDrawerContentBottomMargin } from '#/designKit/drawer/geometry';
import { KRVDrawer, type KRVDrawerProps } from '#/designKit/drawer/KRVDrawer';
import { ButtonStack } from '#/designKit/modal/ButtonStack';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Spacings } from '#/designKit/theme/Spacings';
import { getSmartDrawerDynamicStyles } from './geometry';
import { useScrollToOrigin } from './useScrollToOrigin';

export type ScrollViewDrawerAttribute = {
  /** Scrolls back to where the customer was when the drawer last closed. */
  scrollToPreviousPosition: () => void;
};

export type ScrollViewDrawerProps = KRVDrawerProps & {
  ref?: Ref<ScrollViewDrawerAttribute>;
  /** The body has no side padding of its own. */
  contentContainerStyle?: StyleProp<ViewStyle>;
  primaryBtn?: ButtonRecord;
  secondaryBtn?: ButtonRecord;
  /** A body with nothing to press takes `tabIndex` 0, so that a keyboard can scroll it. */
  scrollViewProps?: Pick<ScrollViewProps, 'onScroll' | 'onLayout' | 'onContentSizeChange' | 'tabIndex'>;
};

/** A drawer whose body scrolls when it is too tall, above buttons that stay in view. */
export function ScrollViewDrawer({
  ref,
  contentContainerStyle,
  primaryBtn,
  secondaryBtn,
  scrollViewProps,
  children,
  ...drawer
}: ScrollViewDrawerProps) {
  const styles = useStyles();
  const { scrollViewRef } = useScrollToOrigin(drawer.isVisible);
  const offset = useRef(0);
  // Kept apart from `offset`, which goes back to 0 on reopening, before anyone can ask for the old
  // position.
  const offsetAtClosing = useRef(0);

  useEffect(() => {
    if (!drawer.isVisible) return;
    offset.current = 0;
    // Runs when `isVisible` turns false, and also on unmounting. If the body was left at 320, 320
    // is stored here and outlives the reset of the next opening.
    return () => {
      offsetAtClosing.current = offset.current;
    };
  }, [drawer.isVisible]);

  useImperativeHandle(ref, () => ({
    scrollToPreviousPosition: () => scrollViewRef.current?.scrollTo({ y: offsetAtClosing.current, animated: false }),
  }));

  return (
    <KRVDrawer {...drawer}>
      <ScrollView
        {...scrollViewProps}
        ref={scrollViewRef}
        style={styles.body}
        contentContainerStyle={[styles.content, contentContainerStyle]}
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={SCROLL_EVENT_INTERVAL}
        onScroll={(event) => {
          // This handler replaces the `onScroll` spread in above, so it has to pass the event on
          // to the caller's own.
          offset.current = event.nativeEvent.contentOffset.y;
          scrollViewProps?.onScroll?.(event);
        }}
        testID="ScrollViewDrawerBody"
      >
        {children}
      </ScrollView>
      <ButtonStack primary={primaryBtn} secondary={secondaryBtn} style={styles.buttons} />
    </KRVDrawer>
  );
}

/**
 * In milliseconds, so about one event per frame at 60 frames a second. A longer interval could
 * leave `offset` behind the true position at closing.
 */
const SCROLL_EVENT_INTERVAL = 16;

const useStyles = createDynamicStyleSheet(({ getResponsiveValue }) => ({
  body: { flexGrow: 0 },
  content: getSmartDrawerDynamicStyles(getResponsiveValue),
  buttons: {
    paddingTop: Spacings.SM,
    paddingHorizontal: Spacings.L,
    paddingBottom: getKRVDrawerContentBottomMargin(getResponsiveValue),
  },
}));
