import type {
  InvestmentEtfAssetType,
  InvestmentEtfThemesStrategy,
  InvestmentIndustrySector,
} from '../../frame/schema.generated.ts';

export type Bilingual = { en: string; zh: string };

/** What a company does, by sector. `{name}` and `{since}` are filled in. */
export const BUSINESSES: Record<InvestmentIndustrySector, readonly Bilingual[]> = {
  TECHNOLOGY: [
    {
      en: '{name} designs devices and the software that runs on them, and sells both to households and to companies. Since {since} it has added cloud storage, payments and security services, which today bring in about a third of its sales.',
      zh: '{name}設計電子裝置及其運行軟件，客戶包括家庭和企業。自{since}年成立以來，集團陸續推出雲端儲存、支付及網絡安全服務，現時約佔銷售額三分之一。',
    },
    {
      en: '{name} builds the chips and networks behind other companies’ products. Founded in {since}, it spends about a fifth of its sales on research and works with manufacturers across Asia.',
      zh: '{name}為其他企業的產品提供晶片及網絡方案。公司於{since}年創立，每年將約兩成銷售額投入研發，並與亞洲多地的製造商合作。',
    },
  ],
  CONSUMER_CYCLICALS: [
    {
      en: '{name} sells clothing, homeware and travel through its own shops and an online store. It opened its first branch in {since} and now serves customers in eleven countries.',
      zh: '{name}透過自家店舖及網店銷售服裝、家品及旅遊產品。首間分店於{since}年開業，現時服務遍及十一個國家。',
    },
    {
      en: '{name} runs hotels, restaurants and leisure resorts. The group was founded in {since}, owns about half of its houses and manages the others for their owners.',
      zh: '{name}經營酒店、餐廳及度假村。集團於{since}年成立，旗下約半數物業為自置，其餘則代業主管理。',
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
      en: '{name} takes deposits, lends to households and small businesses, and manages savings. Established in {since}, it earns about two thirds of its income from interest.',
      zh: '{name}接受存款，向家庭及中小企提供貸款，並管理客戶的儲蓄。公司於{since}年成立，約三分之二收入來自利息。',
    },
    {
      en: '{name} insures people, homes and businesses, and invests the premiums until claims fall due. It has paid a dividend in every year since {since}.',
      zh: '{name}為個人、家居及企業提供保險，並在賠償到期前將保費作投資。自{since}年起，公司每年均有派息。',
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
      en: '{name} develops medicines and runs the trials that bring them to patients. Since {since} it has won approval for nine treatments; four more are in the last phase of testing.',
      zh: '{name}研發藥物，並進行臨床試驗以惠及病人。自{since}年以來，已有九種療法獲批，另有四種處於最後測試階段。',
    },
    {
      en: '{name} runs clinics and makes the instruments that they use. It was founded in {since} and treats about two million patients a year.',
      zh: '{name}經營診所，並生產診所使用的儀器。公司於{since}年成立，每年服務約二百萬名病人。',
    },
  ],
  INDUSTRIALS: [
    {
      en: '{name} moves goods by rail, sea and air, and builds the machines that load them. Its first line opened in {since}, and long contracts cover most of its revenue.',
      zh: '{name}提供鐵路、海運及空運服務，並製造裝卸機械。首條路線於{since}年開通，大部分收入來自長期合約。',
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
      en: '{name} builds and lets homes, offices and shopping centres. It has held its oldest buildings since {since}, and rent covers its dividend about one and a half times.',
      zh: '{name}興建並出租住宅、寫字樓及商場。最早的物業自{since}年起持有，租金收入約為股息的一倍半。',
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

export const RIGHTS: Bilingual = {
  en: 'These rights let their holder buy new shares at a fixed price until they lapse. They can be sold on the exchange, but no longer bought here.',
  zh: '供股權讓持有人在到期前以固定價格認購新股。供股權可於交易所出售，但不能在此買入。',
};

export const ETF_ASSETS: Record<InvestmentEtfAssetType, Bilingual> = {
  AL: { en: 'holds futures and other contracts', zh: '持有期貨及其他合約' },
  BN: { en: 'holds bonds', zh: '持有債券' },
  CO: { en: 'follows the price of commodities', zh: '追蹤商品價格' },
  EQ: { en: 'holds shares', zh: '持有股票' },
  MA: { en: 'holds shares and bonds', zh: '持有股票及債券' },
  MM: { en: 'holds short-term deposits and bills', zh: '持有短期存款及票據' },
};

export const ETF_AIMS: Record<InvestmentEtfThemesStrategy, Bilingual> = {
  AE: { en: 'of the move to clean energy', zh: '，捕捉能源轉型的機遇' },
  BC: { en: 'around virtual assets and the technology behind them', zh: '，涉及虛擬資產及相關技術' },
  CR: { en: 'tied to metals, energy and harvests', zh: '，與金屬、能源及農產品相關' },
  ET: { en: 'chosen by social and environmental standards', zh: '，並按社會及環境標準挑選' },
  FF: { en: 'of banks, insurers and payment firms', zh: '，集中於銀行、保險及支付企業' },
  GR: { en: 'for broad growth over many years', zh: '，追求長線的廣泛增長' },
  HE: { en: 'of medicine and care', zh: '，集中於醫藥及護理' },
  IS: { en: 'with regular payouts in mind', zh: '，着重定期派息' },
  IT: { en: 'of the digital economy', zh: '，集中於數碼經濟' },
  LE: { en: 'of travel, games and entertainment', zh: '，集中於旅遊、遊戲及娛樂' },
  SB: { en: 'of borrowers with the best ratings', zh: '，發行人均具最高評級' },
  TR: { en: 'in a mix that follows a target date or level of risk', zh: '，並按目標日期或風險水平配置' },
};

const city = (en: string, zh: string, state?: Bilingual) => ({ city: { en, zh }, state });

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
