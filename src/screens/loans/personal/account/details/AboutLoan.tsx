/*
 * Shows the facts of one personal loan account in a card, with links to its instalments and its
 * repayment schedule. Most figures come straight from the account passed in. The instalments are
 * first recast by the number already paid, and that new list travels to the breakdown screen in
 * the route params, whereas the schedule screen gets just the loan id.
 */
import '../texts';
import '../../common/texts';
import '../../../common/texts';
import '../../../common/calculator/texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatCalendarDate } from '#/components/dates/screenFormatters';
import { inHkd } from '#/components/numbers/inHkd';
import { PersonalLoanStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { PersonalLoanAccountDetails } from '../../common/accounts/usePersonalLoanAccountDetailsUseCase';
import { FigureRow } from '../../common/FigureRow';
import { PersonalLoanCard } from '../../common/PersonalLoanCard';
import { PricingRows } from '../../common/PricingRows';
import { LinkRow } from '../LinkRow';

export function AboutLoan({ account }: { account: PersonalLoanAccountDetails }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { loanId, pricing, activatedAt, status } = account;
  // The instalments after an early repayment never fall due, and an overdue one must not look settled.
  const instalmentBreakdownData = account.instalments
    .map((instalment) => {
      // Compares a number with a count, which relies on instalments being numbered from 1 and paid
      // in order: with 3 paid, numbers 1 to 3 count as paid and number 4 doesn't.
      const isPaid = instalment.number <= account.numOfInstalmentsPaid;
      // `isCharged` goes out meaning paid, while `instalment.isCharged` still reads the original.
      // With 3 paid, number 4 that was already charged becomes not charged but overdue, and number
      // 5 that wasn't has both false. The filter after this sees the new value, so a loan that
      // isn't active keeps its paid instalments alone.
      return { ...instalment, isCharged: isPaid, isOverdue: instalment.isCharged && !isPaid };
    })
    .filter(({ isCharged }) => isCharged || status === PersonalLoanStatus.Active);

  // If no instalment is left, as on an inactive loan with none paid, the breakdown link is dropped
  // while the schedule link stays. The start date is likewise absent without an `activatedAt`.
  return (
    <PersonalLoanCard containerStyle={styles.card}>
      <Text type="H4BoldBlack" role="heading">
        {t('personalLoan.loanDetails.about')}
      </Text>
      <FigureRow label={t('loanOnCard.loanAmount')} value={inHkd(account.principalAmount)} />
      <FigureRow label={t('loanOnCard.tenor')} value={t('loanOnCard.months', { tenor: account.tenor })} />
      <PricingRows pricing={pricing} />
      {activatedAt && (
        <FigureRow label={t('personalLoan.loanDetails.startDate')} value={formatCalendarDate(activatedAt, dates)} />
      )}
      <FigureRow label={t('personalLoan.loanDetails.reference')} value={account.referenceNumber} />
      <View>
        <Divider my="XS" />
        {instalmentBreakdownData.length > 0 && (
          <LinkRow
            icon="date"
            title={t('loanOnCard.cashloc.calculator.schedule')}
            onPress={() =>
              NavigationService.navigateWithParams(Routes.PersonalLoanInstalmentBreakdownScreen, {
                instalmentBreakdownData,
              })
            }
          />
        )}
        <LinkRow
          icon="file"
          title={t('personalLoan.repaymentSchedule')}
          onPress={() =>
            NavigationService.navigateWithParams(Routes.PersonalLoanAccountRepaymentScheduleScreen, { loanId })
          }
        />
      </View>
    </PersonalLoanCard>
  );
}

/**
 * `gap` spaces the figures, but the two links share an inner `View`, so it puts no space between
 * them.
 */
const styles = StyleSheet.create({
  card: { gap: Spacings.S, paddingBottom: Spacings.SM },
});
