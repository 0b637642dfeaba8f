/*
 * Welcomes a new customer, then shows the account number, the card and any credit limit.
 * usePostOnboardingBase supplies the account's data and the button's action, while
 * usePostOnboardingAnimation supplies the shared values that the animated styles read. The welcome
 * and the facts occupy the same place, so one fades as the other comes in. When the animation hook
 * calls back, hasEntered turns true, which brings in the button and permits the chat message.
 * Mounting marks the page as shown, and unmounting wipes the account's data from the store.
 */
import './texts';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { amountWithCurrency } from '#/components/numbers/money';
import { DarkPage } from '#/components/waitingScreen/DarkPage';
import { AccountApplicationStatus } from '#/core/graphql/schema.generated';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Gradients } from '#/designKit/colors/Gradients';
import { KivLogo } from '#/designKit/logo/KivLogo';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { CreditOnboardingChatMessageBox } from '#/domain/onboarding/success/CreditOnboardingChatMessageBox';
import { getCreditTooltip } from './getCreditTooltip';
import { onboardingSuccessScreenMounted, onboardingSuccessScreenUnmount } from './successActions';
import { usePostOnboardingAnimation } from './usePostOnboardingAnimation';
import { usePostOnboardingBase } from './usePostOnboardingBase';

/**
 * Width divided by height: a card 256 wide is about 161 high.
 */
const CARD_RATIO = 1.586;

export function OnboardingSuccessScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const account = usePostOnboardingBase();
  // A customer without a nickname gets an empty string, so the welcome still has a value to fill
  // in.
  const nickname = useTypedSelector(({ customer }) => customer.nickname) ?? '';
  // On a small screen the card is 152 wide and so about 96 high, which leaves more room for the
  // facts below it.
  const cardWidth = useDimensions().selectOnScreenHeightSize({ LARGE: 256, MEDIUM: 216, SMALL: 152 });
  // Goes from false to true once and is never set back, so the button stays after it has appeared.
  const [hasEntered, setHasEntered] = useState(false);
  const motion = usePostOnboardingAnimation(() => setHasEntered(true), false);
  const { animatedCard, animatedContent, animatedBackground, animatedContentTranslateY } = motion;
  const { animatedWelcomeOpacity, animatedWelcomeTranslateY } = motion;
  useBackHandler();

  // The cleanup clears data that this page displays, so it has to wait for the unmount; run
  // earlier, it would empty the rows in front of the customer.
  useEffect(() => {
    void dispatch(onboardingSuccessScreenMounted());
    return () => dispatch(onboardingSuccessScreenUnmount());
  }, [dispatch]);

  // The shared values are read inside the style functions, so the styles follow them without
  // rendering the component again.
  const background = useAnimatedStyle(() => ({ opacity: animatedBackground.get() }));
  // The card rises while it fades in and straightens. At 0.1 it is half visible, 148 below its
  // place and turned by about -20 degrees. It is opaque from 0.2 and in place from 0.45, and after
  // that only the turn from -8 to -4 degrees is left.
  const card = useAnimatedStyle(() => ({
    opacity: interpolate(animatedCard.get(), [0, 0.2, 1], [0, 1, 1]),
    transform: [
      { translateY: interpolate(animatedCard.get(), [0, 0.25, 0.45, 1], [220, 40, 0, 0]) },
      { rotate: `${interpolate(animatedCard.get(), [0, 0.45, 1], [-24, -8, -4])}deg` },
    ],
  }));
  // The two values are multiplied: with the welcome at 1 and the content at 0.25 the welcome shows
  // at 0.75, and once the content reaches 1 it is gone whatever its own value says.
  const welcome = useAnimatedStyle(() => ({
    // After a stall the welcome may be late, and must not lie over the content.
    opacity: animatedWelcomeOpacity.get() * (1 - animatedContent.get()),
    transform: [{ translateY: animatedWelcomeTranslateY.get() }],
  }));
  // The content is laid out from the first render and is merely transparent, so fading it in does
  // not push other elements about.
  const content = useAnimatedStyle(() => ({
    opacity: animatedContent.get(),
    transform: [{ translateY: animatedContentTranslateY.get() }],
  }));

  // Any status but Accepted, null included, hides both the credit limit and the chat message.
  const hasCredit = account.creditStatus === AccountApplicationStatus.Accepted;
  const tooltip = getCreditTooltip(t, account);
  // Rows with an empty value are filtered out, so the credit limit goes when hasCredit is false.
  // The card row has a fallback instead: an empty card number slices to an empty string, and the
  // text for a card being made takes its place. Otherwise the last nine characters are shown,
  // which for a number in groups of four, such as 0000 1111 2222 3333, gives 2222 3333.
  const facts = [
    { label: t('postOnboarding.successScreen.accountNumber'), value: account.accountNumber },
    {
      label: t('postOnboarding.successScreen.card'),
      value: account.cardNumber.slice(-9) || t('postOnboarding.successScreen.cardOnItsWay'),
    },
    {
      label: t('postOnboarding.successScreen.creditLimit'),
      value: hasCredit && amountWithCurrency(account.creditLimit, 'HKD'),
    },
  ].filter(({ value }) => value);

  // The button is left out until hasEntered, so the page cannot be left through it during the
  // animation. The card and the welcome are hidden from screen readers, which find the title as
  // the heading.
  return (
    <DarkPage
      background={
        <Animated.View style={[StyleSheet.absoluteFill, background]}>
          <SafeLinearGradient useAngle angle={165} colors={Gradients.Main.BrandDebit} style={StyleSheet.absoluteFill} />
        </Animated.View>
      }
      primaryBtn={hasEntered ? { label: t('common.cta.continue'), onPress: account.onPressDone } : undefined}
    >
      <Animated.View style={[styles.card, { width: cardWidth }, card]}>
        <Image aria-hidden source={getImage('kivCardBackground')} style={styles.face} />
        <KivLogo aria-hidden style={styles.logo} />
      </Animated.View>
      <View style={styles.body}>
        <Animated.View aria-hidden style={[styles.welcome, welcome]}>
          <Text type="H1BoldWhite" textAlign="center">
            {t('postOnboarding.successScreen.welcome', { nickname })}
          </Text>
        </Animated.View>
        <Animated.View style={content}>
          <Text type="H2BoldWhite" role="heading" textAlign="center">
            {t('postOnboarding.successScreen.title')}
          </Text>
          <Text type="BodyLightWhite" textAlign="center" mt="XS" mb="L">
            {t('postOnboarding.successScreen.description')}
          </Text>
          <View style={styles.facts}>
            {facts.map(({ label, value }) => (
              <View key={label} style={styles.fact}>
                <Text type="Label1LightWhite">{label}</Text>
                <Text type="H4BoldWhite" hasTabularFigures>
                  {value}
                </Text>
              </View>
            ))}
            {tooltip && <Text type="Label2LightWhite">{tooltip}</Text>}
          </View>
          <CreditOnboardingChatMessageBox isVisible={hasEntered && hasCredit} />
        </Animated.View>
      </View>
    </DarkPage>
  );
}

/**
 * The welcome is positioned absolutely within the body and takes up no room, so the content starts
 * at the top of the body and the two overlap.
 */
const styles = StyleSheet.create({
  card: { aspectRatio: CARD_RATIO, marginTop: 2 * Spacings.XL, marginBottom: Spacings.XXL },
  // The edge keeps the card apart from a background of much the same colours.
  face: {
    width: '100%',
    height: '100%',
    borderWidth: 1,
    borderColor: colorOfOpacity(Colors.Primary.white, 0.25),
    borderRadius: Theme.borderRadius.l,
  },
  logo: { position: 'absolute', top: Spacings.M, left: Spacings.M, width: 44, height: 24 },
  body: { alignSelf: 'stretch', marginHorizontal: Spacings.L },
  welcome: { position: 'absolute', top: Spacings.XL, right: 0, left: 0 },
  facts: {
    gap: Spacings.SM,
    padding: Spacings.ML,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: colorOfOpacity(Colors.Primary.black, 0.3),
  },
  fact: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: Spacings.S },
});
