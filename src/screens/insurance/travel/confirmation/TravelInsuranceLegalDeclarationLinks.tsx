import '#/screens/insurance/policies/cancellation/texts';
import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import { InsuranceContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { InsuranceLegalDeclarationLinks } from '../../common/legal/InsuranceLegalDeclarationLinks';
import { useTravelDuration } from '../journey/TravelDurationTypeProvider';
import '../region/texts';
import './texts';

type Props = { isAccepted: boolean; onChange: (isAccepted: boolean) => void; onPressSanctions: () => void };

export function TravelInsuranceLegalDeclarationLinks({ onPressSanctions, ...acceptance }: Props) {
  const t = useTranslation();
  const { isAnnualTravel } = useTravelDuration();
  const renews = useIsCustomerFeatureFlagEnabled('insurance_annual_travel_auto_renewal');
  const sanctions = t('insurance.travel.regionSelectModule.sanctionedCountries');

  return (
    <>
      {isAnnualTravel && (
        <Text type="Label1MediumBlack" mx="L" mt="M">
          {t(`insurance.travel.confirmPolicyDrawer.${renews ? 'autoRenewal' : 'noRenewal'}`)}
        </Text>
      )}
      <Text type="Label1LightGrey700" mx="L" mt="M">
        {translateWithJsx(t('insurance.travel.confirmPolicyDrawer.sanctions'), {
          sanctionedCountries: <TextLink text={sanctions} onPress={onPressSanctions} />,
        })}
      </Text>
      <InsuranceLegalDeclarationLinks
        {...acceptance}
        declarationsId={InsuranceContentfulSectionIds.travelDeclarations}
        wordingId={InsuranceContentfulSectionIds.travelWording}
      />
    </>
  );
}
