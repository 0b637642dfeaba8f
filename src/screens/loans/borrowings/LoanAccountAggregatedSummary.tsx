/*
 * Heads the list of open loans with the sum due each month, split into loans on the card and
 * personal loans when both exist. The figures come from one summary query, and a reminder below
 * the card tells how they are repaid.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import { inHkd } from '#/components/numbers/inHkd';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { LoanAccountListRepaymentReminder } from './reminders';
import { useGetLoanAccountCustomerSummaryUseCase } from './useGetLoanAccountCustomerSummaryUseCase';

/**
 * The total area shows exactly one of three things: a skeleton while loading, a retry button after
 * an error, or the amount. Loading is tested first, so a retry that sets isLoading replaces the
 * button with the skeleton.
 */
export function LoanAccountAggregatedSummary() {
  const t = useTranslation();
  const { data, isLoading, hasError, refetch } = useGetLoanAccountCustomerSummaryUseCase();
  // Read before any check of the loading or error flags, so the hook has to supply both numbers in
  // every state.
  const { loanOnCard, personalLoan } = data.monthlyRepayment;
  // Adds the two parts with the precision helper, as plain floating point addition can leave stray
  // decimals: 0.1 + 0.2 is not exactly 0.3.
  const total = highPrecisionSumValues([loanOnCard, personalLoan]);

  // The split appears only when both parts are above zero, since a single part would repeat the
  // total: 500 and 300 show 800 with two rows below, 500 and 0 show just 500. The reminder needs a
  // total above zero, and any amount on the card selects the credit statement message, even when
  // personal loans are due too.
  return (
    <View style={styles.header}>
      <View style={styles.card}>
        <View style={styles.total}>
          <Text type="Label1LightGrey700">{t('lending.loanAccountList.summary.total')}</Text>
          {isLoading && <RectangleLoadingSkeleton width={180} height={40} />}
          {!isLoading && hasError && (
            <Button size="SM" type="secondary" mt="S" label={t('common.tryAgain')} onPress={refetch} />
          )}
          {!isLoading && !hasError && (
            <Amount amount={total} currencyLabel={CurrencyCode.HKD} fontSize="l" testID="MonthlyRepayment" />
          )}
        </View>
        {loanOnCard > 0 && personalLoan > 0 && (
          <View style={styles.parts}>
            <KeyValueField keyTitle={t('lending.loanAccountList.summary.loanOnCard')} value={inHkd(loanOnCard)} />
            <KeyValueField keyTitle={t('lending.loanAccountList.summary.personalLoan')} value={inHkd(personalLoan)} />
          </View>
        )}
      </View>
      {total > 0 && (
        <LoanAccountListRepaymentReminder
          messageType={loanOnCard > 0 ? 'REPAY_TO_CREDIT_STATEMENT_BALANCE' : 'REPAY_TO_KIV_ACCOUNT'}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: Spacings.M, paddingHorizontal: Spacings.L, paddingTop: Spacings.S, paddingBottom: Spacings.L },
  card: {
    gap: Spacings.M,
    paddingVertical: Spacings.M,
    paddingHorizontal: Spacings.L,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
  },
  total: { alignItems: 'center' },
  parts: { gap: Spacings.S },
});
