/*
 * Shows when the next statement of one credit account will come and, if the caller wants it, a
 * prompt to set up a repayment rule. The date is read from the server rather than the cache and
 * becomes a row of facts; the prompt depends on the caller's props alone. Either part can stand
 * without the other, and with neither nothing is rendered.
 */
import '#/domain/accounts/texts';
import '#/domain/payments/rules/repayment/texts';
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { FactRows } from '#/components/cardPage/FactRows';
import { SectionView } from '#/components/cardPage/SectionView';
import { AWAITED } from '#/components/infoRow/AWAITED';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useCreditAccountStatementScheduleQuery } from '../statements.generated';

type Props = {
  accountId: string;
  title?: string;
  isDrp?: boolean;
  showNoRepaymentRule?: boolean;
  onCreateRule?: () => void;
};

export function StatementSchedule({ accountId, title, isDrp, showNoRepaymentRule, onCreateRule }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { data: cutOffDate, isLoading } = useQueryState(
    useCreditAccountStatementScheduleQuery({ variables: { input: { accountId } }, fetchPolicy: 'network-only' }),
    (data) => data.creditAccountStatementSchedule.cutOffDate,
  );
  // The row is held open with AWAITED while the date loads and goes if loading ends without one. A
  // failed read is not told apart from an account that has no date.
  const hasDateRow = !!cutOffDate || isLoading;
  if (!hasDateRow && !showNoRepaymentRule) return null;

  // The title belongs to the date, so the prompt on its own gets no header.
  return (
    <SectionView header={hasDateRow ? title : undefined}>
      {hasDateRow && (
        <FactRows
          facts={[
            [
              t('lending.statement.nextStatementDate.label'),
              cutOffDate ? dates.getLocalisedFormat('dayMonthYear', cutOffDate) : AWAITED,
            ],
          ]}
        />
      )}
      {showNoRepaymentRule && <NoRepaymentRuleView isDrp={isDrp} onCreateRule={onCreateRule} />}
    </SectionView>
  );
}

/**
 * isDrp changes only the sentence, through the text key; the button keeps the credit label in both
 * cases.
 */
function NoRepaymentRuleView({ isDrp, onCreateRule }: Pick<Props, 'isDrp' | 'onCreateRule'>) {
  const t = useTranslation();
  return (
    <View style={styles.row}>
      <View style={styles.text}>
        <Text type="Label2LightGrey700">{t(`lending.${isDrp ? 'drp' : 'credit'}.noRepaymentRule.shortTitle`)}</Text>
      </View>
      <Button type="secondary" size="SM" label={t('lending.credit.addRepaymentRule.title')} onPress={onCreateRule} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, paddingVertical: Spacings.SM },
  text: { flex: 1 },
});
