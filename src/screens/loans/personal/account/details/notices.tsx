import '../texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatCalendarDate } from '#/components/dates/screenFormatters';
import { amountWithCurrency } from '#/components/numbers/money';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useChatNavigation } from '#/domain/service/useChatNavigation';

export function PersonalLoanOverdueReminder({
  overdueAmount,
  currency,
}: {
  overdueAmount?: number | null;
  currency: CurrencyCode;
}) {
  const t = useTranslation();
  const openChat = useChatNavigation();
  if (!overdueAmount) return null;
  return (
    <View style={styles.banner}>
      <Text type="Label1BoldBlack" role="alert">
        {t('personalLoan.loanDetails.overdue.title')}
      </Text>
      <Text type="Label2LightBlack">
        {t('personalLoan.loanDetails.overdue.description', { amount: amountWithCurrency(overdueAmount, currency) })}
      </Text>
      <Button
        type="secondary"
        size="SM"
        label={t('personalLoan.earlyRepayment.contactUs')}
        onPress={openChat}
        mt="XS"
      />
    </View>
  );
}

export function PersonalLoanClosedDate({ closedAt }: { closedAt: string | number }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // A timestamp that came as text would be read as a year.
  const instant = new Date(Number(closedAt) || closedAt);
  return (
    <Text type="BodyLightGrey700" textAlign="center">
      {t('personalLoan.loanDetails.closedLoan.closedDate', { date: formatCalendarDate(instant, dates) })}
    </Text>
  );
}

const styles = StyleSheet.create({
  banner: {
    alignItems: 'flex-start',
    gap: Spacings.XXS,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.SM,
    backgroundColor: Colors.Label.negative,
  },
});
