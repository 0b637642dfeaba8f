import '../texts';
import './texts';
import '../breakdown/texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoanDetailsResponseTypeEnum, LoanStatusV2 } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { KRVProgressBar } from '#/designKit/topNavBar/KRVProgressBar';
import { ClosedLoanDetails } from './ClosedLoanDetails';
import { LoanActions, LoanPage } from './LoanPage';
import { LoanTerms } from './LoanTerms';
import { PendingLoanDetails } from './PendingLoanDetails';
import { RepaymentDetails } from './RepaymentDetails';
import { SegmentedInstalmentBar } from './SegmentedInstalmentBar';
import { useLoanLoanDetailsScreenV2 } from './useLoanLoanDetailsScreenV2';
import type { Loan } from './WithLoan';

type Props = { loan: Loan; onEarlyRepaymentPress: () => void; children?: ReactNode };

export const showInstalments = (locId: string) =>
  NavigationService.navigateWithParams(Routes.LoanOnCardPreviewInstalmentBreakdownScreen, { locId });

/** A loan on the credit line, in whatever status. `children` stand under the progress of a running one. */
export function LoanDetails({ loan, onEarlyRepaymentPress, children }: Props) {
  const t = useTranslation();
  const { statusV2, installmentsCharged: charged, tenor, hasPaymentHolidays } = loan;
  const { isClosed, barProgress } = useLoanLoanDetailsScreenV2({
    loanStatusV2: statusV2,
    instalmetnsCharged: charged,
    tenor,
  });

  if (isClosed) return <ClosedLoanDetails loan={loan} />;
  if (statusV2 !== LoanStatusV2.Active) return <PendingLoanDetails loan={loan} />;

  const progress = t('loanOnCard.details.progress', { charged, tenor });
  return (
    <LoanPage
      loan={loan}
      amount={loan.outstandingPrincipal}
      amountDescription={t('loanOnCard.details.principalLeft')}
      onEarlyRepaymentPress={onEarlyRepaymentPress}
    >
      <View style={styles.progress}>
        {loan.type === LoanDetailsResponseTypeEnum.BalanceTransfer ? (
          <KRVProgressBar progress={barProgress} height={5} isBgRoundCornered aria-label={progress} />
        ) : (
          <SegmentedInstalmentBar currentStep={charged} numberOfSteps={tenor} />
        )}
        <Text type="Label2LightGrey700" textAlign="center">
          {progress}
        </Text>
      </View>
      <LoanActions>
        {!hasPaymentHolidays && (
          <Button
            size="SM"
            type="secondary"
            label={t('lending.instalmentBreakdown.title')}
            onPress={() => showInstalments(loan.id)}
          />
        )}
        {loan.isEligibleForEarlyRepayment && (
          <Button
            size="SM"
            label={t('lending.loanDetails.moreMenu.options.earlyRepayment')}
            onPress={onEarlyRepaymentPress}
          />
        )}
      </LoanActions>
      {children}
      <RepaymentDetails instalmentBreakdown={loan.instalments.filter(({ isCharged }) => !isCharged)} />
      <LoanTerms loan={loan} />
      <InsightsBox
        isVisible
        type="blue"
        borderRadius={Theme.borderRadius.l}
        description={t('loanOnCard.details.onStatement')}
        containerStyle={styles.hint}
      />
    </LoanPage>
  );
}

const styles = StyleSheet.create({
  progress: { gap: Spacings.S, marginHorizontal: Spacings.L, marginTop: Spacings.M },
  hint: { marginHorizontal: Spacings.L, marginTop: Spacings.M },
});
