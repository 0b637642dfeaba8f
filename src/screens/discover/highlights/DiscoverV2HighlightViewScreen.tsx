/*
 * Shows one highlight, found by the slug in the route: its picture, a card with its texts, and
 * links to go on. The highlight, its error and its loading state come from `useHighlight`, and
 * decide between an error page, a not-found page, a skeleton and the card. Links are opened
 * through one launcher, which the popup at the end of the page also receives.
 */
import { Image, ScrollView, View } from 'react-native';
import { DiscoverDetailTopBar } from '#/components/campaignPage/DiscoverDetailTopBar';
import { DetailedErrorPage } from '#/components/errorPages/DetailedErrorPage';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Markdown } from '#/designKit/markdown/Markdown';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';
import { ContentNotFound } from '../posts/ContentNotFound';
import { DiscoverIcon } from './DiscoverIcon';
import { gradientMapping } from './gradientMapping';
import { HighlightLoading } from './HighlightLoading';
import { useHighlight } from './useHighlights';

/**
 * Width divided by height: a screen 390 wide gets a picture about 273 high.
 */
const IMAGE_RATIO = 1.43;

/** One highlight over its picture, with up to two ways on. */
export function DiscoverV2HighlightViewScreen({ route }: ScreenProps<'DiscoverV2HighlightViewScreen'>) {
  // All hooks are called before the early returns below, since React needs the same hooks in the
  // same order on every render.
  const styles = useStyles();
  const launcher = useLaunchUrl();
  const menuItems = useStandardMenuItems();
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();
  const { highlight, isLoading, hasError, refetch } = useHighlight(route.params.slug);
  // An error takes over the page only when there is nothing to show; a highlight already at hand
  // stays visible if a later fetch fails.
  if (!highlight && hasError) return <DetailedErrorPage refetch={refetch} />;
  // Must come after the error check. A failed load also has no highlight and is no longer loading,
  // so in the other order it would be shown as missing content.
  if (!highlight && !isLoading) return <ContentNotFound />;

  // A way on needs both a link and a label. With a primary link but no primary text, for example,
  // only the secondary button remains. The formatter gives empty strings for missing values, so a
  // plain truth test is enough.
  const ways = highlight
    ? [
        { url: highlight.primaryCtaUrl, text: highlight.primaryCtaText, icon: highlight.primaryCtaIcon },
        { url: highlight.secondaryCtaUrl, text: highlight.secondaryCtaText, icon: highlight.secondaryCtaIcon },
      ].filter(({ url, text }) => url && text)
    : [];

  // While the highlight loads, the top bar and the image area are already in place and only the
  // card is a skeleton. The image area keeps its height and tinted background without a picture,
  // so the content below does not jump when one arrives. The picture is hidden from screen
  // readers, and the title carries the heading role. The menu and the popup stand outside the
  // scroll view, so they do not scroll with the content.
  return (
    <View style={styles.page}>
      <DiscoverDetailTopBar onPressBack={NavigationService.goBack} openMoreMenu={openMoreMenu} darkIcon />
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <View style={styles.image}>
          {highlight?.backgroundImage.uri ? (
            <Image aria-hidden source={highlight.backgroundImage} resizeMode="cover" style={styles.picture} />
          ) : null}
        </View>
        {highlight ? (
          <View style={styles.card}>
            <GradientIcon
              iconName={highlight.iconName}
              width={40}
              height={40}
              gradient={gradientMapping(highlight.gradient)}
            />
            <Text type="H2BoldBlack" role="heading" textAlign="center">
              {highlight.title}
            </Text>
            <Text type="BodyLightGrey700" textAlign="center">
              {highlight.description}
            </Text>
            {highlight.longDescription ? (
              <View style={styles.wide}>
                <Markdown>{highlight.longDescription}</Markdown>
              </View>
            ) : null}
            <View style={styles.ways}>
              {ways.map(({ url, text, icon }) => (
                <PressableOpacity key={url} onPress={launcher.onPressCta(url)} viewStyle={styles.way}>
                  <DiscoverIcon iconName={icon} />
                  <Text type="Label1MediumBlack" textAlign="center">
                    {text}
                  </Text>
                </PressableOpacity>
              ))}
            </View>
          </View>
        ) : (
          <HighlightLoading />
        )}
      </ScrollView>
      <MoreMenuModal isVisible={moreMenuIsVisible} onClose={closeMoreMenu} menuItems={menuItems} />
      <ExternalLinkPopup launcher={launcher} />
    </View>
  );
}

/**
 * Built from the screen's measurements, as the picture's height follows its width. The card's
 * negative top margin equals its corner radius, which pulls it up over the picture so that the
 * picture shows behind the rounded corners. `minHeight` lets longer texts stretch the card.
 */
const useStyles = createDynamicStyleSheet(({ width, selectOnScreenHeightSize }) => ({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  content: { flexGrow: 1, paddingBottom: Theme.bottomSpace + Spacings.M },
  image: { width, height: width / IMAGE_RATIO, backgroundColor: Colors.Supporting.selection },
  picture: { width: '100%', height: '100%' },
  card: {
    alignItems: 'center',
    gap: Spacings.SM,
    minHeight: selectOnScreenHeightSize({ LARGE: 375, MEDIUM: 300, SMALL: 300 }),
    marginTop: -Theme.borderRadius.xxl,
    padding: Spacings.L,
    borderTopLeftRadius: Theme.borderRadius.xxl,
    borderTopRightRadius: Theme.borderRadius.xxl,
    backgroundColor: Colors.Primary.white,
  },
  wide: { alignSelf: 'stretch' },
  ways: { flexDirection: 'row', justifyContent: 'center', gap: Spacings.XL, marginTop: Spacings.M },
  way: { width: 120, alignItems: 'center', gap: Spacings.S },
}));
