/*
 * Builds the occupation choices and their bilingual labels from the same tables, so that a code
 * and its text stay together. The keys of the status and sector tables become the two exported
 * lists, which carry codes and no names. The values become content texts under keys such as
 * `occupation.status.STUDENT`. Everything is worked out once, when the module loads, and a status
 * or sector added to its table appears in both results.
 */
import type { ContentTexts } from '../../frame/domain.ts';
import type { OccupationField } from '../../frame/schema.generated.ts';

type Names = Record<string, [en: string, zh: string]>;

const STATUSES: Names = {
  EMPLOYED: ['Employed full-time', '全職受僱'],
  PART_TIME: ['Employed part-time', '兼職受僱'],
  SELF_EMPLOYED: ['Self-employed', '自僱'],
  STUDENT: ['Student', '學生'],
  HOMEMAKER: ['Homemaker', '料理家務者'],
  RETIRED: ['Retired', '退休'],
  UNEMPLOYED: ['Not working', '待業'],
};

const SECTORS: Names = {
  AGRICULTURE: ['Agriculture and fishing', '漁農業'],
  CATERING: ['Hotels and catering', '酒店及餐飲'],
  CHARITY: ['Charities and social services', '慈善及社會服務'],
  CONSTRUCTION: ['Construction and engineering', '建造及工程'],
  EDUCATION: ['Education', '教育'],
  FINANCE: ['Banking, finance and insurance', '銀行、金融及保險'],
  GAMING: ['Casinos and betting', '博彩'],
  GOVERNMENT: ['Government and public services', '政府及公共服務'],
  HEALTHCARE: ['Healthcare', '醫療護理'],
  LOGISTICS: ['Transport and logistics', '運輸及物流'],
  MANUFACTURING: ['Manufacturing', '製造業'],
  MEDIA: ['Media, design and the arts', '傳媒、設計及藝術'],
  PERSONAL_SERVICES: ['Beauty and personal services', '美容及個人服務'],
  PROFESSIONAL: ['Professional services', '專業服務'],
  PROPERTY: ['Property', '地產'],
  RETAIL: ['Retail and wholesale', '零售及批發'],
  TECHNOLOGY: ['Technology and telecommunications', '科技及電訊'],
  TOURISM: ['Travel and leisure', '旅遊及消閒'],
  TRADING: ['Import and export', '進出口貿易'],
  UTILITIES: ['Energy and utilities', '能源及公用事業'],
};

/**
 * Keyed by sector code. Subtype codes must differ across sectors too, because their text keys
 * leave the sector out: BANKING is stored as `occupation.subtype.BANKING`, and a second BANKING
 * under another sector would replace its text.
 */
const SUBTYPES: Record<string, Names> = {
  FINANCE: {
    BANKING: ['Banking', '銀行'],
    INSURANCE: ['Insurance', '保險'],
    SECURITIES: ['Securities and funds', '證券及基金'],
    MONEY_SERVICES: ['Money changing and remittance', '找換及匯款'],
  },
  PROFESSIONAL: {
    ACCOUNTING: ['Accounting', '會計'],
    CONSULTING: ['Consulting', '顧問'],
    LEGAL: ['Legal', '法律'],
  },
  RETAIL: {
    GENERAL_GOODS: ['General goods', '一般貨品'],
    JEWELLERY: ['Jewellery and precious metals', '珠寶及貴金屬'],
    VEHICLES: ['Vehicles', '汽車'],
  },
};

/**
 * These must be spelled like the keys of the status table, which the type doesn't check. A status
 * that isn't listed here is asked for no sector, income or company.
 */
const WORKING = ['EMPLOYED', 'PART_TIME', 'SELF_EMPLOYED'];
const WORK_FIELDS: OccupationField[] = ['OCCUPATION_SECTOR', 'AVG_MONTHLY_INCOME', 'COMPANY_OR_EMPLOYER'];
const MAINLAND_WORK_FIELDS: OccupationField[] = ['JOB_TITLE', 'EMPLOYMENT_LOCATION', 'TOTAL_YEARS_OF_WORK_EXPERIENCE'];
const MAINLAND_STUDY_FIELDS: OccupationField[] = ['SCHOOL_NAME', 'STUDY_LOCATION', 'TARGETED_GRADUATION_YEAR'];

/**
 * What is asked for depends on where the ID was issued. EMPLOYED needs three fields with HK and
 * six with CN. RETIRED needs none with either, but with CN it has to give a source of income.
 */
export const OCCUPATION_STATUSES = Object.keys(STATUSES).map((id) => {
  const isWorking = WORKING.includes(id);
  // Counts only in the CN entry: with HK, a student is asked for no fields.
  const studyFields = id === 'STUDENT' ? MAINLAND_STUDY_FIELDS : [];
  return {
    id,
    occupationSectorRequired: isWorking,
    avgMonthlyIncomeRequired: isWorking,
    companyRequired: isWorking,
    requirements: [
      {
        idIssuingCountry: 'HK',
        fieldsRequired: isWorking ? WORK_FIELDS : [],
        sourceOfIncomeRequired: { required: false },
      },
      {
        idIssuingCountry: 'CN',
        fieldsRequired: isWorking ? [...WORK_FIELDS, ...MAINLAND_WORK_FIELDS] : studyFields,
        sourceOfIncomeRequired: { required: !isWorking },
      },
    ],
  };
});

/**
 * A sector without an entry in the subtypes gets an empty list, not undefined: FINANCE has four,
 * EDUCATION has `[]`.
 */
export const OCCUPATION_SECTORS = Object.keys(SECTORS).map((sectorCode) => ({
  sectorCode,
  subtypes: Object.keys(SUBTYPES[sectorCode] ?? {}).map((key) => ({ key })),
}));

/**
 * The kind is part of the key, so a status and a sector could share a code without one text
 * replacing the other.
 */
const textsOf = (kind: string, names: Names) =>
  Object.entries(names).map(([code, [en, zh]]) => [`occupation.${kind}.${code}`, { en, zh }]);

export const occupationTexts: ContentTexts = Object.fromEntries([
  ...textsOf('status', STATUSES),
  ...textsOf('sector', SECTORS),
  ...Object.values(SUBTYPES).flatMap((names) => textsOf('subtype', names)),
]);
