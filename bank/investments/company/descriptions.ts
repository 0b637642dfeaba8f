/*
 * Holds the English and Chinese wording that company.ts puts into descriptions, addresses and
 * holdings. Tables typed as a full Record need an entry for each value of the schema's type, so a
 * new sector or theme fails type checking until it is worded here. Lists are read by position:
 * choose multiplies a draw by the length, so adding or moving an entry can give an instrument
 * another text or city. In OTHER_CONSTITUENTS the first entry gets the largest weight, and an
 * asset type without one, such as EQ or MA, makes constituentsOf list stocks.
 */
import type {
  InvestmentEtfAssetType,
  InvestmentEtfThemesStrategy,
  InvestmentIndustrySector,
} from '../../frame/schema.generated.ts';

/**
 * The keys double as the language type in company.ts. A third key would need wording in every
 * table, and languageOf would have to return it before it could be shown.
 */
export type Bilingual = { en: string; zh: string };

/** What a company does, by sector. `{name}` and `{since}` are filled in. */
export const BUSINESSES: Record<InvestmentIndustrySector, readonly Bilingual[]> = {
  TECHNOLOGY: [
    {
      en: '{name} develops technology that households and companies use every day. Founded in {since}, it spends about a fifth of its sales on research.',
      zh: '{name}開發家庭及企業日常使用的科技產品及服務。公司於{since}年創立，每年將約兩成銷售額投入研發。',
    },
  ],
  CONSUMER_CYCLICALS: [
    {
      en: '{name} sells what people spend more on in good years. Founded in {since}, it now serves customers in eleven countries.',
      zh: '{name}提供經濟向好時需求較大的消費品或服務。公司於{since}年創立，現時服務遍及十一個國家。',
    },
  ],
  CONSUMER_NON_CYCLICALS: [
    {
      en: '{name} makes food, drinks and household goods that people buy every week. Its oldest brand dates from {since}, and its ten largest bring in most of its profit.',
      zh: '{name}生產大眾每週都會選購的食品、飲品及日用品。最悠久的品牌始於{since}年，十大品牌貢獻大部分利潤。',
    },
  ],
  FINANCIALS: [
    {
      en: '{name} provides financial services to people and businesses. Established in {since}, it earns most of its income in Asia.',
      zh: '{name}為個人及企業提供金融服務。公司於{since}年成立，大部分收入來自亞洲。',
    },
  ],
  ENERGY: [
    {
      en: '{name} produces oil and gas and turns part of its profit into wind and solar farms. Founded in {since}, it aims to draw half of its output from renewable sources within fifteen years.',
      zh: '{name}生產石油及天然氣，並將部分利潤投資於風力及太陽能發電場。公司於{since}年創立，目標在十五年內令可再生能源佔產量一半。',
    },
  ],
  HEALTHCARE: [
    {
      en: '{name} works in medicine and care. Founded in {since}, it reaches about two million patients a year.',
      zh: '{name}從事醫藥及護理業務。公司於{since}年成立，每年惠及約二百萬名病人。',
    },
  ],
  INDUSTRIALS: [
    {
      en: '{name} provides trade and industry with transport, machines or engineering. Founded in {since}, it earns most of its revenue under long contracts.',
      zh: '{name}為工商業提供運輸、機械或工程服務。公司於{since}年創立，大部分收入來自長期合約。',
    },
  ],
  UTILITIES: [
    {
      en: '{name} brings power, gas and water to about three million homes. It has worked under regulated prices since {since}, which keeps its earnings steady and limits their growth.',
      zh: '{name}為約三百萬個家庭供應電力、煤氣及食水。自{since}年起按受規管的價格營運，盈利因此平穩，但增長亦有限。',
    },
  ],
  BASIC_MATERIALS: [
    {
      en: '{name} mines metals and makes the chemicals that factories need. Founded in {since}, it sells most of its output under contracts whose prices follow the world market.',
      zh: '{name}開採金屬，並生產工廠所需的化學品。公司於{since}年成立，大部分產品按合約出售，價格跟隨國際市場。',
    },
  ],
  REAL_ESTATE: [
    {
      en: '{name} builds and lets homes, offices and shopping centres. It has held its oldest buildings since {since}, and rent brings in most of its income.',
      zh: '{name}興建並出租住宅、寫字樓及商場。最早的物業自{since}年起持有，大部分收入來自租金。',
    },
  ],
  ACADEMIC_AND_EDUCATIONAL_SERVICES: [
    {
      en: '{name} runs schools, tutorial centres and online courses. It has taught since {since}, and most of its fees are paid a term in advance.',
      zh: '{name}營辦學校、補習中心及網上課程。公司自{since}年起辦學，大部分學費按學期預繳。',
    },
  ],
  GOVERNMENT_ACTIVITY: [
    {
      en: '{name} runs services for cities and districts, from street lighting to waste collection. Its first contract dates from {since}; contracts last seven years on average.',
      zh: '{name}為城市及地區提供街燈、廢物收集等公共服務。首份合約始於{since}年，合約平均為期七年。',
    },
  ],
  INSTITUTIONS_ASSOCIATIONS_AND_ORGANIZATIONS: [
    {
      en: '{name} belongs in part to its members, for whom it buys, insures and lends together. It was founded in {since} and shares its surplus between members and shareholders.',
      zh: '{name}部分由會員擁有，為會員提供聯合採購、保險及貸款服務。機構於{since}年創立，盈餘由會員及股東共享。',
    },
  ],
};

/**
 * Takes the place of a sector's text when isRightsIssue is set, whatever the sector. It goes
 * through the same replacement of {name} and {since} but contains neither.
 */
export const RIGHTS: Bilingual = {
  en: 'These rights let their holder buy new shares at a fixed price until they lapse. They can be sold on the exchange, but no longer bought here.',
  zh: '供股權讓持有人在到期前以固定價格認購新股。供股權可於交易所出售，但不能在此買入。',
};

/**
 * English entries are verb phrases without subject or full stop, since describeFund puts “It”
 * before them and the aim, if there is one, after them. An instrument without an asset type is
 * worded as EQ, so with no theme either it reads “It holds shares.”
 */
export const ETF_ASSETS: Record<InvestmentEtfAssetType, Bilingual> = {
  AL: { en: 'holds futures and other contracts', zh: '持有期貨及其他合約' },
  BN: { en: 'holds bonds', zh: '持有債券' },
  CO: { en: 'follows the price of commodities', zh: '追蹤商品價格' },
  EQ: { en: 'holds shares', zh: '持有股票' },
  MA: { en: 'holds shares and bonds', zh: '持有股票及債券' },
  MM: { en: 'holds short-term deposits and bills', zh: '持有短期存款及票據' },
};

/**
 * Continues the sentence begun by ETF_ASSETS. English entries have no leading space, because
 * describeFund joins the two parts with one: BN with FF gives “It holds bonds for the interest
 * that they pay.” Chinese entries carry their own leading comma. It can't move into the template,
 * or a fund without a theme would end in a comma before the full stop.
 */
export const ETF_AIMS: Record<InvestmentEtfThemesStrategy, Bilingual> = {
  AE: { en: 'of companies that work with clean energy', zh: '，集中於潔淨能源企業' },
  BC: { en: 'of companies that work with blockchains', zh: '，集中於區塊鏈企業' },
  CR: { en: 'tied to the prices of virtual assets', zh: '，與虛擬資產價格掛鈎' },
  ET: { en: 'of companies in new technologies', zh: '，集中於新興科技企業' },
  FF: { en: 'for the interest that they pay', zh: '，以賺取利息' },
  GR: { en: 'for broad growth over many years', zh: '，追求長線的廣泛增長' },
  HE: { en: 'of companies and trusts that pay high dividends', zh: '，集中於派息較高的企業及信託' },
  IS: { en: 'to gain on days on which its market falls', zh: '，目標是在所追蹤市場下跌的日子獲利' },
  IT: { en: 'of large technology companies', zh: '，集中於大型科技企業' },
  LE: { en: 'to multiply what its market gains or loses each day', zh: '，目標是按倍數放大所追蹤市場每日的升跌' },
  SB: { en: 'chosen by social and environmental standards', zh: '，並按社會及環境標準挑選' },
  TR: { en: 'of airlines, hotels and travel companies', zh: '，集中於航空、酒店及旅遊企業' },
};

/**
 * Without a third argument state is undefined, which companyOf turns into null in the address. The
 * optional parameter gives the places of both markets one type, so they can be read alike.
 */
const city = (en: string, zh: string, state?: Bilingual) => ({ city: { en, zh }, state });

/**
 * Keyed by market, for the two whose companies are given an address. companyOf picks the place by
 * a draw: 0.5 with five US places gives floor(2.5) = 2, which is Columbus in Ohio, and with four
 * in Hong Kong it gives 2 again, which is Kwun Tong. The country doesn't depend on the draw.
 */
export const HEADQUARTERS = {
  HK: {
    country: { en: 'Hong Kong', zh: '香港' },
    places: [city('Central', '中環'), city('Quarry Bay', '鰂魚涌'), city('Kwun Tong', '觀塘'), city('Sha Tin', '沙田')],
  },
  US: {
    country: { en: 'United States', zh: '美國' },
    places: [
      city('Portland', '波特蘭', { en: 'Oregon', zh: '俄勒岡州' }),
      city('Austin', '奧斯汀', { en: 'Texas', zh: '德克薩斯州' }),
      city('Columbus', '哥倫布', { en: 'Ohio', zh: '俄亥俄州' }),
      city('Boston', '波士頓', { en: 'Massachusetts', zh: '麻省' }),
      city('Denver', '丹佛', { en: 'Colorado', zh: '科羅拉多州' }),
    ],
  },
};

/** What funds hold that is no share. */
export const OTHER_CONSTITUENTS: Partial<Record<InvestmentEtfAssetType, readonly Bilingual[]>> = {
  BN: [
    { en: 'Government bond, 2.75%, 2031', zh: '政府債券 2.75%，2031年到期' },
    { en: 'Government bond, 3.10%, 2034', zh: '政府債券 3.10%，2034年到期' },
    { en: 'Harbour bridge bond, 3.45%, 2029', zh: '海港大橋債券 3.45%，2029年到期' },
    { en: 'Government bond, 1.90%, 2028', zh: '政府債券 1.90%，2028年到期' },
    { en: 'City water bond, 3.80%, 2036', zh: '市政供水債券 3.80%，2036年到期' },
  ],
  CO: [
    { en: 'Bars in vaults', zh: '存庫金屬條' },
    { en: 'Futures, next month', zh: '下月期貨' },
    { en: 'Futures, in three months', zh: '三個月後期貨' },
    { en: 'Cash', zh: '現金' },
  ],
  MM: [
    { en: 'Bills, three months', zh: '三個月票據' },
    { en: 'Bills, one month', zh: '一個月票據' },
    { en: 'Deposits with banks', zh: '銀行存款' },
    { en: 'Bills, six months', zh: '六個月票據' },
  ],
  AL: [
    { en: 'Futures, next month', zh: '下月期貨' },
    { en: 'Futures, in two months', zh: '兩個月後期貨' },
    { en: 'Bills, three months', zh: '三個月票據' },
    { en: 'Cash', zh: '現金' },
  ],
};
