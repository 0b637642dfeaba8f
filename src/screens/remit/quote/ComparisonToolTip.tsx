/*
 * Renders a pressable card that tells the customer how much they save, with a chevron to hint at
 * more behind it. The caller supplies the saving, its currency and the press handler; the card
 * neither compares prices nor decides whether it should appear.
 */
import '#/domain/fx/flow/texts';
import { StyleSheet, View } from 'react-native';
import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { savingValue: number; currency: string; onPressPriceCompare: () => void };

const COLOR = Colors.MoneyInCategories.Zephyr;

export function ComparisonToolTip({ savingValue, currency, onPressPriceCompare }: Props) {
  const t = useTranslation();
  // An element and not a string, so that the amount keeps its own bold style inside the translated
  // sentence, wherever each language places it.
  const amountSaved = <Text type="Label1BoldZephyr">{amountWithCurrency(savingValue, currency)}</Text>;

  return (
    <Card disableShadow px="M" py="M" onPress={onPressPriceCompare}>
      <View style={styles.row}>
        <Icon name="Remit" size={25} color={COLOR} />
        <View style={styles.text}>
          <Text type="Label1LightZephyr">
            {translateWithJsx(t('payment.priceComparison.card.label'), { amountSaved })}
          </Text>
        </View>
        <Icon name="chevronForward" size={20} color={COLOR} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  text: { flex: 1 },
});
