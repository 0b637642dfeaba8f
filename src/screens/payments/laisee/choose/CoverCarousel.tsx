/*
 * Lets the user pick a cover by swiping or tapping, with the scroll position deciding the choice.
 * A tap only scrolls to a cover; the scroll handler then finds the cover in the middle and reports
 * it through onChange. The parent holds the chosen id and passes it back, which updates the radio
 * state and the dimming. On layout, the list jumps to the chosen cover without animation.
 */
import '../texts';
import { type ComponentRef, type ReactNode, useRef } from 'react';
import { Pressable, type ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { DEFAULT_LAISEE_COVER_ID, SINGLE_LAISEE_COVER_IDS } from '#/domain/payments/laisee/laiseeCovers';
import { CoverPicture } from '../CoverPicture';

/** This season's covers come first. */
const SEASON_START = SINGLE_LAISEE_COVER_IDS.indexOf(DEFAULT_LAISEE_COVER_ID);
/**
 * Rotates the list and keeps its order: for covers a, b, c, d with c as the default, it gives c,
 * d, a, b. The default has to be in the list, since an index of -1 would merely move the last
 * cover to the front.
 */
const COVER_IDS = [...SINGLE_LAISEE_COVER_IDS.slice(SEASON_START), ...SINGLE_LAISEE_COVER_IDS.slice(0, SEASON_START)];

/**
 * All three sizes have the ratio 3 to 5. Keep it when changing one, because the artwork is
 * stretched to fill its box.
 */
const SIZES = {
  LARGE: { width: 300, height: 500 },
  MEDIUM: { width: 255, height: 425 },
  SMALL: { width: 240, height: 400 },
};

type Props = { coverId: string; isPair: boolean; onChange: (coverId: string) => void; children: ReactNode };

/** The cover in the middle is the chosen one. `children` lie over its lower part. */
export function CoverCarousel({ coverId, isPair, onChange, children }: Props) {
  const t = useTranslation();
  const { selectOnScreenHeightSize, width: screenWidth } = useDimensions();
  // On a narrow screen the next cover must still show at the edge.
  const size = screenWidth < SIZES.LARGE.width + 2 * Spacings.XXL ? SIZES.SMALL : selectOnScreenHeightSize(SIZES);
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  // The distance from one cover to the next, which must match the row's gap. Snapping, scrolling
  // to a cover and finding the middle one all rely on it, so a gap changed only in the styles
  // would shift them further with each cover.
  const step = size.width + Spacings.M;
  // The side padding centres the first cover at offset 0, so the third is centred at 2 * step. The
  // id must be one of COVER_IDS; an unknown one would give a negative offset.
  const scrollTo = (id: string, animated: boolean) =>
    list.current?.scrollTo({ x: COVER_IDS.indexOf(id) * step, animated });

  return (
    <View role="radiogroup" aria-label={t('payment.sendLaisee.choose')} style={styles.frame}>
      <SidewaysScrollView
        ref={list}
        hasArrows={false}
        snapToInterval={step}
        decelerationRate="fast"
        scrollEventThrottle={50}
        contentContainerStyle={[styles.row, { paddingHorizontal: (screenWidth - size.width) / 2 }]}
        onLayout={() => scrollTo(coverId, false)}
        onScroll={({ nativeEvent }) => {
          // Rounds to the nearest cover: an offset of 1.4 steps gives index 1, and 1.6 gives index
          // 2. Bouncing past an end can give an index without a cover, which is ignored. Comparing
          // with coverId keeps the many scroll events over one cover from reporting it again.
          const id = COVER_IDS[Math.round(nativeEvent.contentOffset.x / step)];
          if (id && id !== coverId) onChange(id);
        }}
      >
        {COVER_IDS.map((id, index) => (
          <Pressable
            key={id}
            role="radio"
            aria-checked={id === coverId}
            aria-label={t('payment.sendLaisee.cover', { number: String(index + 1) })}
            style={id !== coverId && styles.aside}
            onPress={() => scrollTo(id, true)}
          >
            <CoverPicture imageKey={isPair ? `${id}Pair` : id} style={size} />
          </Pressable>
        ))}
      </SidewaysScrollView>
      <View style={[styles.over, { width: size.width - 2 * Spacings.M }]}>{children}</View>
    </View>
  );
}

/**
 * The padding that centres the covers is reckoned from the full screen width, so the frame's
 * negative margin has to cancel the parent's side padding.
 */
const styles = StyleSheet.create({
  frame: { marginHorizontal: -Spacings.L },
  row: { gap: Spacings.M },
  aside: { opacity: 0.5 },
  over: { position: 'absolute', bottom: Spacings.M, alignSelf: 'center' },
});
