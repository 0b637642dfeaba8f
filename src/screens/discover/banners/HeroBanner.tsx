import { Image, StyleSheet, View } from 'react-native';
import { capContentfulImageWidth } from '#/core/content/capContentfulImageWidth';
import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { CrossSellBannerLocation } from '#/core/graphql/schema.generated';
import { formatMessage } from '#/core/texts/formatMessage';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useBannerPress } from './useBannerPress';
import { usePromotionBanner } from './usePromotionBanner';

const HERO_BANNER_REQUEST_WIDTH = 800;

/** The dashboard's promotion: another one at each login. */
export function HeroBanner() {
  const launcher = useLaunchUrl();
  const { banner } = usePromotionBanner();
  const item = banner?.ctaLink ? { ...banner, onPress: launcher.onPressCta(banner.ctaLink) } : banner;
  const onPress = useBannerPress(item, CrossSellBannerLocation.Dashboard);
  if (!banner) return null;

  const picture = banner.thumbnailUri ?? banner.backgroundUri;

  return (
    <>
      <PressableOpacity
        testID="HeroBanner"
        inValue={0.8}
        disabled={!onPress}
        onPress={onPress}
        viewStyle={heroBannerStyles.card}
      >
        <View style={heroBannerStyles.texts}>
          <Text type="Label1MediumBlack" numberOfLines={3}>
            {formatMessage(banner.title ?? '', banner.titleParams)}
          </Text>
          <Text type="Label1MediumBrand">{banner.ctaText}</Text>
        </View>
        {picture ? (
          <Image
            aria-hidden
            source={{ uri: capContentfulImageWidth(picture, HERO_BANNER_REQUEST_WIDTH) }}
            style={[heroBannerStyles.image, { backgroundColor: banner.backgroundColour }]}
          />
        ) : null}
      </PressableOpacity>
      <ExternalLinkPopup launcher={launcher} />
    </>
  );
}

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
  texts: { flex: 1, minWidth: 132, justifyContent: 'center', gap: Spacings.S, paddingHorizontal: Spacings.M },
  image: { width: 112, height: 120 },
});
