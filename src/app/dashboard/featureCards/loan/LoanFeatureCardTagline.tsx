/*
 * Draws the loan card's tagline from the entry: a sentence and the amount that belongs to it.
 * Until there is an entry, the frame stays without a sentence. An error needs no branch of its
 * own, as it has a sentence like the others.
 */
import { useTranslation } from '#/core/texts/useTranslation';
import { useDisplayAmount } from '#/domain/accounts/data/useDisplayAmount';
import { CardStanding } from '../CardStanding';
import { CardTagline } from '../CardTagline';
import { LoanCardDisplayEntry } from './LoanCardDisplayEntry';
import { loanOfferTaglineTranslation } from './loanOfferTexts';
import type { LoanCardData } from './useLoanCard';
import './texts';

export type LoanFeatureCardTaglineProps = LoanCardData;

export function LoanFeatureCardTagline({
  entry,
  amount,
  monthlyRepayment,
  loanOffer,
  isKivPlus,
}: LoanFeatureCardTaglineProps & { isKivPlus: boolean }) {
  const t = useTranslation();
  // The sentence has room for one amount. With an amount of 50,000 and a repayment of 1,200,
  // MonthlyInstalment takes the 1,200 and Topup the 50,000.
  const figure = useDisplayAmount(entry === LoanCardDisplayEntry.MonthlyInstalment ? monthlyRepayment : amount);
  return (
    <CardTagline icon="borrow" label={t('lending.dashboard.loan.name')} isKivPlus={isKivPlus} isRepeated>
      {entry && (
        <CardStanding
          sentence={t(
            entry === LoanCardDisplayEntry.LoanOffer
              ? loanOfferTaglineTranslation(loanOffer?.origin)
              : `lending.dashboard.loan.tagline.${entry}`,
          )}
          amount={figure}
          isKivPlus={isKivPlus}
        />
      )}
    </CardTagline>
  );
}
