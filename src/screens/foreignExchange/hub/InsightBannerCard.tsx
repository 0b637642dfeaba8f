/*
 * Loads the insight banners for the customer's locale and lays them out in a strip that scrolls
 * sideways. The kind of a banner selects its press handler, while its image and subtitle select
 * one of two faces. The handlers record the press before they open anything, and links go through
 * a launcher that is shared with the popup under the strip. A skeleton stands in during the first
 * load, and nothing is drawn when there are no banners.
 */
import './texts';
import { Image, StyleSheet, View } from 'react-native';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { FxInsightBannerKind } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { MoreInfoDrawer } from '#/designKit/scrollViewDrawer/MoreInfoDrawer';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { exchangeTaggings, fxTaggings } from '#/domain/fx/fxTaggings';
import type { FxInsightBannersQuery } from './hub.generated';
import { useFxInsightBannersQuery } from './hub.generated';

type InsightBanner = FxInsightBannersQuery['fxInsightBanners'][number];

/**
 * On a page 400 wide a banner takes 312, which leaves 88 for the padding, the gap and the edge of
 * the next one.
 */
const WIDTH_SHARE = 0.78;
/**
 * Shared by the skeleton and the banners, so that the swap from one to the other shifts the page
 * as little as possible. A banner with more content can still grow taller.
 */
const MIN_HEIGHT = 92;

function trackPromotion(slug: string) {
  Tagger.track(exchangeTaggings.EXCH_CLICK_ON_FX_PROMOTION_BANNER, {
    [EventTaggingAttributeName.IsClicked]: 'true',
    [EventTaggingAttributeName.Slug]: slug,
  });
}

/**
 * Without a slug there is no post to open, so the press is neither tracked nor followed by
 * navigation.
 */
function onPromotionBannerClick(slug: string) {
  if (!slug) return;
  trackPromotion(slug);
  Tagger.track(fxTaggings.fx_insight_banner);
  NavigationService.navigateWithParams(Routes.DiscoverFeatured, { featuredPostMetadata: { slug } });
}

export function InsightBannerCard() {
  const t = useTranslation();
  const launcher = useLaunchUrl();
  const { width } = useDimensions();
  const { data, loading } = useFxInsightBannersQuery({ variables: { locale: useLocale() } });
  const banners = data?.fxInsightBanners ?? [];
  // Late banners must not push down the cards that the customer reaches for.
  if (!data && loading) return <RectangleLoadingSkeleton width="100%" height={MIN_HEIGHT} borderRadius="xl" />;
  // A failed query ends here as well, since it leaves no data and is no longer loading. Both early
  // returns must stay below the hooks, which have to run in the same order on every render.
  if (banners.length === 0) return null;

  // Takes its slug from the translated texts, so the post can differ by language. The slug that
  // the press handler passes in is ignored.
  function onNavigateFxTdScreen() {
    const slug = t('accounts.fx.timedeposit.slug');
    trackPromotion(slug);
    NavigationService.navigateWithParams(Routes.DiscoverFeatured, {
      featuredPostMetadata: { slug },
      navAnimation: NavigationAnimation.FromSide,
    });
  }

  // For this kind the slug field holds the link itself. onPressCta returns a function, hence the
  // second pair of brackets that runs it.
  function onPressBannerLink(slug: string) {
    trackPromotion(slug);
    Tagger.track(fxTaggings.fx_insight_banner);
    launcher.onPressCta(slug)();
  }

  // Keyed by the banner kinds of the schema. A kind without an entry here would throw when its
  // banner is pressed.
  const handlers = { TIME_DEPOSIT: onNavigateFxTdScreen, LINK: onPressBannerLink, PROMOTION: onPromotionBannerClick };

  return (
    <View>
      <SidewaysScrollView style={styles.strip} contentContainerStyle={styles.banners}>
        {banners.map((banner) => {
          // The picture stands alone only if there is an image and no subtitle. An image with a
          // subtitle goes beside the text, and a banner without an image uses the text face with a
          // bundled picture.
          const Face = banner.imageUrl && !banner.subtitle ? BannerImage : BannerImageWithText;
          // The slug is also the React key, so two banners in one answer must not share it.
          return (
            <View key={banner.slug} style={[styles.banner, { width: width * WIDTH_SHARE }]}>
              <Face {...banner} onPress={() => handlers[banner.kind](banner.slug)} />
            </View>
          );
        })}
      </SidewaysScrollView>
      <ExternalLinkPopup launcher={launcher} />
    </View>
  );
}

type FaceProps = InsightBanner & { onPress: () => void };

/**
 * The picture carries the message, so the title becomes the label for screen readers. The info
 * button sits outside the pressable, which keeps a tap on the terms from opening the banner as
 * well.
 */
function BannerImage({ title, imageUrl, terms, onPress }: FaceProps) {
  const drawer = useIsVisible();
  return (
    <>
      <PressableOpacity aria-label={title} onPress={onPress}>
        <Image source={{ uri: imageUrl ?? undefined }} style={styles.picture} aria-hidden />
      </PressableOpacity>
      {terms ? (
        <View style={styles.info}>
          <InfoButton color={Colors.Primary.white} onPress={drawer.show} />
          <MoreInfoDrawer isVisible={drawer.isVisible} onDismiss={drawer.hide} title={title} infoText={terms} />
        </View>
      ) : null}
    </>
  );
}

/**
 * Its title and subtitle are readable text, so the pressable needs no label of its own. The
 * fallback picture depends only on the kind and is used when imageUrl is missing or empty.
 */
function BannerImageWithText({ kind, title, subtitle, imageUrl, onPress }: FaceProps) {
  const fallback = kind === FxInsightBannerKind.TimeDeposit ? 'timeDepositBanner' : 'promotions';
  return (
    <PressableOpacity onPress={onPress}>
      <View style={styles.face}>
        <Image source={imageUrl ? { uri: imageUrl } : getImage(fallback)} style={styles.image} aria-hidden />
        <View style={styles.words}>
          <Text type="H4BoldBlack">{title}</Text>
          <Text type="Label2LightBlack">{subtitle}</Text>
        </View>
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  // From edge to edge of the page, whose cards have a margin.
  strip: { marginHorizontal: -Spacings.M },
  banners: { gap: Spacings.S, paddingHorizontal: Spacings.M },
  banner: {
    minHeight: MIN_HEIGHT,
    justifyContent: 'center',
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.selection,
    overflow: 'hidden',
  },
  face: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, padding: Spacings.M },
  image: { width: 56, height: 56 },
  picture: { width: '100%', aspectRatio: 3 },
  info: { position: 'absolute', top: Spacings.SM, right: Spacings.SM },
  words: { flex: 1 },
});
