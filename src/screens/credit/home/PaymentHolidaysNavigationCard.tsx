import './texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { IconCircle } from '#/designKit/iconButton/IconCircle';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Section } from './CreditPage';
import { useBorrowingEntries } from './useBorrowingEntries';

export function PaymentHolidaysNavigationCard() {
  const t = useTranslation();
  const { entries } = useBorrowingEntries();
  if (!entries.some(({ id }) => id === 'balanceTransfer')) return null;

  return (
    <Section>
      <PressableOpacity
        onPress={() => NavigationService.navigateWithParams(Routes.PaymentHolidaysForBalanceTransfer)}
        viewStyle={styles.card}
      >
        <IconCircle icon="Paycation" color={Colors.Primary.brand} backgroundColor={Colors.Supporting.selection} />
        <View style={styles.title}>
          <Text type="Label1BoldBlack">{t('lending.creditAccount.paymentHolidays.title')}</Text>
          <Text type="Label2LightGrey700">{t('lending.creditAccount.paymentHolidays.description')}</Text>
        </View>
        <Icon name="chevronForward" size={16} color={Colors.Supporting.grey700} />
      </PressableOpacity>
    </Section>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    padding: Spacings.M,
    borderRadius: 24,
    backgroundColor: Colors.Primary.white,
  },
  title: { flex: 1 },
});
