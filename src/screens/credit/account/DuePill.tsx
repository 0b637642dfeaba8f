/*
 * Sums up a credit account's payment state in one coloured pill: overdue, nothing due, minimum
 * paid, or due on a date. The cases are tried in that order and the first match returns.
 */
import '#/domain/accounts/texts';
import { StyleSheet } from 'react-native';
import '../texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { inHkd } from '#/components/numbers/inHkd';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';
import type { CreditDue } from '#/domain/credit/account/useCreditDue';

type Props = { due: CreditDue; dueDate: string | undefined; isCentred?: boolean; isHidden?: boolean };

/**
 * Overdue comes first because it needs no due date. After it, a missing date reads as nothing due,
 * even for CARRIED, so the last case always has a date to format.
 */
export function DuePill({ due: { state, daysPastDue, overduePart }, dueDate, isCentred, isHidden }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const containerStyle = isCentred ? styles.centred : undefined;

  if (state === 'OVERDUE') {
    // One day has its own text, for the singular.
    const text = t(daysPastDue === 1 ? 'lending.credit.due.overdueOneDay' : 'lending.credit.due.overdue', {
      days: daysPastDue,
    });
    // Hiding amounts drops only the sum in front; the days overdue stay visible. A zero or absent
    // part is left out as well.
    const part = overduePart && !isHidden ? `${inHkd(overduePart)} · ` : '';
    return <Pill type={PillType.NEGATIVE} containerStyle={containerStyle} text={part + text} />;
  }
  if (state === 'PAID' || !dueDate) {
    return <Pill type={PillType.POSITIVE} containerStyle={containerStyle} text={t('lending.statement.nothingDue')} />;
  }
  if (state === 'CARRIED') {
    return <Pill type={PillType.PROGRESS} containerStyle={containerStyle} text={t('lending.statement.minimumPaid')} />;
  }
  const date = dates.getLocalisedFormat('dayMonthYear', dueDate);
  return (
    <Pill type={PillType.PROGRESS} containerStyle={containerStyle} text={t('lending.statement.dueOn', { date })} />
  );
}

const styles = StyleSheet.create({ centred: { alignSelf: 'center' } });
