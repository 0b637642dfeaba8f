/*
 * Lays the columns side by side in a sideways scroll view and scrolls the focused one towards the
 * middle. The layout event supplies the visible width, and the effect then works out the offset
 * from it, the column width and the focused index. Columns that do not fill the view are centred
 * by the content style.
 */
import '#/components/datePicker/texts';
import type { ComponentRef, ReactNode } from 'react';
import { useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';

type Props = { count: number; columnWidth: number /** From the left. */; focusedIndex: number; children: ReactNode };

/** A chart of months that may be wider than its card, and keeps the focused column in sight. */
export function ScrollingColumns({ count, columnWidth, focusedIndex, children }: Props) {
  const t = useTranslation();
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  // False until the first scroll, so the chart opens in place without moving and later changes
  // glide. It is a ref because changing it should not cause a render.
  const wasPlaced = useRef(false);
  const [width, setWidth] = useState(0);

  useEffect(() => {
    if (width === 0) return;
    // With a width of 330 and columns of 55, six fit: index 5 gives round(5.5 - 3) = 3, so x is
    // 165. Rounding to whole columns keeps the left edge from cutting a label, and the lower bound
    // holds the first columns at 0.
    const x = Math.max(0, Math.round(focusedIndex + 0.5 - width / columnWidth / 2)) * columnWidth;
    scroller.current?.scrollTo({ x, animated: wasPlaced.current });
    wasPlaced.current = true;
  }, [width, focusedIndex, columnWidth]);

  return (
    <SidewaysScrollView
      ref={scroller}
      hasArrows={false}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      contentContainerStyle={styles.content}
    >
      <View
        role="radiogroup"
        aria-label={t('common.calendar.month')}
        style={[styles.columns, { width: count * columnWidth }]}
      >
        {children}
      </View>
    </SidewaysScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center' },
  columns: { flexDirection: 'row' },
});
