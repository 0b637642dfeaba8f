/*
 * Draws a banner with a picture across the whole card and a short message on the left. The font
 * named by the content also settles the veil between them: white text gets a dark veil, other text
 * a light one. Without a picture there is no veil, and the text stands on the card's own white.
 */
import '#/domain/content/banners/texts';
import { Image, StyleSheet, View } from 'react-native';
import { capContentfulImageWidth } from '#/core/content/capContentfulImageWidth';
import { formatMessage } from '#/core/texts/formatMessage';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { getTitleFont } from '#/domain/content/banners/getTitleFont';
import type { BannerParams } from '#/domain/content/banners/MarketingBanner';

/**
 * The width asked of the image service, so that a small card does not load a full-size picture.
 */
const HERO_BANNER_REQUEST_WIDTH = 800;

/** Under the title, so that it can be read on any picture. */
const VEILS = {
  light: [colorOfOpacity(Colors.Primary.white, 0.9), colorOfOpacity(Colors.Primary.white, 0)],
  dark: [colorOfOpacity(Colors.Primary.black, 0.7), colorOfOpacity(Colors.Primary.black, 0)],
};
/**
 * In fractions of the card. On a card 300 wide the veil is at full strength up to 90, fades out by
 * 186, and leaves the right part of the picture clear.
 */
const ACROSS = { start: { x: 0.3, y: 0.5 }, end: { x: 0.62, y: 0.5 } };

type Props = {
  title: string;
  titleParam?: BannerParams;
  titleFontType?: string;
  thumbnailUri?: string;
  onPress?: () => void;
};

/** A picture with its message in the calm left part. */
export function HeroBanner({ title, titleParam, titleFontType, thumbnailUri, onPress }: Props) {
  const t = useTranslation();
  // The second argument is the font used when the content names none that fits.
  const font = getTitleFont(titleFontType, 'H4BoldBlack');
  // Relies on font names ending in their colour: 'H4BoldBlack' gives false and so the light veil.
  const isOnDark = font.endsWith('White');

  // The general label is set only for an empty title, as otherwise the title itself is read out.
  // Without onPress the banner is disabled and serves as a plain picture.
  return (
    <PressableOpacity
      testID="HeroBanner"
      aria-label={title ? undefined : t('discover.banner.label')}
      inValue={0.8}
      disabled={!onPress}
      onPress={onPress}
      viewStyle={heroBannerStyles.card}
    >
      {thumbnailUri ? (
        <>
          <Image
            aria-hidden
            source={{ uri: capContentfulImageWidth(thumbnailUri, HERO_BANNER_REQUEST_WIDTH) }}
            resizeMode="cover"
            style={heroBannerStyles.image}
          />
          <SafeLinearGradient colors={VEILS[isOnDark ? 'dark' : 'light']} {...ACROSS} style={StyleSheet.absoluteFill} />
        </>
      ) : null}
      <View style={heroBannerStyles.texts}>
        <Text type={font} numberOfLines={4}>
          {formatMessage(title, titleParam)}
        </Text>
      </View>
    </PressableOpacity>
  );
}

/**
 * The image is positioned absolutely and so takes no room in the row; the text alone is laid out,
 * in a column 132 wide.
 */
const heroBannerStyles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    minWidth: 246,
    height: 120,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.ml,
    backgroundColor: Colors.Primary.white,
  },
  image: { ...StyleSheet.absoluteFill, width: '100%', height: 120 },
  texts: { width: 132, justifyContent: 'center', marginLeft: Spacings.M },
});
