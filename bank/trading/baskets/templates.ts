import type { ContentTexts } from '../../frame/domain.ts';
import type { InvestmentBasketTemplateSource } from '../../frame/schema.generated.ts';

export interface BasketTemplate {
  readonly source: InvestmentBasketTemplateSource;
  readonly name: string;
  readonly category: string;
  /** RIC and weight in per cent. */
  readonly holdings: readonly (readonly [ric: string, weight: number])[];
  readonly en: readonly [title: string, description: string, information: string];
  readonly zh: readonly [title: string, description: string, information: string];
}

export const BASKET_TEMPLATES: readonly BasketTemplate[] = [
  {
    source: 'THEMES',
    name: 'clean energy',
    category: 'Technology',
    holdings: [
      ['SOLQ.O', 30],
      ['WYVN.O', 25],
      ['NGRD.N', 20],
      ['CHAL.N', 15],
      ['LMWD.P', 10],
    ],
    en: [
      'Clean energy',
      'Companies that make, store and carry power without coal',
      'Solar farms, electric cars, power grids and water. These companies grow with public investment in the energy transition, and suffer when subsidies are cut or interest rates rise.',
    ],
    zh: [
      '潔淨能源',
      '生產、儲存及輸送無煤電力的公司',
      '涵蓋太陽能、電動車、電網及水務。這些公司受惠於能源轉型的公共投資，但補貼削減或利率上升時亦會受壓。',
    ],
  },
  {
    source: 'THEMES',
    name: 'AI & robotics',
    category: 'Technology',
    holdings: [
      ['VNTR.O', 30],
      ['BRMB.O', 25],
      ['THSL.O', 20],
      ['ORRL.O', 15],
      ['LMAI.P', 10],
    ],
    en: [
      'AI and robotics',
      'Chips, software and networks behind thinking machines',
      'From the chips that train artificial intelligence to the software that puts it to work. Expectations are high and already in the price, so disappointing results can weigh heavily.',
    ],
    zh: [
      '人工智能及機械人',
      '智能機器背後的晶片、軟件及網絡',
      '由訓練人工智能的晶片，到把它應用於日常的軟件。市場期望甚高並已反映於股價，業績一旦遜預期，跌幅可以很大。',
    ],
  },
  {
    source: 'THEMES',
    name: 'everyday brands',
    category: 'Daily life',
    holdings: [
      ['HAZL.O', 30],
      ['SLTM.N', 25],
      ['QUIN.N', 25],
      ['GRNL.N', 20],
    ],
    en: [
      'Everyday brands',
      'What people buy in good years and bad',
      'Groceries, drinks, restaurants and online shopping. Sales hold up better than most when the economy slows, while growth is rarely spectacular.',
    ],
    zh: [
      '日常品牌',
      '不論景氣好壞，大家都會買的東西',
      '涵蓋雜貨、飲品、餐飲及網購。經濟放緩時銷情一般較有支持，但增長亦未必突出。',
    ],
  },
  {
    source: 'THEMES',
    name: 'longer lives',
    category: 'Daily life',
    holdings: [
      ['HLTH.N', 35],
      ['VIOL.O', 30],
      ['WRNG.P', 15],
      ['WRNM.P', 20],
    ],
    en: [
      'Longer lives',
      'Medicine and care for an ageing world',
      'Hospitals, vaccines and young drug makers. A single trial can double or halve the price of the smaller ones, which is why they have the smaller weights.',
    ],
    zh: [
      '長壽經濟',
      '為人口老化而設的醫藥及護理',
      '涵蓋醫院、疫苗及新興藥廠。較小型公司的股價可因一次臨床試驗而倍升或腰斬，因此比重亦較低。',
    ],
  },
  {
    source: 'TOP_INVESTORS',
    name: 'Sundew Partners',
    category: 'Value',
    holdings: [
      ['ELMR.N', 30],
      ['LARK.N', 25],
      ['RAIL.N', 25],
      ['SLTM.N', 20],
    ],
    en: [
      'Sundew Partners',
      'Few companies, held for decades',
      'The largest published positions of a partnership that buys sound businesses at a fair price and seldom sells. Positions are reported with a delay of up to 45 days.',
    ],
    zh: [
      '日露合夥基金',
      '持股不多，一持數十年',
      '該合夥基金以合理價格買入穩健企業，甚少賣出。此組合按其已公布的最大持倉編製，持倉資料最多延遲 45 日公布。',
    ],
  },
  {
    source: 'TOP_INVESTORS',
    name: 'Harrier Growth',
    category: 'Growth',
    holdings: [
      ['VNTR.O', 30],
      ['WYVN.O', 25],
      ['CRWP.N', 25],
      ['THSL.O', 20],
    ],
    en: [
      'Harrier Growth',
      'Early in, with an eye on the next ten years',
      'The largest published positions of a house that backs fast-growing companies long before they pay a dividend. Positions are reported with a delay of up to 45 days.',
    ],
    zh: [
      '鷂鷹增長',
      '及早部署，放眼未來十年',
      '該公司專注投資於遠未派息的高增長企業。此組合按其已公布的最大持倉編製，持倉資料最多延遲 45 日公布。',
    ],
  },
];

/** The name as the app writes it into the keys of its texts. */
function keyOf(name: string): string {
  const words = name.replaceAll(/['’]/g, '').match(/[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g) ?? [];
  return words.map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase()).join('');
}

const textsOf = ({ source, name, en, zh }: BasketTemplate): ContentTexts =>
  Object.fromEntries(
    ['title', 'description', 'information'].map((field, index) => [
      `investments.assetBasket.${source}.${keyOf(name)}.${field}`,
      { en: en[index] ?? '', zh: zh[index] ?? '' },
    ]),
  );

const CATEGORIES: ContentTexts = {
  'investments.assetBasket.THEMES.Technology.category': { en: 'Technology', zh: '科技' },
  'investments.assetBasket.THEMES.Daily life.category': { en: 'Daily life', zh: '日常生活' },
  'investments.assetBasket.TOP_INVESTORS.Value.category': { en: 'Value', zh: '價值' },
  'investments.assetBasket.TOP_INVESTORS.Growth.category': { en: 'Growth', zh: '增長' },
};

export const basketTexts: ContentTexts = Object.assign({}, CATEGORIES, ...BASKET_TEMPLATES.map(textsOf));
