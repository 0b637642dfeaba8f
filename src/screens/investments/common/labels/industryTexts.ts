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
});
