/*
 * Turns a table of mainland provinces and their cities, named in English and traditional Chinese,
 * into nested records. Provinces and cities pass through the same helper, so both have the same
 * shape: a key derived from the English name, and a display name in two languages. The list is
 * built once, when the module loads, and keeps the order of the rows, which is alphabetical in
 * English.
 */
import { placeKey } from './districts.ts';

/** A municipality has no cities below it. */
const ROWS: [en: string, zh: string, cities: Record<string, string>][] = [
  ['Anhui', '安徽', { Hefei: '合肥', Wuhu: '蕪湖', Bengbu: '蚌埠' }],
  ['Beijing', '北京', {}],
  ['Chongqing', '重慶', {}],
  ['Fujian', '福建', { Fuzhou: '福州', Xiamen: '廈門', Quanzhou: '泉州', Zhangzhou: '漳州' }],
  ['Gansu', '甘肅', { Lanzhou: '蘭州', Tianshui: '天水' }],
  [
    'Guangdong',
    '廣東',
    {
      Guangzhou: '廣州',
      Shenzhen: '深圳',
      Zhuhai: '珠海',
      Foshan: '佛山',
      Dongguan: '東莞',
      Zhongshan: '中山',
      Huizhou: '惠州',
      Jiangmen: '江門',
      Zhaoqing: '肇慶',
      Shantou: '汕頭',
    },
  ],
  ['Guangxi', '廣西', { Nanning: '南寧', Guilin: '桂林', Liuzhou: '柳州' }],
  ['Guizhou', '貴州', { Guiyang: '貴陽', Zunyi: '遵義' }],
  ['Hainan', '海南', { Haikou: '海口', Sanya: '三亞' }],
  ['Hebei', '河北', { Shijiazhuang: '石家莊', Tangshan: '唐山', Baoding: '保定' }],
  ['Heilongjiang', '黑龍江', { Harbin: '哈爾濱', Daqing: '大慶' }],
  ['Henan', '河南', { Zhengzhou: '鄭州', Luoyang: '洛陽', Kaifeng: '開封' }],
  ['Hubei', '湖北', { Wuhan: '武漢', Yichang: '宜昌' }],
  ['Hunan', '湖南', { Changsha: '長沙', Zhuzhou: '株洲' }],
  ['Inner Mongolia', '內蒙古', { Hohhot: '呼和浩特', Baotou: '包頭' }],
  ['Jiangsu', '江蘇', { Nanjing: '南京', Suzhou: '蘇州', Wuxi: '無錫' }],
  ['Jiangxi', '江西', { Nanchang: '南昌', Ganzhou: '贛州' }],
  ['Jilin', '吉林', { Changchun: '長春', Jilin: '吉林' }],
  ['Liaoning', '遼寧', { Shenyang: '瀋陽', Dalian: '大連' }],
  ['Ningxia', '寧夏', { Yinchuan: '銀川', Wuzhong: '吳忠' }],
  ['Qinghai', '青海', { Xining: '西寧', Haidong: '海東' }],
  ['Shaanxi', '陝西', { "Xi'an": '西安', Baoji: '寶雞' }],
  ['Shandong', '山東', { Jinan: '濟南', Qingdao: '青島', Yantai: '煙台' }],
  ['Shanghai', '上海', {}],
  ['Shanxi', '山西', { Taiyuan: '太原', Datong: '大同' }],
  ['Sichuan', '四川', { Chengdu: '成都', Mianyang: '綿陽' }],
  ['Tianjin', '天津', {}],
  ['Tibet', '西藏', { Lhasa: '拉薩', Shigatse: '日喀則' }],
  ['Xinjiang', '新疆', { Urumqi: '烏魯木齊', Karamay: '克拉瑪依' }],
  ['Yunnan', '雲南', { Kunming: '昆明', Lijiang: '麗江' }],
  ['Zhejiang', '浙江', { Hangzhou: '杭州', Ningbo: '寧波', Wenzhou: '溫州' }],
];

/**
 * The key comes from the English name alone, so a changed spelling in the table changes the key as
 * well. Jilin is both a province and one of its own cities, and the two are told apart by their
 * nesting.
 */
const place = (en: string, zhHant: string) => ({ key: placeKey(en), displayName: { en, zhHant } });

/**
 * Beijing, for one, comes out with `cities: []`, so a reader can go through the cities of any
 * province without a check for undefined.
 */
export const CHINA_PROVINCES = ROWS.map(([en, zh, cities]) => ({
  ...place(en, zh),
  cities: Object.entries(cities).map(([cityEn, cityZh]) => place(cityEn, cityZh)),
}));
