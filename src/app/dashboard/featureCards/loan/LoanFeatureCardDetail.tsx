/*
 * Draws the body of the loan card from a single entry, which decides the figure, the words beside
 * it and the note below. Without an entry the card counts as loading, and the error entry offers a
 * retry.
 */
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { useDisplayAmount } from '#/domain/accounts/data/useDisplayAmount';
import { CardDetail, CardDetailError, CardDetailLoading } from '../CardDetail';
import { LoanCardDisplayEntry } from './LoanCardDisplayEntry';
import { loanOfferDetailTranslation } from './loanOfferTexts';
import type { LoanCardData } from './useLoanCard';
import './texts';

export type LoanFeatureCardDetailProps = LoanCardData;

export function LoanFeatureCardDetail({
  entry,
  amount,
  monthlyRepayment,
  loanOffer,
  onRetry,
}: LoanFeatureCardDetailProps) {
  const t = useTranslation();
  // Both amounts are formatted ahead of the early returns because React hooks must run in the same
  // order on each render.
  const monthly = useDisplayAmount(monthlyRepayment);
  const figure = useDisplayAmount(amount);

  if (!entry) return <CardDetailLoading />;
  if (entry === LoanCardDisplayEntry.Error) {
    return <CardDetailError title={t('lending.dashboard.loan.detail.Error')} onRetry={onRetry} />;
  }
  // An offer's note depends on its origin. Other entries build their key from their name, such as
  // lending.dashboard.loan.detail.Topup.note. Only that note has a place for the monthly amount.
  const note =
    entry === LoanCardDisplayEntry.LoanOffer
      ? t(loanOfferDetailTranslation(loanOffer?.origin))
      : t(`lending.dashboard.loan.detail.${entry}.note`, { monthly });
  return (
    <CardDetail>
      {entry === LoanCardDisplayEntry.Ineligible ? (
        <Text type="H4BoldWhite" numberOfLines={2}>
          {t('lending.dashboard.loan.detail.Ineligible')}
        </Text>
      ) : (
        <Text type="H3BoldWhite" hasTabularFigures>
          {entry === LoanCardDisplayEntry.MonthlyInstalment ? monthly : figure}
          <Text type="Label2LightWhite"> {t(`lending.dashboard.loan.detail.${entry}`)}</Text>
        </Text>
      )}
      <Text type="Label1LightWhite" mt="XS" numberOfLines={2}>
        {note}
      </Text>
    </CardDetail>
  );
}
