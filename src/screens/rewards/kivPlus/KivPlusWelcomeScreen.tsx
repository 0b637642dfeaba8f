/*
 * Shows a full-page greeting with an illustration, two texts and one button that leads on to the
 * benefits page. The illustration is sized from the window, the texts scroll, and the button stays
 * below them in the footer.
 */
import './texts';
import { ScrollView, StyleSheet } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { KivPlusBaseBackground } from '#/designKit/animatedBackground/KivPlusBaseBackground';
import { AnimatedIllustration } from '#/designKit/emptyState/Illustration';
import { ThemedGround } from '#/designKit/styleThemes/ThemedGround';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';

const ANIMATION_WIDTH = 0.8;
/**
 * Height divided by width. The illustration must keep this ratio at any size: a 400-wide window
 * gives a width of 320 and a height of 320 * 196 / 256 = 245.
 */
const ANIMATION_RATIO = 196 / 256;

/** Greets a customer whose plan has begun. */
export function KivPlusWelcomeScreen() {
  const t = useTranslation();
  // Read through a hook in render, not once at load, so the size can follow a change of the
  // window.
  const width = useDimensions().width * ANIMATION_WIDTH;

  return (
    <ThemedGround theme="kivPlus" style={styles.page}>
      <KivPlusBaseBackground />
      <TopNavBar isTransparent theme="light" leftComponent={CloseButtonProps} />
      <ScrollView tabIndex={0} contentContainerStyle={styles.information}>
        <AnimatedIllustration imageType="kivPlusWelcome" style={{ width, height: width * ANIMATION_RATIO }} />
        <Text type="H1BoldWhite" role="heading" textAlign="center" mt="L">
          {t('accounts.kivPlus.welcome.title')}
        </Text>
        <Text type="BodyLightWhite" textAlign="center" mt="S">
          {t('accounts.kivPlus.welcome.description')}
        </Text>
      </ScrollView>
      <CtaFooter
        isBlurred={false}
        footerStyle={styles.footer}
        primaryBtn={{
          label: t('accounts.kivPlus.welcome.cta'),
          // Replaces the greeting instead of stacking on it, so that closing the benefits page
          // does not lead back here. The entry point tells that page where the customer came from.
          onPress: () => NavigationService.replace(Routes.KivPlusBenefitScreen, { entryPoint: 'Welcome' }),
        }}
      />
    </ThemedGround>
  );
}

/**
 * flexGrow lets the scroll content fill the page when it is short and still grow past it when the
 * texts are long.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  information: { flexGrow: 1, alignItems: 'center', paddingTop: Spacings.XXL, paddingHorizontal: Spacings.L },
  footer: { position: 'relative' },
});
