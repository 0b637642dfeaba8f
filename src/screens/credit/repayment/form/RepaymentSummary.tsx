import '#/domain/credit/texts';
import '#/domain/credit/repayment/texts';
import '#/components/datePicker/texts';
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { FactRows } from '#/components/cardPage/FactRows';
import { CurrencyCode, RecurringRepaymentFrequency } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { getAmountDisplayName } from '#/domain/credit/repayment/conditions';
import { RecurringRepaymentOptions } from '#/domain/credit/repayment/RecurringRepaymentOptions';
import { isPaidAtOnce, type RepaymentDraft } from '../repaymentOrder';

export function RepaymentSummary({ draft, isPadded }: { draft: RepaymentDraft; isPadded?: boolean }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { amountCondition, whenCondition, frequency } = draft;
  const isInstant = isPaidAtOnce(draft);
  const isMonthly = frequency === RecurringRepaymentFrequency.Monthly;
  const onDueDates = whenCondition.type === RecurringRepaymentOptions.PAYMENT_DUE_DATE;
  // A monthly rule that starts now repays a figure that changes, not today's amount.
  const amount = getAmountDisplayName(
    { amountCondition, whenCondition: isInstant ? whenCondition : undefined, currency: CurrencyCode.HKD },
    t,
  );

  return (
    <View style={isPadded && styles.padded}>
      <FactRows
        facts={[
          [t('lending.credit.repay.amount'), amount],
          [t('lending.credit.repay.from'), getAccountName(t, draft.fromAccount)],
          [t('lending.credit.repay.to'), t('lending.creditAccount.header')],
          [
            t('lending.credit.repay.repeats'),
            isMonthly && t(onDueDates ? 'lending.credit.repay.everyDueDate' : 'lending.credit.repay.everyMonth'),
          ],
          [
            t(isMonthly ? 'lending.credit.repay.first' : 'lending.credit.payment.field.when'),
            isInstant ? t('common.calendar.now') : dates.getLocalisedFormat('dayMonthYear', whenCondition.date),
          ],
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ padded: { paddingHorizontal: Spacings.L } });
