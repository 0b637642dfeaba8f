/*
 * Presents investing to a customer who has not applied yet and starts the application from a
 * footer button. The page is a scrolling gradient beneath a floating bar that has two looks, a
 * transparent one and one with the logo. The store supplies the account status for the menu and
 * the loading flag for the button, while a failed start comes back as a rejected promise and is
 * shown as an alert. The drawer, the menu and the alert are mounted beside the scroll view and
 * opened through their hooks.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { AnimatedTopNavBar } from '#/designKit/animatedTopNavBar/AnimatedTopNavBar';
import { AnimatedTopNavBarAwareScrollView } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarAwareScrollView';
import { AnimatedTopNavBarController } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarController';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { describeRefusal } from '../describeRefusal';
import { useSignupSplashMoreMenu } from '../signupMenus';
import {
  EligibilityDrawer,
  FeatureCard,
  GRADIENT_COLORS,
  HeroSection,
  INVEST_LOGO_SOURCE,
  STICKY_TOP_NAV_BAR_GRADIENT_COLORS,
  STICKY_TOP_NAV_BAR_GRADIENT_END,
  STICKY_TOP_NAV_BAR_GRADIENT_START,
  TOP_NAV_STATIC_TRIGGERS,
} from './introViews';
import { startApplication } from './startApplication';
import './texts';

/**
 * Each name completes two text keys: fees leads to investments.onboarding.intro.feature.fees.title
 * and the matching body. The const assertion keeps the names literal so that those keys can be
 * type checked, and a new feature needs both texts.
 */
const FEATURES = [
  { name: 'small', image: 'createdGoal' },
  { name: 'one', image: 'investmentsInvestments' },
  { name: 'fees', image: 'promotions' },
] as const;

/** What investing here is like, and the way into the application. */
export function InvestmentsSignupIntroScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { accountStatus, signup } = useTypedSelector((state) => state.investments);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const eligibility = useIsVisible();
  // The footer reports its height through onLayout, and the scroll content adds that height to its
  // bottom padding. Without it the risk warning, which comes last, could end up behind the button.
  const footer = useComponentLayout();
  // A floating bar takes no room in the layout, so the content has to start lower by the height of
  // the bar.
  const paddingTop = Theme.useNavBarHeight();

  // The opener goes into both bars, but the modal is mounted once, at the end of the page.
  const { showMoreMenu, moreMenuModalComponent } = useSignupSplashMoreMenu(accountStatus);
  // Shared by both bars, so the back and menu buttons stay the same when one bar gives way to the
  // other.
  const bar = { leftComponent: BackButtonProps, rightComponent: { icon: 'moreHz', onPress: showMoreMenu } } as const;

  // The two halves behind the scroll view have the first and last colours of the gradient, so what
  // shows beyond either end of the content matches the edge next to it.
  return (
    <View style={styles.page}>
      <View style={StyleSheet.absoluteFill}>
        <View style={[styles.half, { backgroundColor: GRADIENT_COLORS[0] }]} />
        <View style={[styles.half, { backgroundColor: GRADIENT_COLORS[2] }]} />
      </View>
      <AnimatedTopNavBarController isTopNavBarFloating staticTriggers={TOP_NAV_STATIC_TRIGGERS}>
        <AnimatedTopNavBar order={0} isTransparent theme="light" {...bar} />
        <AnimatedTopNavBar
          order={1}
          theme="light"
          {...bar}
          centerComponent={<Image aria-hidden source={INVEST_LOGO_SOURCE} resizeMode="contain" style={styles.logo} />}
          headerBackgroundView={
            <SafeLinearGradient
              colors={STICKY_TOP_NAV_BAR_GRADIENT_COLORS}
              start={STICKY_TOP_NAV_BAR_GRADIENT_START}
              end={STICKY_TOP_NAV_BAR_GRADIENT_END}
              style={StyleSheet.absoluteFill}
            />
          }
        />
        <AnimatedTopNavBarAwareScrollView>
          <SafeLinearGradient
            colors={GRADIENT_COLORS}
            style={[styles.content, { paddingTop, paddingBottom: footer.height + Spacings.L }]}
          >
            <HeroSection onEligibilityPress={eligibility.show} />
            {FEATURES.map(({ name, image }) => (
              <FeatureCard
                key={name}
                image={image}
                title={t(`investments.onboarding.intro.feature.${name}.title`)}
                body={t(`investments.onboarding.intro.feature.${name}.body`)}
              />
            ))}
            <Text type="Label2LightBlack" textAlign="center">
              {t('investments.onboarding.intro.risk')}
            </Text>
          </SafeLinearGradient>
        </AnimatedTopNavBarAwareScrollView>
      </AnimatedTopNavBarController>
      <CtaFooter
        onLayout={footer.onLayout}
        primaryBtn={{
          label: t('investments.onboarding.intro.cta.start'),
          isLoading: signup.isLoading,
          // The thunk rejects when the form can't be prepared, and the catch turns that into an
          // alert. A press while a start is already loading resolves at once and does nothing.
          onPress: () => void dispatch(startApplication()).catch((error) => openErrorAlert(describeRefusal(t, error))),
        }}
      />
      <EligibilityDrawer isVisible={eligibility.isVisible} onDismiss={eligibility.hide} />
      {moreMenuModalComponent}
      {errorAlert}
    </View>
  );
}

/**
 * The logo in the bar is 96 by 32, the same three to one shape as the large logo in the hero.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  half: { flex: 1 },
  logo: { height: 32, width: 96 },
  content: { gap: Spacings.L, paddingHorizontal: Spacings.L },
});
