/**
 * Lists the banks that a payment can go to and answers what each of them takes. `bank` fills in
 * the common settings, so that an entry in `BANKS` states just its differences, and `canReceive`
 * and `takesDirectDebits` decide from those settings. Mainland banks stand apart in
 * `CROSS_BORDER_BANKS`, without clearing details, and `findAnyBank` searches both lists.
 */
export const OWN_BANK_CODE = '999';
export const OWN_BRANCH_CODE = '001';
/** Whichever bank somebody has chosen to be paid at by their phone number or e-mail address. */
export const DEFAULT_BANK_CODE = 'DFB';

export const PAYMENT_CURRENCIES = ['HKD', 'CNY', 'USD'] as const;
/**
 * Derived from the list, so a currency added there widens the type too.
 */
export type PaymentCurrency = (typeof PAYMENT_CURRENCIES)[number];

interface ClearingBank {
  readonly bankCode: string;
  readonly bankName: string;
  readonly bankNameTC: string;
  readonly hotTerms: readonly string[];
  /** Empty for a bank that takes no part in FPS. */
  readonly fpsCurrencies: readonly PaymentCurrency[];
  /** Empty for a bank that takes no part in RTGS. */
  readonly rtgsCurrencies: readonly PaymentCurrency[];
  /**
   * Built from the four-letter institution code, the country HK and the location HH: HRBR gives
   * HRBRHKHH.
   */
  readonly bic: string;
  /** False for a bank that credits FPS payments in batches. */
  readonly isRealTime: boolean;
}

/**
 * `differences` comes last and replaces a default as a whole. Harbour Bank repeats HRBR in its
 * `hotTerms` to keep it, while Lotus Commercial Bank is left with LCB alone.
 */
const bank = (
  bankCode: string,
  bankName: string,
  bankNameTC: string,
  institution: string,
  differences: Partial<ClearingBank> = {},
): ClearingBank => ({
  bankCode,
  bankName,
  bankNameTC,
  hotTerms: [institution],
  fpsCurrencies: ['HKD', 'CNY'],
  rtgsCurrencies: ['HKD', 'USD'],
  bic: `${institution}HKHH`,
  isRealTime: true,
  ...differences,
});

/**
 * Codes must be unique, as `findBank` returns the first match. Bauhinia Savings, with HKD for FPS
 * and nothing for RTGS, can receive HKD but neither CNY nor USD.
 */
export const BANKS: readonly ClearingBank[] = [
  bank(OWN_BANK_CODE, 'Kiv Bank', 'Kiv Bank', 'KIVB'),
  bank('801', 'Harbour Bank', '海港銀行', 'HRBR', { hotTerms: ['HRBR', 'Harbor'] }),
  bank('802', 'Peak Savings Bank', '山頂儲蓄銀行', 'PEAK', { isRealTime: false, rtgsCurrencies: ['HKD'] }),
  bank('803', 'Lotus Commercial Bank', '蓮花商業銀行', 'LOTS', { hotTerms: ['LCB'] }),
  bank('804', 'Lion Peak Bank', '獅峰銀行', 'LION'),
  bank('805', 'Bauhinia Savings', '紫荊儲蓄銀行', 'BAUH', { fpsCurrencies: ['HKD'], rtgsCurrencies: [] }),
  bank('806', 'Jade River Bank', '翠河銀行', 'JADE'),
  bank('807', 'Star Pier Bank', '星碼頭銀行', 'STPR', { rtgsCurrencies: ['HKD'] }),
  bank('808', 'Silver Bay Banking Corporation (Hong Kong)', '銀灣銀行（香港）', 'SLVB', { hotTerms: ['SBBC'] }),
  bank('809', 'Red Sail Bank', '紅帆銀行', 'RDSL', { fpsCurrencies: ['HKD'], isRealTime: false }),
  bank('810', 'Banyan Trust Bank', '榕樹信託銀行', 'BNYN', { rtgsCurrencies: ['HKD'] }),
  bank('811', 'Lantern Digital Bank', '燈籠數字銀行', 'LNTN', { rtgsCurrencies: ['HKD'] }),
  bank('812', 'Meridian Clearing Bank', '子午結算銀行', 'MRDN', { fpsCurrencies: [] }),
];

/**
 * Undefined for a mainland code such as CN01.
 */
export const findBank = (bankCode: string) => BANKS.find((entry) => entry.bankCode === bankCode);

/** US dollars travel by RTGS, everything else by FPS. */
export const canReceive = ({ fpsCurrencies, rtgsCurrencies }: ClearingBank, currency: PaymentCurrency) =>
  (currency === 'USD' ? rtgsCurrencies : fpsCurrencies).includes(currency);

/**
 * Peak Savings Bank fails this because it credits in batches, and Meridian Clearing Bank because
 * it has no FPS currency.
 */
export const takesDirectDebits = ({ bankCode, fpsCurrencies, isRealTime }: ClearingBank) =>
  bankCode !== OWN_BANK_CODE && isRealTime && fpsCurrencies.length > 0;

export const CROSS_BORDER_BANKS = [
  { bankCode: 'CN01', bankName: 'Pearl Delta Bank', bankNameTC: '珠三角銀行', bankNameSC: '珠三角银行', hotTerms: [] },
  { bankCode: 'CN02', bankName: 'Green Lake Bank', bankNameTC: '翠湖銀行', bankNameSC: '翠湖银行', hotTerms: [] },
  { bankCode: 'CN03', bankName: 'North Gate Bank', bankNameTC: '北門銀行', bankNameSC: '北门银行', hotTerms: [] },
  { bankCode: 'CN04', bankName: 'Golden Reed Bank', bankNameTC: '金葦銀行', bankNameSC: '金苇银行', hotTerms: [] },
];

/** In Hong Kong or on the mainland. */
export const findAnyBank = (bankCode?: string) =>
  [...BANKS, ...CROSS_BORDER_BANKS].find((entry) => entry.bankCode === bankCode);
