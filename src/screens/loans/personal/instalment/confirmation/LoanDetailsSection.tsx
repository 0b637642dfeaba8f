/*
 * Shows the loan side of the confirmation step: principal, monthly repayment, repayment day, price
 * rows and a pill that opens the instalment schedule. Amount and pricing arrive as props, and the
 * tenor comes from the pricing itself. The same figures go to the breakdown hook, whose result
 * decides whether the pill appears and is handed to the schedule screen on a press.
 */
import '../texts';
import '../../../common/calculator/texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { isInEveryMonth } from '#/components/dates/comparisons';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { inHkd } from '#/components/numbers/inHkd';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoanPill } from '../../../common/LoanPill';
import type { LoanPricingFragment } from '../../common/accounts/accounts.generated';
import { usePersonalLoanApplicationInstalmentBreakdownUseCase } from '../../common/calculator/usePersonalLoanApplicationInstalmentBreakdownUseCase';
import { PersonalLoanConfirmationCard } from '../../common/PersonalLoanCard';
import { PricingRows } from '../../common/PricingRows';
import { addOrdinalSuffix } from '../addOrdinalSuffix';

const ICON_SIZE = 16;

export function LoanDetailsSection({ amount, pricing }: { amount: number; pricing: LoanPricingFragment }) {
  const t = useTranslation();
  // The ordinal helper is a plain function outside the texts hook, so it has to be given the
  // language.
  const language = useLocale();
  const today = useHongKongToday();
  const { apr, interestRate, tenor } = pricing;
  const breakdown = usePersonalLoanApplicationInstalmentBreakdownUseCase({
    apr,
    interestRate,
    tenor,
    principal: amount,
  });
  // Passes on the rows already loaded here as a route param. The pill is disabled while they load,
  // so a press does not hand over a half-loaded schedule.
  const showBreakdown = () =>
    NavigationService.navigateWithParams(Routes.PersonalLoanInstalmentBreakdownScreen, {
      instalmentBreakdownData: breakdown.data,
    });

  // The repayment day is today's day of the month in Hong Kong: the last two characters of the
  // date, where '05' becomes 5 and reads '5th' in English. A day that does not occur in every
  // month takes the 'day' wording instead of 'usualDay'. The pill is shown disabled during loading
  // and disappears if loading ends without rows.
  return (
    <PersonalLoanConfirmationCard style={styles.card}>
      <View style={styles.row}>
        <Icon name="cashLoan" size={ICON_SIZE} color={Colors.Primary.brand} />
        <Text type="Label1LightGrey700">{t('personalLoan.topup.application.confirmation.principal')}</Text>
      </View>
      <Amount amount={amount} fontSize="l" currencyLabel={CurrencyCode.HKD} />
      <View style={styles.row}>
        <Icon name="date" size={ICON_SIZE} color={Colors.Primary.brand} />
        <View style={styles.rest}>
          <Text type="Label1BoldBlue">
            {t('personalLoan.topup.application.confirmation.repayment', {
              amount: inHkd(pricing.monthlyRepaymentAmount),
              tenor,
            })}
          </Text>
        </View>
      </View>
      <Text type="Label1LightGrey700">
        {t(`personalLoan.topup.application.confirmation.${isInEveryMonth(today) ? 'usualDay' : 'day'}`, {
          day: addOrdinalSuffix(Number(today.slice(-2)), language),
        })}
      </Text>
      <Divider my="XS" />
      <PricingRows pricing={pricing} />
      {(breakdown.isLoading || breakdown.data.length > 0) && (
        <LoanPill
          text={t('loanOnCard.cashloc.calculator.schedule')}
          isDisabled={breakdown.isLoading}
          onPress={showBreakdown}
        />
      )}
    </PersonalLoanConfirmationCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: Spacings.S },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  rest: { flex: 1 },
});
