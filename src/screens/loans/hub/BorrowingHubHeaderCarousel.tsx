/*
 * Shows the header banners side by side, one per snap position, with pagination when there are
 * several. Scrolling sets the page index, and choosing a page scrolls to it, so the index state
 * follows the scroll position and not the tap. Both directions rely on the same step, the banner
 * width plus the gap.
 */
import type { ComponentRef } from 'react';
import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { CarouselPagination } from '#/components/carousel/CarouselPagination';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { HeaderBanner } from './banners';
import type { HeaderItem } from './headerItems';

/**
 * Part of the snap step as well as the space between banners. If the two differed, pages would
 * drift further off with each swipe.
 */
const GAP = Spacings.S;

type Props = { headerItems: readonly HeaderItem[]; isLoading: boolean };

export function BorrowingHubHeaderCarousel({ headerItems, isLoading }: Props) {
  const { width: screenWidth } = useDimensions();
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const [index, setIndex] = useState(0);
  // Leaves the side padding of the banner row free on both sides, so a snapped banner sits
  // centred.
  const width = screenWidth - 2 * Spacings.L;

  // The skeleton takes the banner's width, so the row does not change width when the items arrive.
  if (isLoading) return <RectangleLoadingSkeleton width={width} height={160} containerStyle={styles.placeholder} />;
  if (headerItems.length === 0) return null;
  // The index is clamped because the list can shrink while the state keeps its old value: index 2
  // with two banners left shows as 1.
  return (
    <View style={styles.carousel}>
      <SidewaysScrollView
        ref={scroller}
        hasArrows={false}
        snapToInterval={width + GAP}
        decelerationRate="fast"
        scrollEventThrottle={64}
        onScroll={({ nativeEvent }) => setIndex(Math.round(nativeEvent.contentOffset.x / (width + GAP)))}
        contentContainerStyle={styles.banners}
      >
        {headerItems.map((item) => (
          <View key={item.type === 'PRODUCT_INFO' ? item.bannerImage : item.type} style={{ width }}>
            <HeaderBanner headerItem={item} />
          </View>
        ))}
      </SidewaysScrollView>
      {headerItems.length > 1 && (
        <CarouselPagination
          count={headerItems.length}
          index={Math.min(index, headerItems.length - 1)}
          onSelect={(page) => scroller.current?.scrollTo({ x: page * (width + GAP) })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  placeholder: { margin: Spacings.L, marginTop: Spacings.S },
  carousel: { gap: Spacings.S, marginTop: Spacings.S, marginBottom: Spacings.M },
  banners: { gap: GAP, paddingHorizontal: Spacings.L },
});
