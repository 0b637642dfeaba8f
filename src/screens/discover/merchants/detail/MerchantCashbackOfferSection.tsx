/*
 * Shows a merchant's cashback offers as a carousel of cards as wide as the screen allows. Each
 * card has a coloured panel with the percentage on the left, the texts beside it and a faint glow
 * at the right edge. The card's height depends on the screen's height class, and the glow is
 * placed from that same height.
 */
import '../texts';
import { View } from 'react-native';
import { HorizontalAutoHeightCarousel } from '#/components/carousel/HorizontalAutoHeightCarousel';
import { PageBlock } from '#/components/picturePage/PicturePage';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import type { SelectOnScreenHeightSize } from '#/designKit/theme/screenDimensions';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import type { CarouselOffer } from '../offers';

/**
 * Used twice with opposite signs: the section widens the carousel by this much on both sides, and
 * each page puts it back as padding. A page can so be as wide as the screen while its card keeps
 * the inset.
 */
export const HORIZONTAL_PADDING = Spacings.L;
const PANEL_WIDTH = 99;
const GLOW_SIZE = 160;

/**
 * Takes the selector as an argument, so the height can be worked out wherever one is at hand. Only
 * small screens get the lower card.
 */
export const getCardHeight = (select: SelectOnScreenHeightSize) => select({ LARGE: 108, MEDIUM: 108, SMALL: 90 });

export function MerchantOfferV2({ offer }: { offer: CarouselOffer }) {
  const styles = useStyles();
  // With a percentage of 10 and the subtitle "cashback", the title "10% cashback" is left out
  // because the panel already says it. The comparison is exact, so any other wording or spacing
  // keeps the title.
  const { title, description, percentage, percentageSubtitle } = offer;
  // In a list the title names the cashback, as the panel does here.
  const isInPanel = title === `${percentage}% ${percentageSubtitle}`;
  return (
    <View style={styles.card}>
      <SafeLinearGradient colors={Gradients.Main.S4BlueGreen} style={styles.glow} />
      <View style={styles.panel}>
        <View style={styles.percentage}>
          <Text type="H1BoldWhite" hasTabularFigures>
            {percentage}
          </Text>
          <Text type="H4BoldWhite">%</Text>
        </View>
        {percentageSubtitle ? (
          <Text type="Label2MediumWhite" textAlign="center">
            {percentageSubtitle}
          </Text>
        ) : null}
      </View>
      <View style={styles.texts}>
        {!isInPanel && (
          <Text type="Label1BoldBlack" numberOfLines={2}>
            {title}
          </Text>
        )}
        <Text type="Label2LightBlack" numberOfLines={3}>
          {description}
        </Text>
      </View>
    </View>
  );
}

/** Shows nothing without offers. */
export function MerchantCashbackOfferSection({ offers }: { offers: readonly CarouselOffer[] }) {
  const t = useTranslation();
  const { width } = useDimensions();
  // Must stay below the hooks, which have to run in the same order on every render, with or
  // without offers.
  if (offers.length === 0) return null;
  return (
    <PageBlock title={t('discover.merchants.cashback')}>
      <View style={{ marginHorizontal: -HORIZONTAL_PADDING }}>
        <HorizontalAutoHeightCarousel
          width={width}
          pages={offers.map((offer) => ({
            key: offer.id,
            content: (
              <View style={{ paddingHorizontal: HORIZONTAL_PADDING }}>
                <MerchantOfferV2 offer={offer} />
              </View>
            ),
          }))}
        />
      </View>
    </PageBlock>
  );
}

/**
 * The panel is positioned absolutely and takes no room, so the texts need PANEL_WIDTH as their
 * left margin.
 */
const useStyles = createDynamicStyleSheet(({ selectOnScreenHeightSize }) => {
  // The glow is centred on the card's right edge. At a height of 108 its top is -(160 - 108) / 2 =
  // -26, which puts its middle at -26 + 80 = 54, half the height. Moved out by half its size, it
  // shows only its left half, as the card clips the rest.
  const height = getCardHeight(selectOnScreenHeightSize);
  return {
    card: {
      height,
      overflow: 'hidden',
      borderRadius: Theme.borderRadius.l,
      backgroundColor: Colors.Supporting.selection,
    },
    panel: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      left: 0,
      width: PANEL_WIDTH,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: Colors.Primary.brand,
    },
    percentage: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
    texts: { flex: 1, justifyContent: 'center', marginLeft: PANEL_WIDTH, paddingHorizontal: Spacings.M },
    glow: {
      position: 'absolute',
      top: -(GLOW_SIZE - height) / 2,
      right: -GLOW_SIZE / 2,
      width: GLOW_SIZE,
      height: GLOW_SIZE,
      borderRadius: GLOW_SIZE / 2,
      opacity: 0.2,
    },
  };
});
