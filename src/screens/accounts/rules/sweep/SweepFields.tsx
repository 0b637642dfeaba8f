import '#/domain/payments/rules/texts';
import './texts';
import { LocalizedCalendarFormat } from '#/components/calendar/calendarSpec';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { DateInput } from '#/components/datePicker/DateInput';
import type { Day } from '#/components/dates/hongKongTime';
import { fromHongKongDay, toHongKongDay } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import type { SavingRuleFrequency } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { Text } from '#/designKit/text/Text';
import { SAVING_RULE_FREQUENCIES } from '#/domain/accounts/accountRules';
import type { DepositAccount } from '#/domain/accounts/data/useDepositAccounts';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { SelectAccountDrawer } from '#/domain/accounts/pickers/SelectAccountDrawer';
import { FrequencyDrawer } from '#/domain/payments/rules/FrequencyDrawer';
import { dayAfter } from '../../goals/target/months';
import { getFrequencyInfoString } from './getFrequencyInfoString';

export type Schedule = { frequency: SavingRuleFrequency; startDate: Day };

const LATEST_START_MONTHS = 12;

type Props = {
  accounts: readonly DepositAccount[];
  fromAccountId: string | undefined;
  onFromAccount: (id: string) => void;
  schedule: Schedule;
  frequencies?: readonly SavingRuleFrequency[];
  onSchedule: (change: Partial<Schedule>) => void;
  /** The first day of a stored rule whose schedule is kept. Such a schedule may run today. */
  keptSince?: Day;
  /** The last day of a rule that ends by itself. */
  endDate?: Day | null;
};

export function SweepFields({
  accounts,
  fromAccountId,
  onFromAccount,
  schedule,
  frequencies = SAVING_RULE_FREQUENCIES,
  onSchedule,
  keptSince,
  endDate,
}: Props) {
  const t = useTranslation();
  const today = useHongKongToday();
  const { hasHiddenAccountBalance } = useHideAccountBalance();
  const dates = useDayjsi18n();
  const { frequency, startDate } = schedule;

  return (
    <FieldGroup isInset>
      <SelectAccountDrawer
        title={t('payment.rules.field.from')}
        accounts={accounts}
        selectedAccountId={fromAccountId}
        hasHiddenAccountBalance={hasHiddenAccountBalance}
        onSelect={({ id }) => onFromAccount(id)}
      />
      <FrequencyDrawer
        frequencies={frequencies}
        selectedFrequency={frequency}
        onChangeFrequency={(chosen) => onSchedule({ frequency: chosen })}
      />
      <DateInput
        placeholder={t('accounts.savingRule.nextTransfer')}
        date={fromHongKongDay(startDate)}
        localizedCalendarFormat={LocalizedCalendarFormat.SubAccountGoal}
        minDate={dayAfter(today)}
        maxDate={dayAfter(today, LATEST_START_MONTHS, 'month')}
        errorMessage={startDate > today || keptSince ? undefined : t('accounts.savingRule.startDate.past')}
        onChangeDate={(date) => onSchedule({ startDate: toHongKongDay(date) })}
      />
      <Text type="Label2LightGrey700" textAlign="center">
        {getFrequencyInfoString(frequency, keptSince ?? startDate, t)}
      </Text>
      {endDate && endDate >= startDate && (
        <Text type="Label2LightGrey700" textAlign="center">
          {t('accounts.savingRule.until', { date: dates.getLocalisedFormat('dayMonthYear', endDate) })}
        </Text>
      )}
    </FieldGroup>
  );
}
