/*
 * Translates the address state into the props of an address form: setters become `onChange…`
 * handlers, and the remaining values pass through under their own names. `areInputsValid` is held
 * back, though its setter goes on as `onValidityChange`.
 */
import type { AddressState } from './useCustomerAddressState';

/**
 * Follows the function's return type, so a prop renamed there changes here too.
 */
export type AddressGroupProps = ReturnType<typeof mapAddressStateToAddressGroupProps> & { isDisabled?: boolean };

export function mapAddressStateToAddressGroupProps({
  setSourceType,
  setCountryCodeISO2Data,
  setFloor,
  setFlat,
  setBlock,
  setDistrictData,
  setDistrict,
  setRegion,
  setCity,
  setAddress,
  setStructuredAddress,
  resetStructuredAddress,
  setPostcode,
  setAreInputsValid,
  addressAutocompleteFilters,
  areInputsValid: _,
  ...values
}: AddressState) {
  // A setter added to the state must be named in the parameter list above, or it slips through
  // `values` under its `set…` name.
  return {
    ...values,
    onChangeSourceType: setSourceType,
    onChangeCountryCodeISO2: setCountryCodeISO2Data,
    onChangeFloor: setFloor,
    onChangeFlat: setFlat,
    onChangeBlock: setBlock,
    onChangeDistrictData: setDistrictData,
    onChangeDistrict: setDistrict,
    onChangeRegion: setRegion,
    onChangeCity: setCity,
    onChangeAddress: setAddress,
    onSelectSuggestedAddress: setStructuredAddress,
    onResetSuggestedAddress: resetStructuredAddress,
    onChangePostcode: setPostcode,
    onSubmitPostcode: () => {},
    onValidityChange: setAreInputsValid,
    filters: addressAutocompleteFilters,
  };
}
