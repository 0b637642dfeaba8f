import { defineTexts } from '#/core/texts/defineTexts';

/** The codes are the bank's, so these keys are only ever built from its data. */
defineTexts({
  'investments.stock.industrySector.ACADEMIC_AND_EDUCATIONAL_SERVICES': { en: 'Education', zh: '教育服務' },
  'investments.stock.industrySector.BASIC_MATERIALS': { en: 'Materials', zh: '基礎物料' },
  'investments.stock.industrySector.CONSUMER_CYCLICALS': { en: 'Consumer goods', zh: '非必需消費品' },
  'investments.stock.industrySector.CONSUMER_NON_CYCLICALS': { en: 'Everyday essentials', zh: '必需消費品' },
  'investments.stock.industrySector.ENERGY': { en: 'Energy', zh: '能源' },
  'investments.stock.industrySector.FINANCIALS': { en: 'Financials', zh: '金融' },
  'investments.stock.industrySector.GOVERNMENT_ACTIVITY': { en: 'Government services', zh: '政府服務' },
  'investments.stock.industrySector.HEALTHCARE': { en: 'Healthcare', zh: '醫療保健' },
  'investments.stock.industrySector.INDUSTRIALS': { en: 'Industrials', zh: '工業' },
  'investments.stock.industrySector.INSTITUTIONS_ASSOCIATIONS_AND_ORGANIZATIONS': {
    en: 'Institutions',
    zh: '機構及團體',
  },
  'investments.stock.industrySector.REAL_ESTATE': { en: 'Real estate', zh: '地產' },
  'investments.stock.industrySector.TECHNOLOGY': { en: 'Technology', zh: '科技' },
  'investments.stock.industrySector.UTILITIES': { en: 'Utilities', zh: '公用事業' },
  'investments.stock.industryGroup.EDUCATION': { en: 'Education', zh: '教育' },
  'investments.stock.industryGroup.MINING_AND_CHEMICALS': { en: 'Mining and chemicals', zh: '採礦及化工' },
  'investments.stock.industryGroup.RETAIL_TRAVEL_AND_CARS': { en: 'Retail, travel and cars', zh: '零售、旅遊及汽車' },
  'investments.stock.industryGroup.FOOD_AND_DRINK': { en: 'Food and drink', zh: '食品及飲品' },
  'investments.stock.industryGroup.OIL_GAS_AND_RENEWABLES': {
    en: 'Oil, gas and renewables',
    zh: '石油、天然氣及可再生能源',
  },
  'investments.stock.industryGroup.BANKING_AND_INSURANCE': { en: 'Banking and insurance', zh: '銀行及保險' },
  'investments.stock.industryGroup.PUBLIC_SERVICES': { en: 'Public services', zh: '公共服務' },
  'investments.stock.industryGroup.MEDICINE_AND_CARE': { en: 'Medicine and care', zh: '醫藥及護理' },
  'investments.stock.industryGroup.TRANSPORT_AND_MACHINERY': { en: 'Transport and machinery', zh: '運輸及機械' },
  'investments.stock.industryGroup.MUTUAL_SOCIETIES': { en: 'Mutual societies', zh: '互助組織' },
  'investments.stock.industryGroup.PROPERTY': { en: 'Property', zh: '地產' },
  'investments.stock.industryGroup.SOFTWARE_AND_DEVICES': { en: 'Software and devices', zh: '軟件及電子裝置' },
  'investments.stock.industryGroup.POWER_GAS_AND_WATER': { en: 'Power, gas and water', zh: '電力、煤氣及供水' },
});
