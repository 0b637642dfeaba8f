/*
 * Suggests addresses and places for typed text, and writes addresses out as one English line. The
 * building list is made once at load from short rows, with districts and Chinese names filled in
 * from the district tables. A query is cleaned of flat and floor, then matched word by word
 * against a text that holds the English and Chinese forms of each building. Places abroad and in
 * mainland China go through the same search with their own list. The filters passed in decide
 * which buildings take part, both in suggestions and in a lookup by id.
 */
import type { AutocompleteV2Filter } from '../../frame/schema.generated.ts';
import { COUNTRIES, countryName } from './countries.ts';
import { findDistrictOf, placeName } from './districts.ts';
import { CHINA_PROVINCES } from './provinces.ts';

const MAX_SUGGESTIONS = 10;

/**
 * Read by position in `locate`, so the order of the columns matters. The subdistrict is a key such
 * as NORTH_POINT and not a display name.
 */
type Row = [
  name: string,
  streetNumber: string,
  street: string,
  subdistrict: string,
  chineseName: string,
  chineseStreet: string,
];

/**
 * Each estate becomes three addresses, for blocks 1 to 3, so these six rows give 18.
 */
const ESTATES: Row[] = [
  ['Harbour Lights', '18', 'Java Road', 'NORTH_POINT', '臨海薈', '渣華道'],
  ['Camellia Garden', '2', 'Tai Chung Kiu Road', 'SHA_TIN', '山茶花園', '大涌橋路'],
  ['Seabreeze Terrace', '9', 'Tong Chun Street', 'TSEUNG_KWAN_O', '海風臺', '唐俊街'],
  ['Banyan Court', '33', 'Tat Tung Road', 'TUNG_CHUNG', '榕苑', '達東路'],
  ['Pearl Bay Estate', '7', 'Hung Lok Road', 'HUNG_HOM', '珍珠灣邨', '紅樂道'],
  ['Willow Park', '120', 'Castle Peak Road', 'TUEN_MUN', '翠柳園', '青山公路'],
];

const HOUSES: Row[] = [
  ['Kapok Mansion', '52', 'Belcher’s Street', 'KENNEDY_TOWN', '木棉大廈', '卑路乍街'],
  ['Fortune House', '211', 'Johnston Road', 'WAN_CHAI', '福星樓', '莊士敦道'],
  ['Lotus Building', '86', 'Argyle Street', 'MONG_KOK', '蓮花大廈', '亞皆老街'],
  ['Magpie Court', '14', 'Kwong Fuk Road', 'TAI_PO', '喜鵲閣', '廣福道'],
  ['Sunrise Lodge', '5', 'Sing Woo Road', 'HAPPY_VALLEY', '旭日閣', '成和道'],
  ['Jade Villa', '61', 'Kau Yuk Road', 'YUEN_LONG', '翡翠別墅', '教育路'],
];

const OFFICES: Row[] = [
  ['Compass Tower', '100', 'Des Voeux Road Central', 'CENTRAL', '指南大廈', '德輔道中'],
  ['Lantern Centre', '77', 'Hoi Yuen Road', 'KWUN_TONG', '燈籠中心', '開源道'],
  ['Junk Bay Plaza', '28', 'Canton Road', 'TSIM_SHA_TSUI', '帆船廣場', '廣東道'],
  ['Orchid Commercial Building', '979', 'King’s Road', 'QUARRY_BAY', '蘭花商業大廈', '英皇道'],
  ['Typhoon Works', '40', 'Wong Chuk Hang Road', 'WONG_CHUK_HANG', '颱風工業大廈', '黃竹坑道'],
  ['Weavers Exchange', '45', 'Sha Tsui Road', 'TSUEN_WAN', '織匯', '沙咀道'],
];

const LODGINGS: Row[] = [
  ['Scholars Hall', '93', 'Pok Fu Lam Road', 'SAI_YING_PUN', '學人堂', '薄扶林道'],
  ['Ferry Pier Hotel', '12', 'Hung Luen Road', 'HUNG_HOM', '碼頭酒店', '紅鸞道'],
];

/**
 * Maps a filter to the use it removes. RESIDENTIAL is not among the values, so homes remain even
 * when both filters are set.
 */
const EXCLUDED_USES: Record<AutocompleteV2Filter, string> = {
  EXCLUDE_NON_RESIDENTIAL: 'COMMERCIAL',
  EXCLUDE_NON_PERMANENT: 'LODGING',
};

/**
 * Skips the English name at the front of the row, since the caller stores it as estateName or as
 * buildingName.
 */
function locate([, streetNumber, streetOrVillageName, subdistrict, name, street]: Row, use: string) {
  const { area: region, districtKey: district } = findDistrictOf(subdistrict) ?? {};
  const places = [placeName('areaName', region ?? '', 'zh'), placeName('subdistrictName', subdistrict, 'zh')];
  // Chinese order runs from the largest part to the smallest: the row of Harbour Lights gives
  // 香港島北角渣華道18號臨海薈.
  const chineseAddress = `${places.join('')}${street}${streetNumber}號${name}`;
  return { use, streetNumber, streetOrVillageName, subdistrict, district, region, chineseAddress };
}

/**
 * The ids count positions in the joined list: blocks 1 to 3 of Harbour Lights are address-1 to
 * address-3, and Kapok Mansion is address-19. A row inserted anywhere but at the end shifts the
 * ids after it.
 */
const ADDRESSES = [
  ...ESTATES.flatMap((row) =>
    ['1', '2', '3'].map((block) => ({ ...locate(row, 'RESIDENTIAL'), estateName: row[0], block })),
  ),
  ...HOUSES.map((row) => ({ ...locate(row, 'RESIDENTIAL'), buildingName: row[0] })),
  ...OFFICES.map((row) => ({ ...locate(row, 'COMMERCIAL'), buildingName: row[0] })),
  ...LODGINGS.map((row) => ({ ...locate(row, 'LODGING'), buildingName: row[0] })),
].map((address, index) => ({ ...address, kivAddressId: `address-${index + 1}` }));

interface AddressParts {
  flat?: string;
  floor?: string;
  block?: string;
  buildingName?: string;
  estateName?: string;
  estatePhase?: string;
  streetNumber?: string;
  streetOrVillageName?: string;
  subdistrict?: string;
  region?: string;
  unstructuredAddress?: string;
}

/**
 * A number with up to two letters on either side, one or two letters, or a Roman numeral. The last
 * form is needed for marks such as "III", which is too long for the second.
 */
const MARK = '(?:[A-Z]{0,2}\\d+[A-Z]{0,2}|[A-Z]{1,2}|[IVX]+)';
/**
 * Anchored at both ends, so one longer word such as "Room" keeps the whole part from getting a
 * label.
 */
const MARKS = new RegExp(`^${MARK}(?: ?[-&/,] ?${MARK})*$`, 'i');

/** "B" is "Flat B" and "12-13" is "Flat 12-13", but "Room 1203" and "Tower 2" already say what they are. */
export const labelled = (label: string, part: string | null | undefined) =>
  part?.trim().replace(MARKS, (marks) => `${label} ${marks}`);

function formatAddress(address: AddressParts): string {
  // Goes from the smallest part to the largest and drops what is empty. Block 2 of Harbour Lights
  // reads "Block 2, Harbour Lights, 18 Java Road, North Point, Hong Kong Island".
  return [
    labelled('Flat', address.flat),
    address.floor && `${address.floor}/F`,
    labelled('Block', address.block),
    address.unstructuredAddress,
    address.buildingName,
    labelled('Phase', address.estatePhase),
    address.estateName,
    [address.streetNumber, address.streetOrVillageName].join(' ').trim(),
    address.subdistrict && placeName('subdistrictName', address.subdistrict),
    address.region && placeName('areaName', address.region),
  ]
    .filter(Boolean)
    .join(', ');
}

type FullAddressParts = AddressParts & { countryCodeISO2: string; district?: string; postalCode?: string };

/** A mainland address keeps its province in `region` and its city in `district`. */
export function formatFullAddress(address: FullAddressParts): string {
  if (address.countryCodeISO2 === 'HK') return formatAddress(address);
  // For a region that is no mainland province key this finds nothing, and the line then consists
  // of the free text, postal code and country.
  const province = CHINA_PROVINCES.find(({ key }) => key === address.region);
  const city = province?.cities.find(({ key }) => key === address.district);
  return [
    address.unstructuredAddress,
    city?.displayName.en,
    province?.displayName.en,
    address.postalCode,
    countryName(address.countryCodeISO2),
  ]
    .filter(Boolean)
    .join(', ');
}

function search<Item>(items: Item[], input: string, textOf: (item: Item) => string): Item[] {
  const words = input.toLowerCase().match(/[\p{L}\d]+/gu);
  // match gives null when the input has no letter or digit, so blank input suggests nothing.
  if (!words) return [];
  // Each word may stand anywhere in the text, in any order and inside longer words: "java 18"
  // finds 18 Java Road. The order of the list decides which items survive the limit.
  return items
    .filter((item) => words.every((word) => textOf(item).toLowerCase().includes(word)))
    .slice(0, MAX_SUGGESTIONS);
}

const buildingsLeftBy = (filters: readonly AutocompleteV2Filter[]) =>
  ADDRESSES.filter(({ use }) => !filters.some((filter) => EXCLUDED_USES[filter] === use));

/**
 * Searches only what the filters leave, so the id of an office is not found under
 * EXCLUDE_NON_RESIDENTIAL.
 */
export const findBuilding = (id: string | null | undefined, filters: readonly AutocompleteV2Filter[]) =>
  buildingsLeftBy(filters).find(({ kivAddressId }) => kivAddressId === id);

function searchedText(building: (typeof ADDRESSES)[number]) {
  const { chineseAddress, district = '' } = building;
  // Writes the block with a digit and with a numeral, as in "2座 第二座". The 零 only fills index 0,
  // and the string ends at 三, so a fourth block needs a longer one.
  const block = 'block' in building ? `${building.block}座 第${'零一二三'[Number(building.block)]}座` : '';
  const districts = [`${placeName('districtName', district)} District`, placeName('districtName', district, 'zh')];
  return [formatAddress(building), ...districts, chineseAddress + block].join(' ');
}

/** Beside these regions, Hong Kong is the city and not its island. */
const CITY = /(?<=kowloon|new territories)\W+hong kong|香港\s*(?=九龍|新界)/gi;

/** The form asks for the flat and the floor by themselves, so no building is known by them. */
const HOME = /\b(flat|room|unit)\s+\w+|\b\w+\s*(\/\s*f|floor)\b|[\da-z一二三四五六七八九十]+\s*(樓|字樓|室)|地下$/gi;

/**
 * Chinese is written without spaces and leaves out parts of an address. What no address has as it was typed is
 * therefore looked for character by character.
 */
export function suggestAddresses(input: string, filters: readonly AutocompleteV2Filter[] = []) {
  const find = (words: string) => search(buildingsLeftBy(filters), words, searchedText);
  const typed = input
    .replace(CITY, '')
    .replace(HOME, ' ')
    .replace(/\bblk\b/gi, 'block');
  const found = find(typed);
  // As one word, 北角臨海薈2座 matches nothing, because the street stands between 北角 and 臨海薈. Split into
  // 北, 角, 臨, 海, 薈 and 2座 it finds block 2 alone. The block number stays joined to 座 so that the
  // digit cannot match a street number.
  return found.length > 0 ? found : find(typed.replace(/(\d+|[一二三])座|\p{Script=Han}/gu, ' $& '));
}

export function suggestAddressLines(input: string, stripDistrict: boolean) {
  // Spread over the address, the undefined values hide its subdistrict and region, and the line
  // ends with the street.
  const stripped = stripDistrict ? { subdistrict: undefined, region: undefined } : {};
  return suggestAddresses(input).map((address) => ({
    infoText: formatAddress({ ...address, ...stripped }),
  }));
}

const CITIES: Record<string, string[]> = {
  AU: ['Brisbane', 'Melbourne', 'Perth', 'Sydney'],
  CA: ['Calgary', 'Montreal', 'Toronto', 'Vancouver'],
  FR: ['Lyon', 'Marseille', 'Paris'],
  GB: ['Birmingham', 'Edinburgh', 'London', 'Manchester'],
  IN: ['Bengaluru', 'Delhi', 'Mumbai'],
  JP: ['Kyoto', 'Osaka', 'Tokyo'],
  MY: ['Ipoh', 'Kuala Lumpur', 'Penang'],
  PH: ['Cebu', 'Davao', 'Manila'],
  TW: ['Kaohsiung', 'Taichung', 'Taipei'],
  US: ['Boston', 'Chicago', 'Los Angeles', 'New York', 'San Francisco'],
};

/**
 * Cities abroad come first, then countries, then mainland places, and a search cut at the limit
 * favours them in that order. The Set removes a repeated name: a province listed for itself would
 * otherwise show its name twice before "China".
 */
const PLACES = [
  ...Object.entries(CITIES).flatMap(([country, cities]) =>
    cities.map((city) => ({ country, infoText: `${city}, ${countryName(country)}`, chineseName: '' })),
  ),
  ...COUNTRIES.map(({ isoAlpha2Code, englishName, chineseName }) => ({
    country: isoAlpha2Code,
    infoText: englishName,
    chineseName,
  })),
  ...CHINA_PROVINCES.flatMap((province) =>
    [province, ...province.cities].map((place) => ({
      country: 'CN',
      infoText: [...new Set([place.displayName.en, province.displayName.en, 'China'])].join(', '),
      chineseName: place.displayName.zhHant,
    })),
  ),
];

export function suggestPlaces(input: string, country?: string | null) {
  const candidates = PLACES.filter((place) => !country || place.country === country);
  // The Chinese name is searched but not shown, since infoText holds only English.
  return search(candidates, input, (place) => `${place.infoText} ${place.chineseName}`);
}
