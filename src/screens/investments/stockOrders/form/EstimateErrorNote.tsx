import './texts';
import { useErrorCodeTranslation } from '#/core/errors/useErrorCodeTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoteCard } from '#/designKit/insightsBox/NoteCard';
import { InvestmentGqlErrors } from '../../InvestmentErrors';

type Props = { errorCode?: string; onRetry: () => Promise<unknown> };

/** Why an order cannot be reviewed: what the market says of it, or that the bank could not be reached. */
export function EstimateErrorNote({ errorCode = '', onRetry }: Props) {
  const t = useTranslation();
  const translate = useErrorCodeTranslation();
  const reason = translate(errorCode, Object.keys(InvestmentGqlErrors));
  return (
    <NoteCard
      isVisible={errorCode !== ''}
      type="yellow"
      description={reason ?? t('investments.order.estimateFailed')}
      primaryBtn={reason ? undefined : { label: t('common.tryAgain'), onPress: () => void onRetry().catch(() => null) }}
    />
  );
}
