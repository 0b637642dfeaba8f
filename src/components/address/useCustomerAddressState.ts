/*
 * Keeps one address while it is being edited and returns its values side by side with the setters
 * that change them. Most setters merge a few fields into the state; those for country, region and
 * building also clear what no longer fits. Validity is a separate flag, false until the fields
 * report otherwise through `setAreInputsValid`.
 */
import { useState } from 'react';
import { AddressSourceType } from '#/core/graphql/schema.generated';
import {
  type AddressDefaults,
  type AddressSuggestion,
  type AddressUse,
  type AddressValues,
  buildingOf,
  type DistrictData,
  emptyAddress,
  getAddressAutocompleteFilters,
  NO_BUILDING,
  NO_DISTRICT,
  type StoredAddress,
  seedAddress,
} from './addressForm';

type Options = AddressDefaults & AddressUse & { addressFromDB?: StoredAddress | null };

export type AddressState = ReturnType<typeof useCustomerAddressState>;

/** One address under edit. It is seeded once, so mount it when the bank's record is there. */
export function useCustomerAddressState({ addressFromDB, addressType, hasCreditAccount, ...defaults }: Options) {
  const [values, setValues] = useState(() => seedAddress(addressFromDB, defaults));
  const [areInputsValid, setAreInputsValid] = useState(false);
  // Builds on the current state and not on the rendered one, so two changes in the same event both
  // survive.
  const change = (changes: Partial<AddressValues>) => setValues((current) => ({ ...current, ...changes }));
  /** Whoever has moved to another building no longer lives in the same flat. */
  const changeBuilding = (to: typeof NO_BUILDING & Partial<AddressValues>) =>
    setValues((current) => {
      // It may have been typed, and stays in its field while the customer searches.
      const former = current.buildingId || current.address;
      // Flat and floor are cleared only when there was a building to leave. From a typed address
      // without an id to suggestion "A", they go; picking "A" again keeps them; and if neither id
      // nor address was filled in, a flat entered beforehand stays.
      const isLeft = former !== '' && current.buildingId !== to.buildingId;
      return { ...current, ...(isLeft && { flat: '', floor: '' }), ...to };
    });

  return {
    ...values,
    areInputsValid,
    setAreInputsValid,
    isStructuredAddressEnabled: defaults.isStructuredAddressEnabled,
    addressAutocompleteFilters: getAddressAutocompleteFilters({ hasCreditAccount, addressType }),
    setSourceType: (sourceType: AddressSourceType) => change({ sourceType }),
    // Another country starts from an empty address. Choosing the same one returns the same object,
    // so nothing typed is lost.
    setCountryCodeISO2Data: (code: string) =>
      setValues((current) => (current.countryCodeISO2 === code ? current : emptyAddress(code, defaults))),
    setFloor: (floor: string) => change({ floor }),
    setFlat: (flat: string) => change({ flat }),
    setBlock: (block: string) => change({ block }),
    // Picks the three keys by name, so other fields on the object passed in stay out of the state.
    setDistrictData: ({ region, district, subdistrict }: DistrictData) => change({ region, district, subdistrict }),
    setDistrict: (district: string) => change({ district }),
    // A city belongs to its region, so a new region empties it.
    setRegion: (region: string) =>
      setValues((current) => (current.region === region ? current : { ...current, region, city: '' })),
    setCity: (city: string) => change({ city }),
    setAddress: (address: string) => change({ address }),
    setPostcode: (postcode: string) => change({ postcode }),
    // `__typename` is taken out so that it does not end up in the state, and a missing block
    // becomes an empty string.
    setStructuredAddress: ({
      kivAddressId,
      block,
      region,
      district,
      subdistrict,
      __typename,
      ...parts
    }: AddressSuggestion) =>
      changeBuilding({
        ...buildingOf({ ...parts, buildingId: kivAddressId }),
        sourceType: AddressSourceType.KivDataset,
        block: block ?? '',
        region,
        district,
        subdistrict,
      }),
    resetStructuredAddress: () => changeBuilding({ ...NO_BUILDING, ...NO_DISTRICT, block: '' }),
  };
}
