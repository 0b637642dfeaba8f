import './texts';
import { floatToPercentage } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import { inWholeHkd } from '#/screens/loans/common/loanAmounts';
import type { LoanOfferFragment } from '#/screens/loans/offer/latestOffer.generated';
import { inHkd } from '../inHkd';

export function useLoanOfferTranslations({ principal, pricing }: LoanOfferFragment) {
  const t = useTranslation();
  const terms = {
    monthly: inHkd(pricing.monthlyRepaymentAmount),
    tenor: pricing.tenor,
    apr: floatToPercentage(pricing.apr),
  };
  return {
    title: t('lending.hub.header.offer.title', { amount: inWholeHkd(principal) }),
    description: t('lending.hub.header.offer.description', terms),
    buttonLabel: t('lending.hub.header.offer.button'),
  };
}
