/*
 * Draws a card that invites the customer to split more purchases, with an icon, a sentence naming
 * the total amount and a button. It takes the total as given and leaves to the caller both when
 * the card appears and what the button does.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { amountWithCurrency } from '#/components/numbers/money';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';

type Props = { totalTransactionAmount: number; currency: CurrencyCode; onPress: () => void };

export function SplitAnotherPurchasePrompt({ totalTransactionAmount, currency, onPress }: Props) {
  const t = useTranslation();
  // Scaled once and used for width and height, so the icon stays square.
  const side = useDimensions().getResponsiveValue(32);
  // The translation receives a finished string with its currency, so each language can place the
  // amount anywhere in its sentence.
  const amount = amountWithCurrency(totalTransactionAmount, currency);
  return (
    <View style={styles.card}>
      <GradientIcon iconName="creditLimitIncrease" gradient={Gradients.Main.S2BluePurple} width={side} height={side} />
      <View style={styles.text}>
        <Text type="Label2LightBlack">{t('lending.splitPurchaseSuccessful.prompt.description', { amount })}</Text>
      </View>
      <Button size="SM" label={t('lending.splitPurchaseSuccessful.prompt.explore')} onPress={onPress} />
    </View>
  );
}

/**
 * The text takes the width left over by the icon and the button, so longer wording wraps instead
 * of pushing the button out of the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Primary.white,
  },
  text: { flex: 1 },
});
