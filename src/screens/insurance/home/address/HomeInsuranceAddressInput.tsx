/*
 * Runs the Hong Kong address form for home insurance and reports its content in the shape that the
 * journey stores. A stored address is first converted into starting values for the form. The form
 * state is then mapped back to a stored address while rendering, and an effect passes it to
 * onChange after mounting and whenever its content changes.
 */
import { useEffect, useEffectEvent } from 'react';
import { toFloorNumber } from '#/components/address/addressForm';
import { parseStructuredAddress } from '#/components/address/addressLines';
import { CountryIsoAlpha2Codes } from '#/components/address/CountryIsoAlpha2Codes';
import { HongKongAddressGroup } from '#/components/address/hongKong/HongKongAddressGroup';
import { mapAddressStateToAddressGroupProps } from '#/components/address/mapAddressStateToAddressGroupProps';
import { type AddressState, useCustomerAddressState } from '#/components/address/useCustomerAddressState';
import { AddressSourceType, type AddressType } from '#/core/graphql/schema.generated';
import { type SubdistrictRow, selectSubdistrictRows } from '#/core/referenceData/districts';
import { useTypedSelector } from '#/core/state/hooks';
import { type EnteredAddress, mapHomeInsuranceAddress } from '../homeInsuranceMappings';
import type { HomeInsuranceAddress } from '../journey/homeAnswers';

/** The insurer takes places by their English names. */
function toEnteredAddress(state: AddressState, places: readonly SubdistrictRow[]): EnteredAddress | undefined {
  const place = places.find(({ subdistrictKey }) => subdistrictKey === state.subdistrict);
  // Invalid entries or an unknown subdistrict give undefined, which mapHomeInsuranceAddress turns
  // into null, so onChange reports that there is no address.
  if (!state.areInputsValid || !place) return undefined;
  const { block, buildingName, estatePhase, estateName } = state;
  // Line breaks and the blanks around them become commas: "Tower 2" and "Sea View" on two lines
  // give "Tower 2, Sea View".
  const typed = state.address.trim().replace(/\s*\n\s*/g, ', ');
  const isListed = state.sourceType === AddressSourceType.KivDataset;
  return {
    unitNumber: state.flat.trim(),
    floorNumber: toFloorNumber(state.floor),
    buildingName: parseStructuredAddress({
      block,
      buildingName: isListed ? buildingName : typed,
      estatePhase,
      estateName,
    }),
    streetNumber: state.streetNumber,
    streetName: state.streetOrVillageName,
    district: place.subdistrictNameEnglish,
    city: place.areaNameEnglish,
  };
}

/** An address that was entered before comes back as a line of text. */
function toStoredAddress({ flat, floor, address, district }: HomeInsuranceAddress, places: readonly SubdistrictRow[]) {
  // The stored district is an English name, while the form works with keys. A name without a match
  // leaves the subdistrict undefined.
  const subdistrict = places.find(({ subdistrictNameEnglish }) => subdistrictNameEnglish === district)?.subdistrictKey;
  return { countryCodeISO2: CountryIsoAlpha2Codes.HONG_KONG, flat, floor, unstructuredAddress: address, subdistrict };
}

type Props = {
  addressType: AddressType;
  initialAddress: HomeInsuranceAddress | null;
  /** Is given null while the entries make no address. */
  onChange: (address: HomeInsuranceAddress | null) => void;
};

export function HomeInsuranceAddressInput({ addressType, initialAddress, onChange }: Props) {
  const places = useTypedSelector(selectSubdistrictRows);
  const state = useCustomerAddressState({
    addressFromDB: initialAddress && toStoredAddress(initialAddress, places),
    addressType,
    hasCreditAccount: false,
    isStructuredAddressEnabled: true,
  });

  const address = mapHomeInsuranceAddress(toEnteredAddress(state, places));
  // The effect depends on this text because the address object may be new on each render. With the
  // object as dependency, a report that updates the store could cause a render and so another
  // report.
  const content = JSON.stringify(address);
  // The effect event sees the latest onChange and address without making them dependencies, so
  // callers may pass an inline function.
  const report = useEffectEvent((_content: string) => onChange(address));
  useEffect(() => {
    report(content);
  }, [content]);

  return <HongKongAddressGroup {...mapAddressStateToAddressGroupProps(state)} />;
}
