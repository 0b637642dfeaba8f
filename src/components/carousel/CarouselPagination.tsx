/*
 * Draws a row of dots for the pages of a carousel and, given `onSelect`, lays two buttons without
 * any drawing of their own over it. The dots as a whole are read out as one image with the page's
 * number. A button with no dot on its side is disabled, so at either end no index outside the
 * pages is asked for. The current page is held by the caller, not here.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';
import './texts';

const DOT_SIZE = 8;
const DOT_MARGIN = 4;
/**
 * From the middle of one dot to the middle of the next: 8 + 2 * 4 = 16.
 */
const DOT_PITCH = DOT_SIZE + 2 * DOT_MARGIN;

const DOT_COLORS = {
  light: { current: Colors.Primary.white, other: colorOfOpacity(Colors.Supporting.grey200, 0.6) },
  dark: { current: Colors.Primary.black, other: colorOfOpacity(Colors.Supporting.grey700, 0.3) },
  brand: { current: Colors.Primary.brand, other: colorOfOpacity(Colors.Supporting.grey500, 0.3) },
};

export interface CarouselPaginationProps {
  /**
   * With `index` outside 0 to `count - 1`, no dot is drawn as the current one.
   */
  count: number;
  /** From 0. */
  index: number;
  variant?: keyof typeof DOT_COLORS;
  /** Lets a press before or after the current dot turn the page: a mouse or a keyboard cannot swipe. */
  onSelect?: (index: number) => void;
}

export function CarouselPagination({ count, index, variant = 'brand', onSelect }: CarouselPaginationProps) {
  const t = useTranslation();
  // Without a `variant` the dots are in the brand colour.
  const { current, other } = DOT_COLORS[variant];

  // One dot is too small for a finger, so all that lies on one side of the current dot is one button.
  const drawTurn = (direction: 'previous' | 'next', dotsOnSide: number) =>
    onSelect && (
      <Pressable
        role="button"
        aria-label={t(`carousel.${direction}`)}
        disabled={dotsOnSide <= 0}
        onPress={() => onSelect(direction === 'next' ? index + 1 : index - 1)}
        style={[styles.turn, styles[direction], { width: MIN_TOUCH_TARGET + (dotsOnSide + 0.5) * DOT_PITCH }]}
      />
    );

  // The two buttons meet in the middle of the current dot. With 5 dots and index 1, the left one
  // reaches 1.5 * 16 = 24 into the row and the right one 3.5 * 16 = 56, together the row's 80. The
  // padding of `reach` adds a full touch target at either end, so even a side without dots could
  // be hit.
  return (
    <View style={[styles.root, onSelect && styles.reach]}>
      <View accessible role="img" aria-label={t('carousel.page', { page: index + 1, count })} style={styles.row}>
        {Array.from({ length: count }, (_, page) => page).map((page) => (
          <View key={page} style={[styles.dot, { backgroundColor: page === index ? current : other }]} />
        ))}
      </View>
      {drawTurn('previous', index)}
      {drawTurn('next', count - 1 - index)}
    </View>
  );
}

/**
 * As padding above and below, this makes the area `MIN_TOUCH_TARGET` high around dots of 8. The
 * negative margin of the same size gives that room back, so the neighbours stand as if only the
 * dots were there.
 */
const REACH = (MIN_TOUCH_TARGET - DOT_SIZE) / 2;

const styles = StyleSheet.create({
  root: { alignSelf: 'center' },
  reach: { paddingHorizontal: MIN_TOUCH_TARGET, paddingVertical: REACH, marginVertical: -REACH },
  row: { flexDirection: 'row' },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2, marginHorizontal: DOT_MARGIN },
  turn: { position: 'absolute', top: 0, bottom: 0, borderRadius: MIN_TOUCH_TARGET / 2 },
  previous: { left: 0 },
  next: { right: 0 },
});
