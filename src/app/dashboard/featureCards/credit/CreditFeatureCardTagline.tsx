/*
 * Puts the credit card's name and a short statement into its tagline. For a customer without a
 * credit line the statement tells the step of the application, otherwise the state of the last
 * bill. While neither is known, only the name shows.
 */
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useTranslation } from '#/core/texts/useTranslation';
import { CardStanding } from '../CardStanding';
import { CardTagline } from '../CardTagline';
import { type CreditSpendCardData, stepOf } from './useCreditSpendCard';
import './texts';

export type CreditFeatureCardTaglineProps = Pick<
  CreditSpendCardData,
  'hasCredit' | 'hasApplied' | 'needsDocuments' | 'due' | 'dueDate'
>;

function useStatement({ hasCredit, due, dueDate, ...application }: CreditFeatureCardTaglineProps): string | undefined {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // Only `false` counts here. While `hasCredit` is undefined nothing is known yet, and an
  // invitation to apply could be wrong.
  if (hasCredit === false) return t(`dashboard.creditCard.${stepOf(application)}`);
  if (!due) return undefined;
  // Both states share one sentence, the only one that needs a date.
  if (due.state === 'DUE' || due.state === 'DUE_SOON') {
    return t('dashboard.creditCard.statement.due', { date: dates.getLocalisedFormat('dayMonth', dueDate) });
  }
  // The remaining states are text keys themselves, so a new state needs a text under
  // `dashboard.creditCard.statement`.
  return t(`dashboard.creditCard.statement.${due.state}`);
}

export function CreditFeatureCardTagline({
  isKivPlus,
  ...data
}: CreditFeatureCardTaglineProps & { isKivPlus: boolean }) {
  const t = useTranslation();
  const statement = useStatement(data);
  return (
    <CardTagline icon="credit" label={t('dashboard.creditCard.name')} isKivPlus={isKivPlus}>
      {statement && <CardStanding sentence={statement} isKivPlus={isKivPlus} />}
    </CardTagline>
  );
}
