/*
 * Draws the banner that invites the customer to get a credit account: a message and a button on
 * the left, a tilted card with a soft shadow on the right. The button leads to the account
 * creation screen. The picture is hidden from screen readers, since the text carries the message.
 */
import './texts';
import { Image, StyleSheet, View } from 'react-native';
import { RadialGradient } from '#/components/gradientShapes/RadialGradient';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Gradient } from '#/designKit/card/Gradient';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { navigateToCreditAccountCreationScreen } from '#/domain/credit/navigation/accountNavigation';

/**
 * Shared by the card and by the box around it, so the shadow's offsets can be worked out from the
 * same numbers.
 */
const CARD = { width: 160, height: 100 };
/**
 * The size of the shadow after it is flattened. The gradient itself is drawn as a circle with half
 * this width as its radius, 92.
 */
const SHADOW = { width: 184, height: 61 };

export function ApplyForCreditCard() {
  const t = useTranslation();
  return (
    <View style={styles.banner}>
      <View style={styles.texts}>
        <Text type="H4BoldBlack" mb="SM">
          {t('lending.hub.header.productInfo.credit.message')}
        </Text>
        <Button
          size="SM"
          label={t('lending.hub.header.button.learnMore')}
          onPress={navigateToCreditAccountCreationScreen}
        />
      </View>
      <View aria-hidden style={styles.picture}>
        <View style={styles.shadow}>
          <RadialGradient color={Colors.Accounts.borrow} radius={SHADOW.width / 2} stopOpacities={[0.4, 0]} />
        </View>
        <Gradient gradient={Gradients.Main.Credit} style={styles.card}>
          <Image source={getImage('kivLogoWhiteBlue')} resizeMode="contain" style={styles.logo} />
        </Gradient>
      </View>
    </View>
  );
}

/**
 * The shadow is a circle squashed into an ellipse: scaleY is 61 / 184, about 0.33. Left is (160 -
 * 184) / 2 = -12, which centres it under the card, and top is 100 - 92 = 8, which puts its middle
 * at 100, the card's lower edge. Scaling works from the middle, so that point stays put.
 */
const styles = StyleSheet.create({
  banner: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    overflow: 'hidden',
    padding: Spacings.ML,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  texts: { flex: 1, alignItems: 'flex-start' },
  // The card slides in from the edge, which leaves the text room on a narrow phone.
  picture: { ...CARD, marginRight: -Spacings.XXL },
  logo: { width: 56, height: 32 },
  card: {
    ...CARD,
    overflow: 'hidden',
    padding: Spacings.S,
    borderRadius: Theme.borderRadius.m,
    transform: [{ rotate: '-6deg' }],
  },
  shadow: {
    position: 'absolute',
    left: (CARD.width - SHADOW.width) / 2,
    top: CARD.height - SHADOW.width / 2,
    transform: [{ scaleY: SHADOW.height / SHADOW.width }],
  },
});
