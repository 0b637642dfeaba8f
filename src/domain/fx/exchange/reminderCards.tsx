import './texts';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { floatToPercentage } from '#/components/numbers/percentages';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useOptionalText } from '#/core/texts/optionalText';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useForeignExchangeTimeDepositProducts } from './useForeignExchangeTimeDepositProducts';

/** Only renminbi can be sent abroad as they are. Any other currency is bought on the way, also by whoever holds some. */
const SPENT_AS_HELD: readonly CurrencyCode[] = [CurrencyCode.HKD, CurrencyCode.CNY];

export function ExchangeReminderCard({ buyCurrency }: { buyCurrency: CurrencyCode }) {
  const text = useOptionalText()(
    SPENT_AS_HELD.includes(buyCurrency)
      ? 'accounts.fx.sourceAccount.reminder'
      : 'accounts.fx.sourceAccount.reminder.abroad',
    { currency: buyCurrency },
  );
  return text ? <Reminder text={text} /> : null;
}

export function ForeignExchangeTimeDepositReminderCard() {
  const { fxTimeDepositMaxInterestRate: rate, fxTimeDepositProducts } = useForeignExchangeTimeDepositProducts();
  const text = useOptionalText()('accounts.fx.tdOffer.reminder', {
    minimum: amountWithCurrency(fxTimeDepositProducts?.[0]?.minAmount, CurrencyCode.USD),
    interest: floatToPercentage(rate),
  });
  return text && rate > 0 ? <Reminder text={text} icon="newYearsEve" /> : null;
}

function Reminder({ text, icon }: { text: string; icon?: KivIconName }) {
  return (
    <View style={styles.card}>
      {icon && <Icon name={icon} size={24} color={Colors.Primary.brand} />}
      <View style={styles.text}>
        <Text type="Label2LightBlack">{text}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    padding: Spacings.SM,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.selection,
  },
  text: { flex: 1 },
});
