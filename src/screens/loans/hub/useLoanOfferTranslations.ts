import './texts';
import { inHkd } from '#/components/numbers/inHkd';
import { floatToPercentage } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import { inWholeHkd } from '../common/loanAmounts';
import type { LoanOfferFragment } from '../offer/latestOffer.generated';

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
