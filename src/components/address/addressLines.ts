import { isNonEmptyString } from '#/components/strings/isNonEmptyString';

type Fields<Name extends string> = Partial<Record<Name, string | null>>;
type Street = Fields<'streetNumber' | 'streetOrVillageName'>;
type Building = Fields<'block' | 'buildingName' | 'estatePhase' | 'estateName'>;

function presentParts(...parts: (string | null | undefined)[]): string[] {
  return parts.filter(isNonEmptyString).map((part) => part.trim());
}

/** Chinese names take the Chinese comma. */
export const joinAddress = (parts: readonly string[]): string =>
  parts.join(parts.every((part) => /[\u4e00-\u9fff]/.test(part)) ? '，' : ', ');

/** A bare "2" or "B" means nothing in a line of its own; "Tower 2" already says what it is. */
export function labelled(label: string, part: string | null | undefined) {
  return part?.trim().replace(/^([A-Z]?\d+[A-Z]?|[A-Z]|[IVX]+)$/i, `${label} $1`);
}

export function parseStreetOrVillage({ streetNumber, streetOrVillageName }: Street): string {
  return presentParts(streetNumber, streetOrVillageName).join(' ');
}

/** A Hong Kong address on one line, from the smallest unit to the street. */
export function parseStructuredAddress(address: Building & Street): string {
  const parts = presentParts(
    labelled('Block', address.block),
    address.buildingName,
    labelled('Phase', address.estatePhase),
    address.estateName,
    parseStreetOrVillage(address),
  );
  return [...new Set(parts)].join(', ');
}

export function formatDistrictData({
  region,
  district,
  subdistrict,
}: Fields<'region' | 'district' | 'subdistrict'>): string {
  // Many districts are named after one of their subdistricts.
  return joinAddress([...new Set(presentParts(subdistrict, district, region))]);
}
