import {
  AddressSourceType,
  AddressType,
  AutocompleteV2Filter,
  type CustomerAddressInput,
} from '#/core/graphql/schema.generated';
import type { CustomerAddressFieldsFragment, GetAddressAutocompleteV2Query } from './address.generated';
import { joinAddress, parseStructuredAddress } from './addressLines';
import { HONG_KONG_POSTAL_CODE } from './addressValidation';
import { CountryIsoAlpha2Codes } from './CountryIsoAlpha2Codes';

const { HONG_KONG, CHINA } = CountryIsoAlpha2Codes;

/** A record of the bank, or one built in the app in its shape. */
export type StoredAddress = {
  [Field in keyof CustomerAddressFieldsFragment]?: CustomerAddressFieldsFragment[Field] | null;
};
export type AddressSuggestion = GetAddressAutocompleteV2Query['autocompleteAddressV2'][number];
export type DistrictData = Record<'region' | 'district' | 'subdistrict', string>;

export const NO_BUILDING = {
  buildingId: '',
  buildingName: '',
  estateName: '',
  estatePhase: '',
  streetNumber: '',
  streetOrVillageName: '',
};
export const NO_DISTRICT: DistrictData = { region: '', district: '', subdistrict: '' };
const NO_TYPED_PARTS = { flat: '', floor: '', block: '', city: '', address: '', postcode: '' };

export type AddressValues = typeof NO_BUILDING &
  DistrictData &
  typeof NO_TYPED_PARTS & { sourceType: AddressSourceType; countryCodeISO2: string };

export type AddressDefaults = {
  defaultCountryCodeISO2?: string;
  defaultSourceType?: AddressSourceType;
  isStructuredAddressEnabled: boolean;
};

export function emptyAddress(countryCodeISO2: string, defaults: AddressDefaults): AddressValues {
  const { isStructuredAddressEnabled, defaultSourceType = AddressSourceType.KivDataset } = defaults;
  const isStructured = isStructuredAddressEnabled && countryCodeISO2 === HONG_KONG;
  const sourceType = isStructured ? defaultSourceType : AddressSourceType.Raw;
  return { ...NO_BUILDING, ...NO_DISTRICT, ...NO_TYPED_PARTS, countryCodeISO2, sourceType };
}

export function buildingOf(parts: StoredAddress): typeof NO_BUILDING {
  return {
    buildingId: parts.buildingId ?? '',
    buildingName: parts.buildingName ?? '',
    estateName: parts.estateName ?? '',
    estatePhase: parts.estatePhase ?? '',
    streetNumber: parts.streetNumber ?? '',
    streetOrVillageName: parts.streetOrVillageName ?? '',
  };
}

export function seedAddress(stored: StoredAddress | null | undefined, defaults: AddressDefaults): AddressValues {
  const empty = emptyAddress(stored?.countryCodeISO2 || (defaults.defaultCountryCodeISO2 ?? HONG_KONG), defaults);
  if (!stored?.countryCodeISO2) return empty;

  // A building that cannot be picked here again becomes a line that can be edited.
  const address = stored.unstructuredAddress || parseStructuredAddress({ ...stored, block: null });
  const postcode = stored.postalCode ?? '';
  const region = stored.region ?? '';
  if (stored.countryCodeISO2 === CHINA) return { ...empty, address, postcode, region, city: stored.district ?? '' };
  if (stored.countryCodeISO2 !== HONG_KONG) return { ...empty, address, postcode };

  const home = {
    ...empty,
    flat: stored.flat ?? '',
    floor: stored.floor ?? '',
    block: stored.block ?? '',
    region,
    district: stored.district ?? '',
    subdistrict: stored.subdistrict ?? '',
  };
  if (!defaults.isStructuredAddressEnabled) return { ...home, address };
  return stored.buildingId
    ? { ...home, ...buildingOf(stored), sourceType: AddressSourceType.KivDataset }
    : { ...home, address, sourceType: AddressSourceType.Manual };
}

const filled = (text: string) => joinAddress(text.trim().split(/\s*\n\s*/)) || undefined;

/** "18/F", "18F" and "18th floor", but not "Roof". */
const FLOOR = /(\s*\/\s*|(?<=\d)\s*|(?<=^[LU]?G))F$|((?<=\d)(st|nd|rd|th))?\s+floor$/i;

/** The number alone: whoever writes an address adds the "/F" that many people type. */
export const toFloorNumber = (floor: string) => floor.trim().replace(FLOOR, '');

/** The bank's record has no city: that of a mainland address travels as its district. */
export function toAddressInput(values: AddressValues): CustomerAddressInput {
  const { sourceType, countryCodeISO2 } = values;
  return {
    sourceType,
    countryCodeISO2,
    flat: filled(values.flat),
    floor: filled(toFloorNumber(values.floor)),
    block: filled(values.block),
    buildingId: filled(values.buildingId),
    buildingName: filled(values.buildingName),
    estateName: filled(values.estateName),
    estatePhase: filled(values.estatePhase),
    streetNumber: filled(values.streetNumber),
    streetOrVillageName: filled(values.streetOrVillageName),
    district: filled(countryCodeISO2 === CHINA ? values.city : values.district),
    subdistrict: filled(values.subdistrict),
    region: filled(values.region),
    postalCode: countryCodeISO2 === HONG_KONG ? HONG_KONG_POSTAL_CODE : filled(values.postcode),
    unstructuredAddress: sourceType === AddressSourceType.KivDataset ? undefined : filled(values.address),
  };
}

export type AddressUse = { hasCreditAccount: boolean; addressType: AddressType };

export function getAddressAutocompleteFilters({ hasCreditAccount, addressType }: AddressUse): AutocompleteV2Filter[] {
  if (addressType === AddressType.Mailing) return [];
  const { ExcludeNonResidential, ExcludeNonPermanent } = AutocompleteV2Filter;
  return hasCreditAccount ? [ExcludeNonResidential, ExcludeNonPermanent] : [ExcludeNonResidential];
}
