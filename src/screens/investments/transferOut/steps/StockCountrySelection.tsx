/*
 * Lets the customer pick the market to transfer stocks from, with one card for each entry in
 * `markets`. The caller counts the stocks and receives the chosen country through `onSelect`;
 * nothing is stored here.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import type { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';

type Market = {
  country: InvestmentExchangeCountryCode;
  /**
   * Zero disables the card, so `onSelect` is not called for a market with nothing to transfer.
   */
  stockCount: number;
  /** There are some, but of none a whole board lot. */
  hasOddLots: boolean;
};
type Props = { markets: readonly Market[]; onSelect: (country: InvestmentExchangeCountryCode) => void };

export function StockCountrySelection({ markets, onSelect }: Props) {
  const t = useTranslation();

  // A count of 3 shows the count and a chevron. A count of 0 shows the text for odd lots if
  // `hasOddLots` is set, otherwise the one for no stocks, and no chevron. With a count above 0,
  // `hasOddLots` is not looked at. The country is both the React key and the end of a text key, so
  // each may appear once and needs its own text.
  return (
    <UserInputTemplate title={t('investments.stockTransferFlow.country.title')}>
      <View style={styles.cards}>
        {markets.map(({ country, stockCount, hasOddLots }) => (
          <Card
            key={country}
            disableShadow
            borderColor={Colors.Supporting.grey200}
            px="M"
            py="M"
            disabled={stockCount === 0}
            onPress={() => onSelect(country)}
          >
            <View style={styles.card}>
              <View style={styles.texts}>
                <Text type="H4MediumBlack">{t(`investments.stockTransferFlow.country.${country}`)}</Text>
                <Text type="Label1LightGrey700">
                  {stockCount > 0
                    ? t('investments.stockTransferFlow.country.count', { count: stockCount })
                    : t(
                        hasOddLots
                          ? 'investments.stockTransferFlow.country.oddLots'
                          : 'investments.stockTransferFlow.country.none',
                      )}
                </Text>
              </View>
              {stockCount > 0 && <Icon name="chevronForward" size={20} color={Colors.Supporting.grey700} />}
            </View>
          </Card>
        ))}
      </View>
    </UserInputTemplate>
  );
}

/**
 * `texts` fills the card's width, which keeps the chevron at the far end.
 */
const styles = StyleSheet.create({
  cards: { gap: Spacings.M, marginHorizontal: Spacings.L },
  card: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  texts: { flex: 1 },
});
