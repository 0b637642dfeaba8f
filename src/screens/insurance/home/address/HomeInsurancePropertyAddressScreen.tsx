/*
 * Shows the journey step that collects the building type and address of the insured home, and
 * whether letters go there too. Each input writes to the homeInsurance state through an action,
 * and the screen renders from that state again. The floor message can therefore depend on two
 * separate inputs, the building type and the address.
 */
import { Checkbox } from '#/components/checkbox/Checkbox';
import { KeyedOptionsInput } from '#/components/drawerOptionsInput/KeyedOptionsInput';
import { AddressType } from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { Text } from '#/designKit/text/Text';
import { HomeStepPage } from '../journey/HomeStepPage';
import { BuildingType } from '../journey/homeAnswers';
import { useHomeInsuranceQuoteActions } from '../journey/useHomeInsuranceQuoteActions';
import { AddressHeading } from './AddressHeading';
import { HomeInsuranceAddressInput } from './HomeInsuranceAddressInput';
import { lacksFloor } from './lacksFloor';
import { useSetSameAddress } from './useSetSameAddress';
import '../homeAnswerTexts';
import '../texts';

export function HomeInsurancePropertyAddressScreen() {
  const t = useTranslation();
  const answers = useTypedSelector(({ homeInsurance }) => homeInsurance);
  const { setBuildingType, setHomeInsuredAddress } = useHomeInsuranceQuoteActions();
  // Unticking the box also clears any correspondence address entered before, whereas ticking it
  // just sets the flag.
  const setSameAddress = useSetSameAddress();

  // The floor message needs a complete address with an empty floor. While the entries make no
  // address, homeInsuredAddress is null and lacksFloor is false, so the message does not show up
  // during early typing.
  return (
    <HomeStepPage step="HomeInsurancePropertyAddressScreen">
      <AddressHeading kind="property" />
      <FieldGroup>
        <KeyedOptionsInput
          placeholder={t('insurance.home.buildingType.label')}
          keys={Object.values(BuildingType)}
          titleOf={(type) => t(`insurance.home.buildingType.${type}`)}
          value={answers.buildingType}
          onChange={(buildingType) => setBuildingType({ buildingType })}
        />
        <HomeInsuranceAddressInput
          addressType={AddressType.Residential}
          initialAddress={answers.homeInsuredAddress}
          onChange={(homeInsuredAddress) => setHomeInsuredAddress({ homeInsuredAddress })}
        />
      </FieldGroup>
      {lacksFloor(answers) && (
        <Text type="Label1MediumGrey700" role="alert">
          {t('insurance.home.address.property.needsFloor')}
        </Text>
      )}
      <Checkbox
        text={t('insurance.home.address.property.useSameAddress')}
        checked={answers.useSameAddress}
        onChange={setSameAddress}
      />
    </HomeStepPage>
  );
}
