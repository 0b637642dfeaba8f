/*
 * Shows one splash screen handed over in the route's parameters: a picture on top, a sheet of text
 * overlapping it, and a footer with an optional call to action and a way to decline. Declining
 * goes back. The call to action hands its link to a launcher, whose state also drives the popup
 * for external links.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { capContentfulImageWidth } from '#/core/content/capContentfulImageWidth';
import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';

/** Of the screen. The pictures are a little wider than high. */
const PICTURE_SHARE = { width: 0.95, height: 0.45 };
/**
 * Asks for twice the layout width, so a screen 390 points wide requests 780 pixels and the picture
 * stays sharp on dense displays.
 */
const REQUEST_SCALE = 2;
/**
 * Matches only at the start of the link and in either case; whatever does not match is treated as
 * a link within the app.
 */
const OUTSIDE = /^(https|mailto|tel):/i;

export function DashboardSplashScreen({ route }: ScreenProps<'DashboardSplash'>) {
  const t = useTranslation();
  const { width, height } = useDimensions();
  // The smaller share wins. On a 400 by 800 screen, 380 and 360 give 360; on 360 by 800, 342 and
  // 360 give 342. Tall screens are thus limited by their width, and short ones keep room for the
  // text.
  const pictureHeight = Math.round(Math.min(width * PICTURE_SHARE.width, height * PICTURE_SHARE.height));
  const launcher = useLaunchUrl();
  const { title, description, imageUri, cta } = route.params.splashScreen;

  // A link within the app closes this screen first, so that the new one does not open on top of
  // it. For an outside link this screen stays, as it is the one that draws the popup.
  function open(link: string) {
    // Whoever comes back from there expects the home screen.
    if (!OUTSIDE.test(link)) NavigationService.goBack();
    launcher.checkIfExternalUrl(link);
  }

  return (
    <View style={styles.page}>
      <View style={[styles.picture, { height: pictureHeight }]}>
        {imageUri && (
          <Image
            aria-hidden
            source={{ uri: capContentfulImageWidth(imageUri, Math.round(width) * REQUEST_SCALE) }}
            resizeMode="cover"
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
      <View style={styles.bar}>
        <TopNavBar isTransparent leftComponent={CloseButtonProps} />
      </View>
      <ScrollView style={styles.sheet} contentContainerStyle={styles.texts}>
        <Text type="H1BoldBlack" role="heading">
          {title}
        </Text>
        <Text type="BodyLightGrey700">{description}</Text>
      </ScrollView>
      <CtaFooter
        isBlurred={false}
        footerStyle={styles.footer}
        primaryBtn={cta && { label: cta.label, onPress: () => open(cta.link) }}
        tertiaryBtn={{ label: t('common.notNow'), onPress: NavigationService.goBack }}
      />
      <ExternalLinkPopup launcher={launcher} />
    </View>
  );
}

/**
 * The negative margin pulls the sheet up by its own corner radius, so the picture shows behind the
 * rounded corners instead of the page's white. The bar is taken out of the flow, so the picture
 * starts at the very top.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  picture: { overflow: 'hidden', backgroundColor: Colors.Supporting.selection },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  sheet: {
    flex: 1,
    marginTop: -Theme.borderRadius.xxl,
    borderTopLeftRadius: Theme.borderRadius.xxl,
    borderTopRightRadius: Theme.borderRadius.xxl,
    backgroundColor: Colors.Primary.white,
  },
  texts: { gap: Spacings.SM, paddingTop: Spacings.XL, paddingHorizontal: Spacings.L, paddingBottom: Spacings.M },
  footer: { position: 'relative' },
});
