import { Decimal } from 'decimal.js';
import { toBillNumber } from '../payments/billNumber.ts';
import { refusal } from '../payments/refusal.ts';
import { billRefusal } from './refusal.ts';

type Text = { en: string; zh: string };

interface BillType {
  typeCode?: string;
  typeDescription?: Text;
  accountDescription?: Text;
  minAmount?: string;
  maxAmount?: string;
  isCreditCardSupported: boolean;
  creditFeeRate: string;
}

interface Merchant {
  merchantNo: string;
  merchantName: Text;
  categoryCode: string;
  kivCategoryCode: string;
  merchantLogoId?: string;
  bills: BillType[];
}

/** One customer's account at a merchant. */
export interface BillAddress {
  readonly merchantNo: string;
  readonly billTypeCode?: string;
  readonly billAccount: string;
}

export const FINANCIAL_CATEGORY = '2';

const LOGOS: Record<string, string | undefined> = {
  9101: 'power',
  9102: 'card',
  9103: 'tax',
  9104: 'water',
  9105: 'broadband',
  9106: 'gas',
  9109: 'estate',
  9113: 'card',
};

const text = (en: string, zh: string): Text => ({ en, zh });

const bill = (terms: Partial<BillType> = {}): BillType => ({
  accountDescription: text('Account number', '賬戶號碼'),
  minAmount: '1',
  maxAmount: '50000',
  isCreditCardSupported: true,
  creditFeeRate: '0',
  ...terms,
});

const kinds = (terms: Partial<BillType>, ...descriptions: Text[]) =>
  descriptions.map((typeDescription, index) => bill({ ...terms, typeCode: `0${index + 1}`, typeDescription }));

const merchant = (merchantNo: string, merchantName: Text, kivCategoryCode: string, bills = [bill()]): Merchant => ({
  merchantNo,
  merchantName,
  categoryCode: '1',
  kivCategoryCode,
  merchantLogoId: LOGOS[merchantNo],
  bills,
});

const financial = (merchantNo: string, name: Text, category: string, accountDescription: Text): Merchant => ({
  ...merchant(merchantNo, name, category, [
    bill({ accountDescription, maxAmount: '500000', isCreditCardSupported: false }),
  ]),
  categoryCode: FINANCIAL_CATEGORY,
});

export const MERCHANTS: readonly Merchant[] = [
  merchant('9107', text('Bauhinia Children’s Fund', '紫荊兒童基金'), 'GiftsDonations', [
    bill({ accountDescription: text('Donor number', '捐款者編號'), minAmount: '0', maxAmount: undefined }),
  ]),
  merchant(
    '9105',
    text('Beacon Broadband', '燈塔寬頻'),
    'BillsUtilities',
    kinds({ minAmount: '10', maxAmount: '5000' }, text('Home broadband', '家居寬頻'), text('Mobile', '流動電話')),
  ),
  merchant('9104', text('Clearwater Supplies', '清泉供水'), 'BillsUtilities'),
  {
    ...merchant('9113', text('Coral Bank Card', '珊瑚銀行信用卡'), 'BillsUtilities', [
      bill({ accountDescription: text('Card number', '信用卡號碼'), maxAmount: '500000', creditFeeRate: '0.01' }),
    ]),
    categoryCode: FINANCIAL_CATEGORY,
  },
  merchant('9110', text('Eastern Car Parks', '東區停車場'), 'TransportAuto', [
    bill({ accountDescription: text('Permit number', '泊車證號碼'), maxAmount: '20000' }),
  ]),
  merchant('9101', text('Harbour Power', '海港電力'), 'BillsUtilities'),
  merchant(
    '9103',
    text('Inland Revenue', '稅務局'),
    'BillsUtilities',
    kinds(
      { accountDescription: text('Shroff account number', '收款賬號'), maxAmount: '900000', creditFeeRate: '0.01' },
      text('Salaries tax', '薪俸稅'),
      text('Property tax', '物業稅'),
      text('Business registration', '商業登記費'),
    ),
  ),
  merchant('9109', text('Jade Court Management', '翠玉苑管理處'), 'BillsUtilities', [
    bill({ accountDescription: text('Flat reference', '單位參考編號'), isCreditCardSupported: false }),
  ]),
  merchant('9106', text('Lantern Gas', '明燈煤氣'), 'BillsUtilities'),
  merchant(
    '9108',
    text('Lion Rock University', '獅子山大學'),
    'Education',
    kinds(
      { accountDescription: text('Student number', '學生編號'), minAmount: '100', maxAmount: '200000' },
      text('Tuition', '學費'),
      text('Hall fees', '宿費'),
    ),
  ),
  financial('9111', text('Pearl Securities', '明珠證券'), 'Investments', text('Client number', '客戶編號')),
  merchant('9112', text('Seabird Travel', '海鷗旅遊'), 'Travel', [
    bill({ accountDescription: text('Booking number', '訂單編號'), maxAmount: '100000' }),
  ]),
  financial('9102', text('Summit Card', '峰匯信用卡'), 'BillsUtilities', text('Card number', '信用卡號碼')),
];

/** No bill costs more to pay from the credit line, as a share of its amount. */
export const HIGHEST_CREDIT_FEE_RATE = Decimal.max(
  ...MERCHANTS.flatMap(({ bills }) => bills.map(({ creditFeeRate }) => creditFeeRate)),
);

/** Of a merchant who lists no types. */
const PLAIN_BILL: BillType = { isCreditCardSupported: false, creditFeeRate: '0' };

export function termsOf({ merchantNo, billTypeCode }: BillAddress) {
  const merchant = MERCHANTS.find((known) => known.merchantNo === merchantNo);
  const listed = merchant?.bills.length ? merchant.bills : [PLAIN_BILL];
  const bill = listed.find(({ typeCode }) => typeCode === billTypeCode);
  if (!merchant || !bill) throw refusal('Invalid');
  return { merchant, bill };
}

/** The last two digits pick what the merchant answers: 01 no such number, 02 wrong amount, 03 no credit, 04 silence. */
export function checkAddress(address: BillAddress): void {
  termsOf(address);
  const { billAccount } = address;
  if (!/^[A-Z\d]{6,25}$/.test(billAccount) || billAccount.endsWith('01')) throw billRefusal('BillNumber');
}

export const isSameBill = (a: BillAddress, b: BillAddress) =>
  a.merchantNo === b.merchantNo && a.billTypeCode === b.billTypeCode && a.billAccount === b.billAccount;

export const toAddress = (
  input: Omit<BillAddress, 'billTypeCode'> & { billTypeCode?: string | null },
): BillAddress => ({
  merchantNo: input.merchantNo,
  billTypeCode: input.billTypeCode ?? undefined,
  billAccount: toBillNumber(input.billAccount),
});
