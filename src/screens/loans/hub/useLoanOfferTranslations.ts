/*
 * Turns a loan offer into the texts of its banner: a title with the principal, the monthly terms
 * and a button label.
 */
import './texts';
import { inHkd } from '#/components/numbers/inHkd';
import { floatToPercentage } from '#/components/numbers/percentages';
import { LocProductType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { inWholeHkd } from '../common/loanAmounts';
import type { LoanOfferFragment } from '../offer/latestOffer.generated';

export function useLoanOfferTranslations({ productType, principal, pricing }: LoanOfferFragment) {
  const t = useTranslation();
  // A part of a top-up pays off the loans that it replaces.
  const title = productType === LocProductType.TopUp ? 'topUpTitle' : 'title';
  // The names have to match {monthly}, {tenor} and {apr} in the text.
  const terms = {
    monthly: inHkd(pricing.monthlyRepaymentAmount),
    tenor: pricing.tenor,
    apr: floatToPercentage(pricing.apr),
  };
  // A top-up reads lending.hub.header.offer.topUpTitle, other product types
  // lending.hub.header.offer.title.
  return {
    title: t(`lending.hub.header.offer.${title}`, { amount: inWholeHkd(principal) }),
    description: t('lending.hub.header.offer.description', terms),
    buttonLabel: t('lending.hub.header.offer.button'),
  };
}
