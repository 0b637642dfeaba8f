/*
 * Shows insurance plans in a pager as wide as the screen, with a heading, arrows and pagination.
 * The arrows and the pager both report to show, which moves the index and starts the animation
 * that the rendered cards can follow. Cards report their height back, and the tallest one sets the
 * pager's minimum height.
 */
import '../texts';
import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { CarouselPagination } from '#/components/carousel/CarouselPagination';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Pager } from '#/designKit/tabView/Pager';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';

export type CarouselItemInfo<Item> = {
  item: Item;
  index: number;
  /** The index of the card in view, on its way from one to the next. */
  animationValue: SharedValue<number>;
  /**
   * The rendered card must attach this to its container; otherwise its height does not count
   * towards the pager's.
   */
  onCardContainerLayout: (event: LayoutChangeEvent) => void;
};

type Props<Item> = {
  data: readonly Item[];
  /**
   * Read on the first render only: a later change does not move the carousel.
   */
  defaultIndex: number;
  renderItem: (info: CarouselItemInfo<Item>) => ReactNode;
  /** Stands beside the controls. */
  title?: string;
};

/** As wide as the screen, over the page's side margins. */
export function InsurancePlanCarousel<Item extends { planId: string }>({
  data,
  defaultIndex,
  renderItem,
  title,
}: Props<Item>) {
  const t = useTranslation();
  const { width } = useDimensions();
  const [shown, setShown] = useState(defaultIndex);
  const [tallest, setTallest] = useState(0);
  const animationValue = useSharedValue(defaultIndex);

  // shown changes at once and updates the arrows and the pagination, while animationValue glides
  // to the same index: from 0 to 1 it passes through 0.5.
  function show(index: number) {
    setShown(index);
    animationValue.set(withTiming(index, { duration: Theme.duration.calm }));
  }

  // The page below keeps its place when a card changes.
  function onCardContainerLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // The height only grows: after cards of 480 and 520, one of 450 leaves it at 520. The updater
    // form matters, since several cards can report before the next render.
    setTallest((known) => Math.max(known, layout.height));
  }

  const arrow = { size: 16, padding: Spacings.S, backgroundColor: Colors.Primary.white };
  // planId is the page's key, so it must be unique within data.
  const pages = data.map((item, index) => ({
    key: item.planId,
    content: renderItem({ item, index, animationValue, onCardContainerLayout }),
  }));

  return (
    <View style={styles.carousel}>
      <View style={styles.controls}>
        <View style={styles.title}>
          <Text type="H4MediumBlack" role="heading">
            {title ?? t('insurance.planSelectModule.title')}
          </Text>
        </View>
        <IconButton
          {...arrow}
          icon="chevronBack"
          aria-label={t('insurance.plans.previous')}
          disabled={shown === 0}
          onPress={() => show(shown - 1)}
        />
        <IconButton
          {...arrow}
          icon="chevronForward"
          aria-label={t('insurance.plans.next')}
          disabled={shown === data.length - 1}
          onPress={() => show(shown + 1)}
        />
      </View>
      <View role="radiogroup" aria-label={title ?? t('insurance.planSelectModule.title')}>
        <Pager
          pages={pages}
          index={shown}
          onIndexChange={show}
          width={width}
          contentContainerStyle={{ minHeight: tallest }}
        />
      </View>
      <CarouselPagination count={data.length} index={shown} />
    </View>
  );
}

/**
 * The negative margin cancels the page's side margins, and the padding on the controls brings the
 * heading and arrows back in line with the page.
 */
const styles = StyleSheet.create({
  carousel: { marginHorizontal: -Spacings.L },
  controls: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, paddingHorizontal: Spacings.L },
  title: { flex: 1 },
});
