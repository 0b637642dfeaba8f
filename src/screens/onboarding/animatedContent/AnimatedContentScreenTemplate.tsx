/*
 * Lays out a page with a picture and titles on top, a white sheet of feature lines below and a
 * button at the foot. The wording arrives as text keys in content and is translated here. Pressing
 * a line with an explanation fills the one drawer that all lines share, through useInfoDrawer. The
 * menu button in the top bar opens the flow menu, whose overlays are rendered last.
 */
import { Image, StyleSheet, View } from 'react-native';
import { FloatingPicture } from '#/components/waitingScreen/FloatingPicture';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Gradients } from '#/designKit/colors/Gradients';
import { MoreInfoDrawer } from '#/designKit/scrollViewDrawer/MoreInfoDrawer';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { Entering } from '#/designKit/userInputTemplate/Entering';
import { useFlowMenu } from '../flow/useFlowMenu';
import { AnimatedContentFeatureLine } from './AnimatedContentFeatureLine';
import type { AnimatedContent } from './useAnimatedContentScreen';
import { useInfoDrawer } from './useInfoDrawer';

const TITLE_ICON_SIZE = 126;
/**
 * The last two colours share one hue and differ only in opacity, so the fade between them doesn't
 * pass through another colour.
 */
const BRAND_FADE = [
  Colors.Primary.transparent,
  colorOfOpacity(Colors.Primary.brand, 0),
  colorOfOpacity(Colors.Primary.brand, 0.4),
] as const;

type Props = { content: AnimatedContent; primaryBtn: ButtonRecord };

/** Says what comes next, as a short list on a white sheet. */
export function AnimatedContentScreenTemplate({ content, primaryBtn }: Props) {
  const t = useTranslation();
  const { selectOnScreenHeightSize: select, getResponsiveValue } = useDimensions();
  const { openMenu, overlays } = useFlowMenu();
  // What remains in info is the title, infoText and visibility, which are spread into
  // MoreInfoDrawer; renaming a field in the hook would therefore change the drawer's props.
  const { show, hide, ...info } = useInfoDrawer();

  const sheetSpacing = {
    paddingTop: select({ LARGE: 42, MEDIUM: 42, SMALL: 24 }),
    paddingHorizontal: getResponsiveValue(40),
    paddingBottom: getResponsiveValue(14, 'height'),
  };

  // The titles enter at position 0 and the lines follow from 1, so four lines take positions 1 to
  // 4. The text key doubles as the React key, so a text may appear only once in the list. A line
  // without an explanation gets an undefined infoDrawer and can't be pressed, although show is
  // passed to each line. The floating picture appears on large screens only.
  return (
    <View style={styles.page}>
      <View style={styles.top}>
        <Image aria-hidden source={getImage(content.background)} style={styles.background} />
        <SafeLinearGradient colors={BRAND_FADE} style={StyleSheet.absoluteFill} />
        <TopNavBar isTransparent theme="light" rightComponent={{ icon: 'moreHz', onPress: openMenu }} />
        <Entering position={0} style={[styles.titles, { marginBottom: select({ LARGE: 72, MEDIUM: 64, SMALL: 32 }) }]}>
          {select({ LARGE: true, MEDIUM: false, SMALL: false }) && (
            <FloatingPicture picture={content.icon} size={TITLE_ICON_SIZE} />
          )}
          <Text type="Label1MediumWhite" textAlign="center">
            {t(content.eyebrow)}
          </Text>
          <Text type="H2BoldWhite" role="heading" textAlign="center">
            {t(content.title)}
          </Text>
        </Entering>
      </View>
      <View style={[styles.sheet, sheetSpacing]}>
        {content.lines.map(({ iconName, text, info: why }, index) => (
          <Entering key={text} position={index + 1}>
            <AnimatedContentFeatureLine
              iconName={iconName}
              text={t(text)}
              gradient={Gradients.Main.BrandDebit}
              infoDrawer={why && { title: t(text), description: t(why) }}
              onShowInfoDrawer={show}
            />
          </Entering>
        ))}
      </View>
      <CtaFooter primaryBtn={primaryBtn} isBlurred={false} footerStyle={styles.footer} />
      <MoreInfoDrawer {...info} onDismiss={hide} />
      {overlays}
    </View>
  );
}

/**
 * The negative margin pulls the sheet up over the picture by exactly its corner radius, so the
 * picture shows behind the rounded corners. Change both together. Clipping at the top area keeps
 * the 812-high background from spilling out of it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Primary.black },
  background: { position: 'absolute', top: 0, width: '100%', height: 812 },
  top: { flex: 1, overflow: 'hidden', marginBottom: -Theme.borderRadius.xl },
  titles: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacings.L, marginHorizontal: Spacings.L },
  sheet: {
    borderTopLeftRadius: Theme.borderRadius.xl,
    borderTopRightRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  footer: { position: 'relative', backgroundColor: Colors.Primary.white },
});
