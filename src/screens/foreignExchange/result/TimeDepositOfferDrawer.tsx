import './texts';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { floatToPercentage } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { ExchangeOffer } from './useExchangeOffers';

const ICON_SIZE = 22;
const CHEVRON_ICON_SIZE = 16;

type Props = {
  isVisible: boolean;
  hide: () => void;
  currency: string;
  items: readonly ExchangeOffer[];
  onSelectProduct: (offer: ExchangeOffer) => void;
};

export function TimeDepositOfferDrawer({ isVisible, hide, currency, items, onSelectProduct }: Props) {
  const t = useTranslation();
  return (
    <ScrollViewDrawer
      title={t('accounts.fx.td.offerDrawer.title')}
      isVisible={isVisible}
      onDismiss={hide}
      contentContainerStyle={styles.body}
    >
      <Text type="BodyLightGrey700" textAlign="center">
        {t('accounts.fx.td.offerDrawer.description', { currency })}
      </Text>
      <TimeDepositOfferList items={items} onPress={onSelectProduct} />
    </ScrollViewDrawer>
  );
}

function TimeDepositOfferList({ items, onPress }: Pick<Props, 'items'> & { onPress: Props['onSelectProduct'] }) {
  const t = useTranslation();
  return items.map((offer) => {
    const { tenor, interestRate, interestAmount, currencyCode } = offer.terms;
    return (
      <PressableOpacity key={offer.productId} viewStyle={styles.entry} onPress={() => onPress(offer)}>
        <View style={styles.icon}>
          <Icon name="timeDeposit" size={ICON_SIZE} color={Colors.Primary.brand} />
        </View>
        <View style={styles.text}>
          <Text type="H4MediumBlack">
            {t('accounts.fx.td.offerDrawer.entry', { days: tenor, rate: floatToPercentage(interestRate) })}
          </Text>
          <Text type="Label1LightGrey700">
            {t('accounts.fx.td.offerDrawer.earning', { amount: amountWithCurrency(interestAmount, currencyCode) })}
          </Text>
        </View>
        <Icon name="chevronForward" size={CHEVRON_ICON_SIZE} />
      </PressableOpacity>
    );
  });
}

const styles = StyleSheet.create({
  body: { gap: Spacings.SM, paddingHorizontal: Spacings.L },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    padding: Spacings.SM,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.l,
  },
  icon: { width: Spacings.XXL, height: Spacings.XXL, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1 },
});
