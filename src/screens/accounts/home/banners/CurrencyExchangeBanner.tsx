/*
 * Shows a pressable card that advertises the interest rate on foreign currencies, with their flags
 * beside the subtitle. It fetches nothing: rate, currencies and press handler come in as props.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { floatToPercentage } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { FlagsPreview } from '../FlagsPreview';

/**
 * The same three fields as the `offer` of useCurrencyExchangeBanner, which leaves the offer
 * undefined when the rate is null, so the title has a number to format.
 */
type Props = { rate: number; currencies: readonly string[]; onPress: () => void };

export function CurrencyExchangeBanner({ rate, currencies, onPress }: Props) {
  const t = useTranslation();
  return (
    <Card disableShadow onPress={onPress} px="ML" py="ML">
      <Text type="H4BoldBlack">{t('accounts.banner.currencyExchange.title', { rate: floatToPercentage(rate) })}</Text>
      <View style={styles.row}>
        <FlagsPreview currencies={currencies} flagSize={28} />
        <Text type="Label1MediumBrand">{t('accounts.banner.currencyExchange.subtitle')}</Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: Spacings.SM },
});
