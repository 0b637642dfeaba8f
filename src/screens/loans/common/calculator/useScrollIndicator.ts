import { type ComponentRef, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { useDimensions } from '#/designKit/theme/useDimensions';

/** The room that a footer with a button takes. */
export const CTA_OFFSET = 80;

/** Points to content below the fold until the customer has scrolled. */
export function useScrollIndicator(contentHeight: number | undefined, offset = 0) {
  const { height } = useDimensions();
  const scrollViewRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const [isHidden, setIsHidden] = useState(false);
  if (!contentHeight && isHidden) setIsHidden(false);

  const hideScrollIndicator = () => setIsHidden(true);
  return {
    scrollViewRef,
    hideScrollIndicator,
    scrollIndicatorVisibility: !contentHeight || (!isHidden && contentHeight - height > offset),
    onScrollIndicatorPress() {
      hideScrollIndicator();
      scrollViewRef.current?.scrollToEnd();
    },
  };
}
