import { invalidInput } from '../frame/BankError.ts';
import type {
  MutualFundAssetClass,
  MutualFundByIsinBlockageType,
  MutualFundShareClass,
  MutualFundTag,
} from '../frame/schema.generated.ts';
import { HOUSES, type House } from './houses.ts';

export type FundCurrency = 'HKD' | 'USD';

/** What is out of the ordinary about one share class. */
interface Peculiarities {
  blockage?: Extract<MutualFundByIsinBlockageType, 'FUND_SUSPENSION' | 'UNKNOWN'>;
  /** Only for those who can wait for many years. */
  isLongTerm?: boolean;
  /** Launched on the day on which the bank opens: there is no value yet. */
  isNew?: boolean;
  /** Its house does not tell what it invests in. */
  isOpaque?: boolean;
  /** Its house does not tell when it settles. */
  hasNoSettlementDate?: boolean;
}

export interface FundGroup {
  /** Six letters, which its ISINs contain. */
  readonly id: string;
  readonly house: House;
  readonly en: string;
  readonly zh: string;
  readonly assetClass: MutualFundAssetClass;
  /** From 1 to 5. */
  readonly risk: number;
  /** What it earns in an average year, dividends included, as a fraction. */
  readonly growth: number;
  /** Of the value, per year. */
  readonly dividendYield: number;
  readonly shareClasses: readonly ShareClassName[];
  readonly tags: readonly MutualFundTag[];
}

type ShareClassName = `${FundCurrency} ${MutualFundShareClass}`;

export interface Fund extends Peculiarities {
  readonly isin: string;
  readonly group: FundGroup;
  readonly currency: FundCurrency;
  readonly shareClass: MutualFundShareClass;
}

type Row = [
  id: string,
  house: House,
  en: string,
  zh: string,
  risk: number,
  growth: number,
  dividendYield: number,
  shareClasses: ShareClassName[],
  tags?: MutualFundTag[],
];

const ROWS: Record<MutualFundAssetClass, Row[]> = {
  EQUITY: [
    ['GLBTEC', 'orsano', 'Global Technology', '環球科技', 5, 0.14, 0.012, ['HKD ACC', 'HKD DIV', 'USD ACC']],
    ['ASIGRO', 'larkhaven', 'Asia Growth Equity', '亞洲增長股票', 4, 0.09, 0.018, ['HKD DIV', 'USD ACC']],
    ['HKDIVI', 'pellwyn', 'Hong Kong Dividend', '香港股息', 4, 0.06, 0.052, ['HKD DIV', 'HKD ACC', 'USD DIV']],
    ['USLEAD', 'halvere', 'US Leaders Equity', '美國領先企業股票', 4, 0.11, 0.01, ['HKD ACC', 'USD DIV', 'USD ACC']],
    ['CLNENG', 'orsano', 'Clean Energy', '潔淨能源', 5, -0.07, 0.006, ['HKD DIV', 'USD ACC']],
  ],
  FIXED_INCOME: [
    ['GLBBND', 'larkhaven', 'Global Bond', '環球債券', 2, 0.035, 0.038, ['HKD DIV', 'USD DIV']],
    ['ASIHYB', 'pellwyn', 'Asian High Yield Bond', '亞洲高收益債券', 3, 0.045, 0.071, ['HKD DIV', 'USD DIV']],
    ['USGOVT', 'halvere', 'US Government Bond', '美國政府債券', 1, 0.028, 0.034, ['HKD ACC', 'USD DIV']],
    ['SHTDUR', 'orsano', 'Short Duration Income', '短存續期收益', 1, 0.036, 0.035, ['HKD DIV', 'USD ACC']],
    ['CHNBND', 'larkhaven', 'China Bond', '中國債券', 3, 0.04, 0.041, ['HKD DIV', 'USD ACC']],
  ],
  MULTI_ASSET: [
    ['BALINC', 'pellwyn', 'Balanced Income', '均衡收益', 3, 0.055, 0.048, ['HKD DIV', 'HKD ACC', 'USD DIV']],
    ['GLBMLT', 'orsano', 'Global Multi-Asset', '環球多元資產', 3, 0.062, 0.025, ['HKD ACC', 'USD ACC']],
    ['RET045', 'halvere', 'Retirement 2045', '退休 2045', 3, 0.07, 0.015, ['HKD ACC', 'USD ACC']],
    ['ASIMTH', 'larkhaven', 'Asian Monthly Income', '亞洲每月收益', 3, 0.05, 0.064, ['HKD DIV', 'USD DIV']],
    ['DEFALL', 'halvere', 'Defensive Allocation', '防守型配置', 2, 0.04, 0.028, ['HKD DIV', 'USD ACC']],
    [
      'CIOCON',
      'quillmere',
      'CIO Conservative Portfolio',
      'CIO 保守投資組合',
      2,
      0.038,
      0.03,
      ['HKD DIV', 'USD ACC'],
      ['CIO_FUND', 'CIO_FUND_CONSERVATIVE'],
    ],
    [
      'CIOINC',
      'quillmere',
      'CIO Income Portfolio',
      'CIO 收益投資組合',
      2,
      0.047,
      0.055,
      ['HKD ACC', 'HKD DIV'],
      ['CIO_FUND', 'CIO_FUND_INCOME'],
    ],
    [
      'CIOBAL',
      'quillmere',
      'CIO Balanced Portfolio',
      'CIO 均衡投資組合',
      3,
      0.064,
      0.026,
      ['HKD DIV', 'USD DIV'],
      ['CIO_FUND', 'CIO_FUND_BALANCED'],
    ],
    [
      'CIOGRO',
      'quillmere',
      'CIO Growth Portfolio',
      'CIO 增長投資組合',
      4,
      0.085,
      0.014,
      ['HKD ACC', 'HKD DIV'],
      ['CIO_FUND', 'CIO_FUND_GROWTH'],
    ],
    ['CIOOPP', 'quillmere', 'CIO Opportunities', 'CIO 機遇', 4, 0.09, 0.012, ['HKD DIV'], ['CIO_FUND']],
  ],
  MONEY_MARKET: [['HKDMMF', 'pellwyn', 'Hong Kong Dollar Money Market', '港元貨幣市場', 1, 0.031, 0, ['HKD ACC']]],
};

const PECULIARITIES: Record<string, Peculiarities> = {
  KVCLNENGUA01: { blockage: 'FUND_SUSPENSION' },
  KVRET045HA01: { isLongTerm: true },
  KVRET045UA01: { isLongTerm: true },
  KVCHNBNDUA01: { blockage: 'UNKNOWN' },
  KVSHTDURUA01: { isNew: true },
  KVHKDMMFHA01: { isOpaque: true },
  KVASIMTHUD01: { hasNoSettlementDate: true },
};

export const FUND_GROUPS: readonly FundGroup[] = Object.entries(ROWS).flatMap(([assetClass, rows]) =>
  rows.map(([id, house, en, zh, risk, growth, dividendYield, shareClasses, tags = []]) => ({
    id,
    house,
    en: `${HOUSES[house].en} ${en} Fund`,
    zh: `${HOUSES[house].zh}${zh.replace(/^(?=\w)|(?<=\w)$/g, ' ')}基金`,
    assetClass: assetClass as MutualFundAssetClass,
    risk,
    growth,
    dividendYield,
    shareClasses,
    tags,
  })),
);

export const FUNDS: readonly Fund[] = FUND_GROUPS.flatMap((group) =>
  group.shareClasses.map((name) => {
    const [currency, shareClass] = name.split(' ') as [FundCurrency, MutualFundShareClass];
    const isin = `KV${group.id}${currency.charAt(0)}${shareClass.charAt(0)}01`;
    return { ...PECULIARITIES[isin], isin, group, currency, shareClass };
  }),
);

export const fundsOf = (group: FundGroup) => FUNDS.filter((fund) => fund.group === group);

export function findFund(isin: string): Fund {
  const fund = FUNDS.find((listed) => listed.isin === isin);
  if (!fund) throw invalidInput(`There is no fund ${isin}.`);
  return fund;
}

export const paysDividends = ({ shareClass }: Fund) => shareClass === 'DIV';

/** A fund that pays them monthly does so for its high yield. */
export const dividendFrequencyOf = (fund: Fund): 'MONTHLY' | 'QUARTERLY' =>
  fund.group.dividendYield > 0.03 ? 'MONTHLY' : 'QUARTERLY';
