import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import './texts';

const DOT_SIZE = 8;

const DOT_COLORS = {
  light: { current: Colors.Primary.white, other: colorOfOpacity(Colors.Supporting.grey200, 0.6) },
  dark: { current: Colors.Primary.black, other: colorOfOpacity(Colors.Supporting.grey700, 0.3) },
  brand: { current: Colors.Primary.brand, other: colorOfOpacity(Colors.Supporting.grey500, 0.3) },
};

export interface CarouselPaginationProps {
  count: number;
  /** From 0. */
  index: number;
  variant?: keyof typeof DOT_COLORS;
  /** Makes the dots buttons: a mouse or a keyboard cannot swipe. */
  onSelect?: (index: number) => void;
}

export function CarouselPagination({ count, index, variant = 'brand', onSelect }: CarouselPaginationProps) {
  const t = useTranslation();
  const { current, other } = DOT_COLORS[variant];
  const describe = (page: number) => t('carousel.page', { page: page + 1, count });

  return (
    <View accessible={!onSelect} role={onSelect ? 'group' : 'img'} aria-label={describe(index)} style={styles.row}>
      {Array.from({ length: count }, (_, page) => page).map((page) => {
        const dot = <View key={page} style={[styles.dot, { backgroundColor: page === index ? current : other }]} />;
        return onSelect ? (
          <Pressable
            key={page}
            role="button"
            aria-label={describe(page)}
            onPress={() => onSelect(page)}
            style={styles.target}
          >
            {dot}
          </Pressable>
        ) : (
          dot
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2, marginHorizontal: 4 },
  target: { paddingVertical: 18, marginVertical: -18 },
});
