/*
 * Compares the focused input's bottom edge with the lowest visible point above the footer, both in
 * window coordinates, and scrolls by the difference. The caller must attach both refs and spread
 * the scroll props, since these track the offset.
 */
import { type ComponentRef, useRef } from 'react';
import type { ScrollView, ScrollViewProps, View } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';
import { measureFocusedInput } from '#/platform/keyboard/measureFocusedInput';

/** Scrolls the focused input above the footer, when it takes focus and when the keyboard shrinks the page. */
export function useFocusedInputInView(footerHeight: number) {
  const viewportRef = useRef<ComponentRef<typeof View>>(null);
  const scrollRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const offset = useRef(0);

  const reveal = () =>
    viewportRef.current?.measureInWindow((_x, top, _width, height) => {
      const visibleBottom = top + height - footerHeight - Spacings.XL;
      measureFocusedInput((inputBottom) => {
        const covered = inputBottom - visibleBottom;
        // `scrollTo` takes an absolute position: at offset 120, an input covered by 40 scrolls to
        // 160. An input already in view stays put.
        if (covered > 0) scrollRef.current?.scrollTo({ y: offset.current + covered });
      });
    });

  const scrollProps: ScrollViewProps = {
    onLayout: reveal,
    onFocus: reveal,
    onScroll: (event) => {
      offset.current = event.nativeEvent.contentOffset.y;
    },
    scrollEventThrottle: 50,
  };

  return { viewportRef, scrollRef, scrollProps };
}
