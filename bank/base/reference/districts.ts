/*
 * Holds the areas, districts and subdistricts of Hong Kong with their English and Chinese names,
 * and derives keys and texts from them at load. placeKey turns an English name into the key that
 * addresses carry, and the same key, lowercased, ends the id of its text. findDistrictOf leads
 * from a subdistrict up to its district and area, while placeName leads from a key back to a name.
 * Since everything derives from the English names, changing the spelling of one changes its key,
 * and rows elsewhere that hold the old key no longer match.
 */
import type { ContentTexts } from '../../frame/domain.ts';

/** Chinese names by English name. */
type Names = Record<string, string>;

/**
 * The English names have to agree with the `area` values in DISTRICTS, because the two meet only
 * through the key made from them.
 */
const AREAS: Names = { 'Hong Kong Island': '香港島', Kowloon: '九龍', 'New Territories': '新界' };

/**
 * A subdistrict name may appear under one district only, since findDistrictOf stops at the first
 * match and the texts hold one entry for each key. It may equal the name of a district, as "Wan
 * Chai" does, because the kind is part of the text id.
 */
const DISTRICTS: { area: string; en: string; zh: string; subdistricts: Names }[] = [
  {
    area: 'Hong Kong Island',
    en: 'Central and Western',
    zh: '中西區',
    subdistricts: {
      'Kennedy Town': '堅尼地城',
      'Shek Tong Tsui': '石塘咀',
      'Sai Ying Pun': '西營盤',
      'Sheung Wan': '上環',
      Central: '中環',
      Admiralty: '金鐘',
      'Mid-Levels': '半山',
      'The Peak': '山頂',
    },
  },
  {
    area: 'Hong Kong Island',
    en: 'Wan Chai',
    zh: '灣仔區',
    subdistricts: {
      'Wan Chai': '灣仔',
      'Causeway Bay': '銅鑼灣',
      'Happy Valley': '跑馬地',
      'Tai Hang': '大坑',
      'So Kon Po': '掃桿埔',
      "Jardine's Lookout": '渣甸山',
      'Tin Hau': '天后',
    },
  },
  {
    area: 'Hong Kong Island',
    en: 'Eastern',
    zh: '東區',
    subdistricts: {
      'Braemar Hill': '寶馬山',
      'North Point': '北角',
      'Quarry Bay': '鰂魚涌',
      'Sai Wan Ho': '西灣河',
      'Shau Kei Wan': '筲箕灣',
      'Chai Wan': '柴灣',
      'Siu Sai Wan': '小西灣',
    },
  },
  {
    area: 'Hong Kong Island',
    en: 'Southern',
    zh: '南區',
    subdistricts: {
      'Pok Fu Lam': '薄扶林',
      Aberdeen: '香港仔',
      'Ap Lei Chau': '鴨脷洲',
      'Wong Chuk Hang': '黃竹坑',
      'Shouson Hill': '壽臣山',
      'Repulse Bay': '淺水灣',
      'Chung Hom Kok': '舂磡角',
      Stanley: '赤柱',
      'Tai Tam': '大潭',
      'Shek O': '石澳',
    },
  },
  {
    area: 'Kowloon',
    en: 'Yau Tsim Mong',
    zh: '油尖旺區',
    subdistricts: {
      'Tsim Sha Tsui': '尖沙咀',
      Jordan: '佐敦',
      'Yau Ma Tei': '油麻地',
      'West Kowloon': '西九龍',
      "King's Park": '京士柏',
      'Mong Kok': '旺角',
      'Tai Kok Tsui': '大角咀',
    },
  },
  {
    area: 'Kowloon',
    en: 'Sham Shui Po',
    zh: '深水埗區',
    subdistricts: {
      'Mei Foo': '美孚',
      'Lai Chi Kok': '荔枝角',
      'Cheung Sha Wan': '長沙灣',
      'Sham Shui Po': '深水埗',
      'Shek Kip Mei': '石硤尾',
      'Yau Yat Tsuen': '又一村',
      'Tai Wo Ping': '大窩坪',
      'Stonecutters Island': '昂船洲',
    },
  },
  {
    area: 'Kowloon',
    en: 'Kowloon City',
    zh: '九龍城區',
    subdistricts: {
      'Hung Hom': '紅磡',
      'To Kwa Wan': '土瓜灣',
      'Ma Tau Kok': '馬頭角',
      'Ma Tau Wai': '馬頭圍',
      'Kai Tak': '啟德',
      'Kowloon City': '九龍城',
      'Ho Man Tin': '何文田',
      'Kowloon Tong': '九龍塘',
      'Beacon Hill': '筆架山',
    },
  },
  {
    area: 'Kowloon',
    en: 'Wong Tai Sin',
    zh: '黃大仙區',
    subdistricts: {
      'San Po Kong': '新蒲崗',
      'Wong Tai Sin': '黃大仙',
      'Tung Tau': '東頭',
      'Wang Tau Hom': '橫頭磡',
      'Lok Fu': '樂富',
      'Diamond Hill': '鑽石山',
      'Tsz Wan Shan': '慈雲山',
      'Ngau Chi Wan': '牛池灣',
    },
  },
  {
    area: 'Kowloon',
    en: 'Kwun Tong',
    zh: '觀塘區',
    subdistricts: {
      'Ping Shek': '坪石',
      'Kowloon Bay': '九龍灣',
      'Ngau Tau Kok': '牛頭角',
      'Jordan Valley': '佐敦谷',
      'Kwun Tong': '觀塘',
      'Sau Mau Ping': '秀茂坪',
      'Lam Tin': '藍田',
      'Yau Tong': '油塘',
      'Lei Yue Mun': '鯉魚門',
    },
  },
  {
    area: 'New Territories',
    en: 'Kwai Tsing',
    zh: '葵青區',
    subdistricts: { 'Kwai Chung': '葵涌', 'Tsing Yi': '青衣' },
  },
  {
    area: 'New Territories',
    en: 'Tsuen Wan',
    zh: '荃灣區',
    subdistricts: {
      'Tsuen Wan': '荃灣',
      'Lei Muk Shue': '梨木樹',
      'Ting Kau': '汀九',
      'Sham Tseng': '深井',
      'Tsing Lung Tau': '青龍頭',
      'Ma Wan': '馬灣',
      'Sunny Bay': '欣澳',
    },
  },
  {
    area: 'New Territories',
    en: 'Tuen Mun',
    zh: '屯門區',
    subdistricts: { 'Tai Lam Chung': '大欖涌', 'So Kwun Wat': '掃管笏', 'Tuen Mun': '屯門', 'Lam Tei': '藍地' },
  },
  {
    area: 'New Territories',
    en: 'Yuen Long',
    zh: '元朗區',
    subdistricts: {
      'Hung Shui Kiu': '洪水橋',
      'Ha Tsuen': '廈村',
      'Lau Fau Shan': '流浮山',
      'Tin Shui Wai': '天水圍',
      'Yuen Long': '元朗',
      'San Tin': '新田',
      'Lok Ma Chau': '落馬洲',
      'Kam Tin': '錦田',
      'Shek Kong': '石崗',
      'Pat Heung': '八鄉',
    },
  },
  {
    area: 'New Territories',
    en: 'North',
    zh: '北區',
    subdistricts: {
      Fanling: '粉嶺',
      'Luen Wo Hui': '聯和墟',
      'Sheung Shui': '上水',
      'Shek Wu Hui': '石湖墟',
      'Sha Tau Kok': '沙頭角',
      'Luk Keng': '鹿頸',
      'Wu Kau Tang': '烏蛟騰',
    },
  },
  {
    area: 'New Territories',
    en: 'Tai Po',
    zh: '大埔區',
    subdistricts: {
      'Tai Po Market': '大埔墟',
      'Tai Po': '大埔',
      'Tai Po Kau': '大埔滘',
      'Tai Mei Tuk': '大尾篤',
      'Shuen Wan': '船灣',
      'Cheung Muk Tau': '樟木頭',
      'Kei Ling Ha': '企嶺下',
    },
  },
  {
    area: 'New Territories',
    en: 'Sha Tin',
    zh: '沙田區',
    subdistricts: {
      'Tai Wai': '大圍',
      'Sha Tin': '沙田',
      'Fo Tan': '火炭',
      'Ma Liu Shui': '馬料水',
      'Wu Kai Sha': '烏溪沙',
      'Ma On Shan': '馬鞍山',
    },
  },
  {
    area: 'New Territories',
    en: 'Sai Kung',
    zh: '西貢區',
    subdistricts: {
      'Clear Water Bay': '清水灣',
      'Sai Kung': '西貢',
      'Tai Mong Tsai': '大網仔',
      'Tseung Kwan O': '將軍澳',
      'Hang Hau': '坑口',
      'Tiu Keng Leng': '調景嶺',
      'Ma Yau Tong': '馬游塘',
    },
  },
  {
    area: 'New Territories',
    en: 'Islands',
    zh: '離島區',
    subdistricts: {
      'Cheung Chau': '長洲',
      'Peng Chau': '坪洲',
      'Lantau Island': '大嶼山',
      'Tung Chung': '東涌',
      'Discovery Bay': '愉景灣',
      'Lamma Island': '南丫島',
    },
  },
];

/** "Jardine's Lookout" has the key JARDINES_LOOKOUT. */
export const placeKey = (name: string) => name.replace("'", '').replace(/\W/g, '_').toUpperCase();

/**
 * Keeps the keys and leaves the names behind: the second entry has the area HONG_KONG_ISLAND, the
 * district WAN_CHAI, and subdistricts from WAN_CHAI to TIN_HAU.
 */
export const HONG_KONG_DISTRICTS = DISTRICTS.map(({ area, en, subdistricts }) => ({
  area: placeKey(area),
  districtKey: placeKey(en),
  subdistrictKeys: Object.keys(subdistricts).map(placeKey),
}));

/**
 * NORTH_POINT leads to the district EASTERN in HONG_KONG_ISLAND. A key that no district lists
 * gives undefined, which callers have to handle. The comparison is exact, so the key must be in
 * capitals.
 */
export const findDistrictOf = (subdistrictKey: string) =>
  HONG_KONG_DISTRICTS.find(({ subdistrictKeys }) => subdistrictKeys.includes(subdistrictKey));

/**
 * Pairs of English and Chinese names, grouped by kind. The property names become part of the text
 * ids and are the kinds that placeName accepts, so renaming one changes both.
 */
const NAMES = {
  areaName: Object.entries(AREAS),
  districtName: DISTRICTS.map(({ en, zh }) => [en, zh] as const),
  subdistrictName: DISTRICTS.flatMap(({ subdistricts }) => Object.entries(subdistricts)),
};

/**
 * Lowercases the key but not the kind: districtName with SHA_TIN gives
 * "district.districtName.sha_tin". Writing and reading the texts both go through here, which keeps
 * their ids the same.
 */
const textKey = (kind: string, key: string) => `district.${kind}.${key.toLowerCase()}`;

/**
 * One flat map for all kinds. The kind keeps equal names apart: under districtName "wan_chai" is
 * 灣仔區, and under subdistrictName it is 灣仔. Two equal keys within one kind would leave only the
 * later text. The base domain registers this same map among its texts.
 */
export const districtTexts: ContentTexts = Object.fromEntries(
  Object.entries(NAMES).flatMap(([kind, names]) => names.map(([en, zh]) => [textKey(kind, placeKey(en)), { en, zh }])),
);

/**
 * Falls back to the key when no text has its id, so an unknown place shows its raw key and does
 * not fail. English is the default: TAI_PO as a subdistrict gives "Tai Po", and with "zh" it gives
 * 大埔.
 */
export const placeName = (kind: keyof typeof NAMES, key: string, language: 'en' | 'zh' = 'en') =>
  districtTexts[textKey(kind, key)]?.[language] ?? key;
