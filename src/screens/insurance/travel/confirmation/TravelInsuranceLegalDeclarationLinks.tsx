/*
 * Shows the travel declarations to accept, under a sentence on what becomes of the policy: its
 * renewal for annual cover, or the fixed dates and missing refund for a single trip. The
 * acceptance lives in the caller and passes through unchanged.
 */
import { InsuranceContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { InsuranceLegalDeclarationLinks } from '../../common/legal/InsuranceLegalDeclarationLinks';
import { useTravelDuration } from '../journey/TravelDurationTypeProvider';
import { useTravelFormValues } from '../journey/TravelFormValuesProvider';
import { canRenewAfter, MAX_ANNUAL_AGE } from '../travelers/travelerRules';
import './texts';

type Props = { isAccepted: boolean; onChange: (isAccepted: boolean) => void };

export function TravelInsuranceLegalDeclarationLinks(acceptance: Props) {
  const t = useTranslation();
  const { isAnnualTravel } = useTravelDuration();
  const { travelerDetails, endDate } = useTravelFormValues();
  const renews = useIsCustomerFeatureFlagEnabled('insurance_annual_travel_auto_renewal');
  // Gives the ending of a text key, so the three values must match the renewal keys in the texts.
  // The flag is asked first: with it off the answer is never, whatever the ages. With it on, a
  // missing end date counts as yearly, since there is no day to check the ages against.
  const renewal = !renews ? 'never' : !endDate || canRenewAfter(travelerDetails, endDate) ? 'yearly' : 'tooOld';

  return (
    <>
      <Text type="Label1MediumBlack" mx="L" mt="M">
        {isAnnualTravel
          ? t(`insurance.travel.confirmPolicyDrawer.renewal.${renewal}`, { age: String(MAX_ANNUAL_AGE) })
          : t('insurance.travel.confirmPolicyDrawer.singleTrip')}
      </Text>
      <InsuranceLegalDeclarationLinks
        {...acceptance}
        declarationsId={InsuranceContentfulSectionIds.travelDeclarations}
        wordingId={InsuranceContentfulSectionIds.travelWording}
      />
    </>
  );
}
