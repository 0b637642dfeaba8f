import { InsuranceContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { InsuranceLegalDeclarationLinks } from '../../common/legal/InsuranceLegalDeclarationLinks';
import { useTravelDuration } from '../journey/TravelDurationTypeProvider';
import './texts';

type Props = { isAccepted: boolean; onChange: (isAccepted: boolean) => void };

export function TravelInsuranceLegalDeclarationLinks(acceptance: Props) {
  const t = useTranslation();
  const { isAnnualTravel } = useTravelDuration();
  const renews = useIsCustomerFeatureFlagEnabled('insurance_annual_travel_auto_renewal');

  return (
    <>
      {isAnnualTravel && (
        <Text type="Label1MediumBlack" mx="L" mt="M">
          {t(
            renews
              ? 'insurance.travel.confirmPolicyDrawer.autoRenewal'
              : 'insurance.travel.confirmPolicyDrawer.noRenewal',
          )}
        </Text>
      )}
      <InsuranceLegalDeclarationLinks
        {...acceptance}
        declarationsId={InsuranceContentfulSectionIds.travelDeclarations}
        wordingId={InsuranceContentfulSectionIds.travelWording}
      />
    </>
  );
}
