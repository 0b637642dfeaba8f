/*
 * Turns three editor-managed texts into the accident insurance offer and shows it as a promotions
 * list with one entry. The hook reads the texts and derives a flag from the slug; the section
 * calls the hook and passes the result on.
 */
import { useOptionalText } from '#/core/texts/optionalText';
import { InsuranceSpcialOfferSectionUi } from '../../common/productPage/InsuranceSpcialOfferSectionUi';

/** Editors switch the offer on and off with its slug. */
export function useAccidentInsuranceSpecialOffer() {
  const optionalText = useOptionalText();
  const specialOfferLandingSlug = optionalText('insurance.personalAccident.specialOffer.landingSlug');
  return {
    hasAccidentInsuranceSpecialOffer: specialOfferLandingSlug !== '',
    specialOfferTitle: optionalText('insurance.personalAccident.specialOffer.title'),
    specialOfferDescription: optionalText('insurance.personalAccident.specialOffer.description'),
    specialOfferLandingSlug,
  };
}

export function AccidentInsuranceSpecialOfferSection() {
  const offer = useAccidentInsuranceSpecialOffer();
  // The slug alone decides: a title or description without one stays hidden.
  if (!offer.hasAccidentInsuranceSpecialOffer) return null;
  return (
    <InsuranceSpcialOfferSectionUi
      promotions={[
        {
          slug: offer.specialOfferLandingSlug,
          title: offer.specialOfferTitle,
          description: offer.specialOfferDescription,
        },
      ]}
    />
  );
}
