/*
 * Shows an exchange direction as flag, arrow, flag, with the currency codes beside the flags if
 * wanted. Screen readers get the whole row as one picture with a translated label, so the
 * direction is still announced when the codes are hidden.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FontType } from '#/designKit/typography/FontType';
import { Flag } from './Flag';
import './texts';

const FLAG_SIZE = 16;

interface CurrencyToCurrencyProps {
  fromCurrency: string;
  toCurrency: string;
  fontType?: FontType;
  /**
   * Also sets the room around the arrow, which is narrower without the codes.
   */
  showText?: boolean;
}

export function CurrencyToCurrency({
  fromCurrency,
  toCurrency,
  fontType = 'Label1LightBlack',
  showText = true,
}: CurrencyToCurrencyProps) {
  const t = useTranslation();
  // `accessible` joins the children into one element; otherwise the codes would be read one by
  // one.
  return (
    <View
      accessible
      role="img"
      aria-label={t('currencyPair.label', { from: fromCurrency, to: toCurrency })}
      style={styles.row}
    >
      <Flag currency={fromCurrency} size={FLAG_SIZE} />
      {showText && (
        <Text type={fontType} ml="XS">
          {fromCurrency}
        </Text>
      )}
      <View style={{ marginHorizontal: showText ? Spacings.S : Spacings.XS }}>
        <Icon name="arrow" size={16} />
      </View>
      <Flag currency={toCurrency} size={FLAG_SIZE} />
      {showText && (
        <Text type={fontType} ml="XS">
          {toCurrency}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
