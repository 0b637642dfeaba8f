import { FreeTextAutocompleteDrawer } from '#/components/autocompleteDrawer/FreeTextAutocompleteDrawer';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { ValidationLength, validateMandatoryAddressField } from '../addressValidation';
import type { AddressGroupProps } from '../mapAddressStateToAddressGroupProps';
import { useReportValidity } from '../useReportValidity';
import { fetchGooglePlaces } from './addressSearch';
import { HKDistrictAutocompleteDrawer } from './HKDistrictAutocompleteDrawer';
import { isUnitValid, UnitFields } from './UnitFields';
import '../texts';

/** For as long as structured addresses are switched off: a line of text with suggestions, and a district. */
export function HongKongAddressGroupV1(props: AddressGroupProps) {
  const { address, subdistrict, countryCodeISO2, isDisabled } = props;
  const t = useTranslation();
  const addressError = validateMandatoryAddressField(address, ValidationLength.Long);
  useReportValidity(!addressError && subdistrict !== '' && isUnitValid(props), props.onValidityChange);

  /** In another building, the flat is another too. */
  function chooseBuilding(chosen: string) {
    props.onChangeAddress(chosen);
    if (!address || chosen === address) return;
    for (const onChange of [props.onChangeFlat, props.onChangeFloor, props.onChangeBlock]) onChange('');
  }

  return (
    <FieldGroup>
      <FreeTextAutocompleteDrawer
        placeholder={t('common.placeholders.buildingAndStreet')}
        value={address}
        onChange={chooseBuilding}
        fetchSuggestions={(text) => fetchGooglePlaces(text, countryCodeISO2)}
        errorMessage={address && addressError && t(addressError)}
        isDisabled={isDisabled}
      />
      <HKDistrictAutocompleteDrawer
        selectedSubdistrict={subdistrict}
        onChange={props.onChangeDistrictData}
        isDisabled={isDisabled}
      />
      <UnitFields {...props} hasBlock />
    </FieldGroup>
  );
}
