/*
 * Suggests structured addresses for old free-text ones and puts them on record once the customer
 * agrees. Suggestions are worked out afresh on each call, and only while a cleansing confirmation
 * is open.
 */
import { suggestAddresses } from '../../base/reference/addresses.ts';
import type { Address, Customer } from '../customer.ts';

const FIELDS = { RESIDENTIAL: 'residentialAddress', MAILING: 'mailingAddress' } as const;

/** The building of the bank's data set that a free-text address in Hong Kong names, if it names one. */
function suggestFor(address: Address | null): Address | null {
  const text =
    address?.sourceType === 'RAW' && address.countryCodeISO2 === 'HK' ? address.unstructuredAddress : undefined;
  // “Flat 7, 23/F, Blk 2, Camellia Garden, Shatin” gives flat 7, floor 23, block 2 and the name
  // Camellia Garden; the rest is ignored.
  const parts = text && /^Flat (\w+), (\d+)\/F, (?:Blk (\w+), )?([^,]+)/.exec(text);
  if (!parts) return null;

  const [, flat, floor, block, name = ''] = parts;
  // Without a block in the text, only a building that has none either will match.
  const match = suggestAddresses(name).find((known) => ('block' in known ? known.block : undefined) === block);
  if (!match) return null;
  const { kivAddressId: buildingId, use: _, ...building } = match;
  return { ...building, buildingId, flat, floor, sourceType: 'KIV_DATASET', countryCodeISO2: 'HK' };
}

export function cleansedAddressActions(customer: Customer) {
  const isAsked = customer.personalDetailsConfirmations.some(
    ({ source, confirmedAt }) => source === 'ADDRESS_CLEANSING' && !confirmedAt,
  );
  return (isAsked ? (['RESIDENTIAL', 'MAILING'] as const) : []).map((addressType) => ({
    addressType,
    suggestedAddress: suggestFor(customer[FIELDS[addressType]]),
  }));
}

export function adoptSuggestedAddresses(customer: Customer): void {
  for (const { addressType, suggestedAddress } of cleansedAddressActions(customer)) {
    // An address that couldn’t be placed stays as it was.
    if (suggestedAddress) customer[FIELDS[addressType]] = suggestedAddress;
  }
}
