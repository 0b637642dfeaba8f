/*
 * Presents the summary of a credit statement as a headline with the amount due, a pill below it
 * and rows of further figures. Amounts are given in Hong Kong dollars and respect the setting that
 * hides balances, while dates follow the user's language.
 */
import '#/domain/accounts/texts';
import '../texts';
import { StyleSheet, View } from 'react-native';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { FactRows } from '#/components/cardPage/FactRows';
import { Headline } from '#/components/cardPage/Headline';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Spacings } from '#/designKit/theme/Spacings';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { useShownAmount } from '#/domain/accounts/data/useShownAmount';
import type { CreditStatementSummary } from './mapCreditStatement';

export function StatementFigures({ summary }: { summary: CreditStatementSummary }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const show = useShownAmount();
  // Headline takes a bare amount and does its own formatting, so the hidden case is handled here;
  // the rows go through the shared formatter instead.
  const { hasHiddenAccountBalance } = useHideAccountBalance();
  const inHkd = (amount: number) => show(amount, CurrencyCode.HKD);
  const date = (instant: string) => dates.getLocalisedFormat('dayMonthYear', instant);
  // The pill follows the amount due: 250 gives the due date, 0 gives the notice that nothing is
  // due. The split row gets false instead of a text unless some balance was repaid by a split,
  // whereas the other rows are given a text even when their amount is 0.
  return (
    <>
      <View style={styles.due}>
        <Headline
          label={t('lending.statement.amountDue')}
          amount={hasHiddenAccountBalance ? HIDDEN_AMOUNT : summary.currentAmountDue}
          currency={CurrencyCode.HKD}
        >
          {summary.currentAmountDue > 0 ? (
            <Pill
              type={PillType.PROGRESS}
              containerStyle={styles.pill}
              text={t('lending.statement.dueOn', { date: date(summary.currentStatementDueDate) })}
            />
          ) : (
            <Pill type={PillType.POSITIVE} containerStyle={styles.pill} text={t('lending.statement.nothingDue')} />
          )}
        </Headline>
      </View>
      <FactRows
        facts={[
          [t('lending.statement.date'), date(summary.currentStatementCutOffDate)],
          [t('lending.statement.balance'), inHkd(summary.statementBalance)],
          [t('lending.statement.paymentsMade'), inHkd(summary.creditPaymentsMade)],
          [t('lending.statement.split'), summary.repaidBySplitBalance > 0 && inHkd(summary.repaidBySplitBalance)],
          [t('lending.statement.minimum'), inHkd(summary.minimumAmountDue)],
        ]}
      />
    </>
  );
}

const styles = StyleSheet.create({ due: { paddingVertical: Spacings.M }, pill: { alignSelf: 'center' } });
