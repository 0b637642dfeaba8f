/*
 * Tells the customer in a red note that a premium couldn't be taken, with the caller's button if
 * there is one.
 */
import './texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { PageNote } from '#/components/groundPage/PageNote';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';

type Props = { graceEndDate?: string | null; action?: ButtonRecord };

export function FailedPaymentNotificationInsuranceHub({ graceEndDate, action }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // A missing grace date leaves a falsy entry, which the filter below removes, so the note has one
  // line. With a date, the deadline follows on a second line.
  const sentences = [
    t('insurance.insightsBox.paymentHasFailed.description'),
    graceEndDate &&
      t('insurance.insightsBox.paymentHasFailed.deadline', { date: formatStatementDate(graceEndDate, dates) }),
  ];
  return (
    <PageNote
      isVisible
      type="red"
      title={t('insurance.insightsBox.paymentHasFailed.title')}
      description={sentences.filter(Boolean).join('\n')}
      primaryBtn={action}
    />
  );
}
