import { findBuilding } from '../../base/reference/addresses.ts';
import { findDistrictOf } from '../../base/reference/districts.ts';
import { CHINA_PROVINCES } from '../../base/reference/provinces.ts';
import { invalidInput } from '../../frame/BankError.ts';
import type { AutocompleteV2Filter, CustomerAddressInput } from '../../frame/schema.generated.ts';
import type { Address } from '../customer.ts';
import { englishText, knownCountry, optionalText, required, requiredText } from './answerChecks.ts';

const MAX_PART_LENGTH = 12;
/** Room for the commas that replace line breaks. */
const MAX_LINE_LENGTH = 200;
export const PO_BOX = /\b(g\.? ?)?p\.? ?o\.? ?box\b|[郵邮]政信箱/i;

const part = (text: string | null | undefined, what: string) => optionalText(text, what, MAX_PART_LENGTH);
const englishLine = (input: CustomerAddressInput) => englishText(input.unstructuredAddress, 'address', MAX_LINE_LENGTH);

function inHongKong(input: CustomerAddressInput, filters: readonly AutocompleteV2Filter[]): Partial<Address> {
  const unit = { flat: part(input.flat, 'flat'), floor: part(input.floor, 'floor'), postalCode: '000000' };
  if (input.sourceType === 'KIV_DATASET') {
    // The list's own entry counts, whatever else was sent with its id.
    const { kivAddressId, use: _, ...building } = required(findBuilding(input.buildingId, filters), 'building');
    return { ...unit, ...building, sourceType: 'KIV_DATASET', buildingId: kivAddressId };
  }
  const subdistrict = requiredText(input.subdistrict, 'district');
  const { area: region, districtKey: district } = required(findDistrictOf(subdistrict), 'district');
  const place = { block: part(input.block, 'block'), unstructuredAddress: englishLine(input) };
  return { ...unit, ...place, sourceType: input.sourceType, subdistrict, district, region };
}

function onTheMainland({ region, district, postalCode, unstructuredAddress }: CustomerAddressInput): Partial<Address> {
  const province = required(
    CHINA_PROVINCES.find(({ key }) => key === region),
    'province',
  );
  const city = province.cities.find(({ key }) => key === district);
  if (province.cities.length > 0 && !city) throw invalidInput('This city is not in that province.');
  if (!postalCode?.match(/^\d{6}$/)) throw invalidInput('A mainland postal code has six digits.');
  const line = requiredText(unstructuredAddress, 'address', MAX_LINE_LENGTH);
  return { region: province.key, district: city?.key, postalCode, unstructuredAddress: line };
}

function partsOf(input: CustomerAddressInput, filters: readonly AutocompleteV2Filter[]): Partial<Address> {
  if (input.countryCodeISO2 === 'HK') return inHongKong(input, filters);
  if (input.countryCodeISO2 === 'CN') return onTheMainland(input);
  return { unstructuredAddress: englishLine(input), postalCode: part(input.postalCode, 'postal code') };
}

/** `filters` name the buildings that this kind of address cannot be in. */
export function parseAddress(input: CustomerAddressInput, filters: readonly AutocompleteV2Filter[] = []): Address {
  if (PO_BOX.test(input.unstructuredAddress ?? '')) throw invalidInput('A PO box is not an address.');
  return { sourceType: 'RAW', countryCodeISO2: knownCountry(input.countryCodeISO2), ...partsOf(input, filters) };
}
