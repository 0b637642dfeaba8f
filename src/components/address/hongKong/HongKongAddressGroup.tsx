import { AddressSourceType } from '#/core/graphql/schema.generated';
import { SupportedLanguages } from '#/core/texts/languages';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { AddressField } from '../AddressField';
import { formatDistrictData, parseStructuredAddress } from '../addressLines';
import { ValidationLength, validateMandatoryAddressField } from '../addressValidation';
import type { AddressGroupProps } from '../mapAddressStateToAddressGroupProps';
import { useReportValidity } from '../useReportValidity';
import { AddressAutocompleteDrawerV2 } from './AddressAutocompleteDrawerV2';
import { HKDistrictAutocompleteDrawer } from './HKDistrictAutocompleteDrawer';
import { isUnitValid, UnitFields } from './UnitFields';
import { useDistricts } from './useDistricts';
import '../texts';

export type HongKongAddressGroupProps = AddressGroupProps;

/** The building comes from the bank's list, or is typed together with its district. */
export function HongKongAddressGroup(props: HongKongAddressGroupProps) {
  const { sourceType, buildingId, address, subdistrict, isDisabled } = props;
  const t = useTranslation();
  // Like the buildings of the bank's list, so that the address reads in one language.
  const { nameDistrict } = useDistricts(SupportedLanguages.En);
  const isTyped = sourceType !== AddressSourceType.KivDataset;
  const addressError = validateMandatoryAddressField(address, ValidationLength.Long);
  const hasBuilding = isTyped ? !addressError && subdistrict !== '' : buildingId !== '';
  useReportValidity(hasBuilding && isUnitValid(props), props.onValidityChange);

  const switchEntry = () => {
    props.onResetSuggestedAddress();
    props.onChangeSourceType(isTyped ? AddressSourceType.KivDataset : AddressSourceType.Manual);
  };
  const districtLine = formatDistrictData({ ...nameDistrict(props), district: null });

  return (
    <FieldGroup>
      {isTyped ? (
        <>
          <AddressField
            title={t('common.placeholders.buildingAndStreet')}
            value={address}
            onChangeText={props.onChangeAddress}
            error={addressError}
            isDisabled={isDisabled}
            multiline
          />
          <HKDistrictAutocompleteDrawer
            selectedSubdistrict={subdistrict}
            onChange={props.onChangeDistrictData}
            isDisabled={isDisabled}
          />
        </>
      ) : (
        <AddressAutocompleteDrawerV2
          filters={props.filters}
          selectedKey={buildingId}
          selectedText={buildingId && `${parseStructuredAddress(props)}, ${districtLine}`}
          onSelect={props.onSelectSuggestedAddress}
          onEnterManually={switchEntry}
          isDisabled={isDisabled}
        />
      )}
      <UnitFields {...props} hasBlock={isTyped} />
      <Button
        type="tertiary"
        size="SM"
        label={t(isTyped ? 'common.addressGroup.searchInstead' : 'common.addressGroup.enterManually')}
        onPress={switchEntry}
        isDisabled={isDisabled}
      />
    </FieldGroup>
  );
}
