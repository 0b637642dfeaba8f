import { act } from '@testing-library/react-native';
import { AddressType } from '#/core/graphql/schema.generated';
import { renderHookWithApp } from '#testing/renderWithApp';
import { getAddressAutocompleteFilters, type StoredAddress, seedAddress, toAddressInput } from './addressForm';
import { ValidationLength, validateMandatoryAddressField } from './addressValidation';
import { useCustomerAddressState } from './useCustomerAddressState';

const NORTH_POINT = {
  countryCodeISO2: 'HK',
  region: 'HONG_KONG_ISLAND',
  district: 'EASTERN',
  subdistrict: 'NORTH_POINT',
};
const LISTED: StoredAddress = {
  ...NORTH_POINT,
  sourceType: 'KIV_DATASET',
  flat: 'B',
  block: '2',
  buildingId: 'address-2',
  estateName: 'Harbour Lights',
  streetNumber: '18',
  streetOrVillageName: 'Java Road',
  postalCode: '000000',
};
const MAINLAND: StoredAddress = {
  sourceType: 'RAW',
  countryCodeISO2: 'CN',
  region: 'GUANGDONG',
  district: 'SHENZHEN',
  postalCode: '518057',
  unstructuredAddress: '科苑路66號',
};

test.each([LISTED, MAINLAND])('an untouched address goes back as it came: $countryCodeISO2', (stored) => {
  expect(toAddressInput(seedAddress(stored, { isStructuredAddressEnabled: true }))).toEqual(stored);
});

test.each([
  ['Room 1203\n66 Keyuan Road', 'Room 1203, 66 Keyuan Road'],
  ['南山區\n科苑路66號 ', '南山區，科苑路66號'],
])('the lines of an address become one, with the comma of its language', (address, unstructuredAddress) => {
  const values = seedAddress(undefined, { isStructuredAddressEnabled: false });
  expect(toAddressInput({ ...values, address })).toMatchObject({ unstructuredAddress });
});

test.each([
  ['18/F', '18'],
  ['G /f ', 'G'],
  ['18F', '18'],
  ['UGF', 'UG'],
  ['2nd floor', '2'],
  ['Ground Floor', 'Ground'],
  ['Roof', 'Roof'],
])('the floor %j is sent as %j', (typed, floor) => {
  const values = seedAddress(LISTED, { isStructuredAddressEnabled: true });
  expect(toAddressInput({ ...values, floor: typed })).toMatchObject({ floor });
});

test('without structured addresses a listed building becomes a line, and its block is not said twice', () => {
  expect(toAddressInput(seedAddress(LISTED, { isStructuredAddressEnabled: false }))).toEqual({
    ...NORTH_POINT,
    sourceType: 'RAW',
    flat: 'B',
    block: '2',
    postalCode: '000000',
    unstructuredAddress: 'Harbour Lights, 18 Java Road',
  });
});

test('a new province clears the city, and a new country everything', async () => {
  const { result } = await renderHookWithApp(() =>
    useCustomerAddressState({
      addressFromDB: MAINLAND,
      addressType: AddressType.Mailing,
      hasCreditAccount: false,
      isStructuredAddressEnabled: true,
    }),
  );
  await act(() => result.current.setRegion('GUANGDONG'));
  expect(result.current.city).toBe('SHENZHEN');
  await act(() => result.current.setRegion('HUBEI'));
  expect(result.current.city).toBe('');
  await act(() => result.current.setCountryCodeISO2Data('GB'));
  expect(toAddressInput(result.current)).toEqual({ sourceType: 'RAW', countryCodeISO2: 'GB' });
});

const TYPED: StoredAddress = {
  ...NORTH_POINT,
  sourceType: 'MANUAL',
  flat: 'B',
  unstructuredAddress: 'Harbour Lights, 18 Java Road',
};

test.each([
  ['listed', LISTED],
  ['typed', TYPED],
])('another building leaves nothing of the flat in one that was %s', async (_name, addressFromDB) => {
  const { result } = await renderHookWithApp(() =>
    useCustomerAddressState({
      addressFromDB,
      addressType: AddressType.Residential,
      hasCreditAccount: false,
      isStructuredAddressEnabled: true,
    }),
  );
  const choose = (kivAddressId: string) =>
    act(() =>
      result.current.setStructuredAddress({
        __typename: 'AddressSuggestion',
        ...NORTH_POINT,
        kivAddressId,
        block: null,
        buildingName: 'Lotus Building',
        estateName: null,
        estatePhase: null,
        streetNumber: null,
        streetOrVillageName: null,
      }),
    );
  expect(result.current.flat).toBe('B');
  await choose('address-3');
  expect(result.current.flat).toBe('');
  await act(() => result.current.setFlat('C'));
  await choose('address-3');
  expect(result.current.flat).toBe('C');
  await act(() => result.current.resetStructuredAddress());
  expect(result.current.flat).toBe('');
});

test.each([
  [AddressType.Mailing, true, []],
  [AddressType.Residential, false, ['EXCLUDE_NON_RESIDENTIAL']],
  [AddressType.ResidentialAndMailing, true, ['EXCLUDE_NON_RESIDENTIAL', 'EXCLUDE_NON_PERMANENT']],
])('the search for a %s address, with credit %s, leaves out %j', (addressType, hasCreditAccount, filters) => {
  expect(getAddressAutocompleteFilters({ addressType, hasCreditAccount })).toEqual(filters);
});

test.each([
  ['#08-01, 52 Belcher’s Street (Rear)', undefined],
  ['Tai Po Boxing Club', undefined],
  ['  ', 'common.errors.mandatoryInput'],
  ['科苑路', 'common.errors.nonEnglishCharacter'],
  ['G.P.O. Box 12', 'common.addressGroup.errors.poBox'],
  ['<b>Road</b>', 'common.addressGroup.errors.symbols'],
  ['a'.repeat(161), 'common.addressGroup.errors.tooLong'],
])('the address line %j gives %s', (text, error) => {
  expect(validateMandatoryAddressField(text, ValidationLength.Long)).toBe(error);
});
