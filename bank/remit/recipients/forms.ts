import type { Source } from '../../frame/domain.ts';
import type { RecipientRequirementLanguages, RequirementValueInput } from '../../frame/schema.generated.ts';
import type { Currency } from '../../fx/rates.ts';
import { remitRefusal } from '../refusal.ts';

export type Values = Record<string, string>;
type Label = readonly [en: string, zh: string];

interface Field {
  key: string;
  name: Label;
  isDate?: boolean;
  options?: Record<string, Label>;
  isOptional?: boolean;
  pattern?: string;
  example?: string;
  refreshOnChange?: boolean;
  /** What a pattern cannot tell. */
  isSound?(value: string): boolean;
  /** Equal for every way of writing the same value. */
  tidy?(value: string): string;
}

const LATIN_NAME = "[A-Za-z][A-Za-z0-9 .,'&-]{1,69}";
const MAX_LENGTH = 140;
const MAX_RADIO_OPTIONS = 2;

function hasIbanChecksum(iban: string) {
  const digits = [...iban.slice(4), ...iban.slice(0, 4)].map((character) => Number.parseInt(character, 36)).join('');
  return BigInt(digits) % 97n === 1n;
}

const digits = (key: string, name: Label, length: string, example: string): Field => ({
  key,
  name,
  pattern: `\\d{${length}}`,
  example,
});
const accountNumber = (length: string, example: string) =>
  digits('accountNumber', ['Account number', '戶口號碼'], length, example);
const iban = (example: string): Field => ({
  key: 'iban',
  name: ['IBAN (without spaces)', 'IBAN（毋須空格）'],
  pattern: '[A-Z]{2}\\d{2}[A-Z0-9]{11,30}',
  example,
  isSound: hasIbanChecksum,
});
const swiftCode: Field = {
  key: 'swiftCode',
  name: ['SWIFT code', 'SWIFT 代碼'],
  pattern: '[A-Z]{6}[A-Z0-9]{2}([A-Z0-9]{3})?',
  example: 'EXMPSGS1',
};
const bySwift = [swiftCode, accountNumber('6,20', '1234567890')];

type Method = readonly [name: Label, fields: readonly Field[]];
const BANK: Label = ['Bank account', '銀行戶口'];
const IBAN: Label = ['IBAN', 'IBAN'];

const METHODS: Partial<Record<Currency, Record<string, Method>>> = {
  GBP: {
    BANK: [
      BANK,
      [
        digits('sortCode', ['Sort code (6 digits)', '銀行分類代碼（6 位數字）'], '6', '401276'),
        accountNumber('8', '12345678'),
      ],
    ],
    IBAN: [IBAN, [iban('GB82WEST12345698765432')]],
  },
  EUR: { IBAN: [IBAN, [iban('DE89370400440532013000')]] },
  CHF: { IBAN: [IBAN, [iban('CH9300762011623852957')]] },
  USD: {
    BANK: [
      BANK,
      [
        digits('routingNumber', ['Routing number (9 digits)', '銀行路由號碼（9 位數字）'], '9', '123456780'),
        accountNumber('4,17', '12345678'),
        { key: 'accountType', name: ['', ''], options: { CHECKING: ['Checking', '支票戶口'], SAVINGS: ['', ''] } },
      ],
    ],
  },
  AUD: { BANK: [BANK, [digits('bsbCode', ['BSB code', 'BSB 代碼'], '6', '802985'), accountNumber('5,9', '12345678')]] },
  CAD: {
    BANK: [
      BANK,
      [
        digits('transitNumber', ['Transit and institution number', '分行及機構號碼'], '8', '04841006'),
        accountNumber('7,12', '1234567'),
      ],
    ],
  },
  JPY: {
    BANK: [
      BANK,
      [digits('branchCode', ['Bank and branch code', '銀行及分行代碼'], '7', '0009123'), accountNumber('7', '1234567')],
    ],
  },
  CNY: {
    ALIPAY: [
      ['Alipay', '支付寶'],
      [
        {
          key: 'walletId',
          name: ['Alipay ID (mobile or email)', '支付寶賬號（手機或電郵）'],
          pattern: '0?1\\d{10}|[^\\s@]+@[^\\s@]+',
          example: '13800138000',
          // Many people put a 0 before a mobile number.
          tidy: (id) => id.replace(/^0(?=\d+$)/, ''),
        },
      ],
    ],
    CARD: [['Bank card', '銀行卡'], [accountNumber('16,19', '6210045518207733')]],
  },
};

const COUNTRIES: Record<string, Label> = {
  AU: ['Australia', '澳洲'],
  CA: ['Canada', '加拿大'],
  FR: ['France', '法國'],
  DE: ['Germany', '德國'],
  JP: ['Japan', '日本'],
  CN: ['Mainland China', '中國內地'],
  NL: ['Netherlands', '荷蘭'],
  NZ: ['New Zealand', '新西蘭'],
  SG: ['Singapore', '新加坡'],
  CH: ['Switzerland', '瑞士'],
  TH: ['Thailand', '泰國'],
  GB: ['United Kingdom', '英國'],
  US: ['United States', '美國'],
};

export function recipientForm(currency: Currency, values: Values): Field[] {
  const methods = Object.entries(METHODS[currency] ?? { BANK: [BANK, bySwift] as const });
  const [, method] = methods.find(([key]) => key === values.paymentMethod) ?? methods[0] ?? [];
  const isBusiness = values.legalType === 'BUSINESS';
  const hasStates = ['US', 'CA', 'AU'].includes(values['address.country'] ?? '');
  const birthDate: Field = {
    key: 'dateOfBirth',
    name: ['Date of birth', '出生日期'],
    isDate: true,
    pattern: '\\d{4}-\\d{2}-\\d{2}',
  };
  return [
    {
      key: 'legalType',
      name: ['Recipient type', '收款人類別'],
      options: { PRIVATE: ['Person', '個人'], BUSINESS: ['Business', '公司'] },
      refreshOnChange: true,
    },
    {
      key: 'paymentMethod',
      name: ['Receives by', '收款方式'],
      options: Object.fromEntries(methods.map(([key, [name]]) => [key, name])),
      refreshOnChange: true,
    },
    {
      key: 'accountHolderName',
      name: isBusiness
        ? ['Business name (in English)', '公司名稱（英文）']
        : ['Full name (in English)', '全名（英文）'],
      pattern: LATIN_NAME,
    },
    ...(method?.[1] ?? []),
    ...(currency === 'CNY' && !isBusiness ? [birthDate] : []),
    { key: 'address.country', name: ['Country or region', '國家或地區'], options: COUNTRIES, refreshOnChange: true },
    ...(hasStates
      ? [{ key: 'address.state', name: ['State or province', '州或省'], pattern: '[A-Z]{2,3}', example: 'CA' } as const]
      : []),
    { key: 'address.city', name: ['City', '城市'] },
    { key: 'address.postCode', name: ['Postcode', '郵政編碼'], pattern: '[A-Za-z0-9 -]{3,10}', isOptional: !hasStates },
    { key: 'address.firstLine', name: ['Street address', '街道地址'] },
  ];
}

export function transferForm(isBusiness: boolean, values: Values): Field[] {
  const purposes: Record<string, Label> = isBusiness
    ? { INVOICE: ['Goods or services', '貨品或服務'], EDUCATION: ['Education', '教育'] }
    : {
        FAMILY: ['Family support', '家用'],
        EDUCATION: ['Education', '教育'],
        SAVINGS: ['Savings', '儲蓄'],
        GIFT: ['Gift', '饋贈'],
      };
  const other: Field = { key: 'purposeDetail', name: ['What is it for?', '請說明用途'] };
  return [
    {
      key: 'purpose',
      name: ['Purpose', '匯款用途'],
      options: { ...purposes, OTHER: ['Something else', '其他'] },
      refreshOnChange: true,
    },
    ...(values.purpose === 'OTHER' ? [other] : []),
    {
      key: 'reference',
      name: ['Reference', '英文附言'],
      pattern: '[A-Za-z0-9 .,/-]{1,35}',
      example: 'Rent for March',
      isOptional: true,
    },
  ];
}

/** For a recipient who turns out to be a business, or none: a purpose that isn't on their form is told in words. */
export function optionsFor(isBusiness: boolean, options: Values): Values {
  const { purpose = '' } = options;
  const nameOn = (form: readonly Field[]) => form.find(({ key }) => key === 'purpose')?.options?.[purpose];
  const [purposeDetail] = nameOn(transferForm(!isBusiness, options)) ?? [];
  if (!purposeDetail || nameOn(transferForm(isBusiness, options))) return options;
  return { ...options, purpose: 'OTHER', purposeDetail };
}

const ADDRESS_PARTS = ['country', 'state', 'city', 'postCode', 'firstLine'];

export const toValues = (input?: readonly RequirementValueInput[] | null): Values =>
  Object.fromEntries(
    (input ?? []).map(({ key, value }) => [ADDRESS_PARTS.includes(key) ? `address.${key}` : key, value.trim()]),
  );

export const listValues = (values: Values) => Object.entries(values).map(([key, value]) => ({ key, value }));

function typeOf({ options, isDate }: Field) {
  if (options) return Object.keys(options).length > MAX_RADIO_OPTIONS ? 'SELECT' : 'RADIO';
  return isDate ? 'DATE' : 'TEXT';
}

export function describeForm(fields: readonly Field[], language: RecipientRequirementLanguages) {
  const word = ([en, zh]: Label) => (language === 'EN' ? en : zh);
  return fields.map(
    (field): Source<'RequirementGroup'> => ({
      group: [
        {
          key: field.key,
          name: word(field.name),
          type: typeOf(field),
          required: !field.isOptional,
          pattern: field.pattern,
          example: field.example,
          refreshOnChange: field.refreshOnChange ?? false,
          valuesAllowed:
            field.options && Object.entries(field.options).map(([key, name]) => ({ key, name: word(name) })),
        },
      ],
    }),
  );
}

function accepts({ isOptional, options, pattern, isSound }: Field, value: string | undefined) {
  if (!value) return isOptional;
  if (options) return Object.hasOwn(options, value);
  return (
    value.length <= MAX_LENGTH && (!pattern || new RegExp(`^(?:${pattern})$`).test(value)) && (isSound?.(value) ?? true)
  );
}

/** The values that the form asks for. Refuses, by name, the first that is missing or wrong. */
export function checkForm(fields: readonly Field[], values: Values): Values {
  const wrong = fields.find((field) => !accepts(field, values[field.key]));
  if (wrong) throw remitRefusal('InvalidField', { key: wrong.key });
  return Object.fromEntries(
    Object.entries(values).flatMap(([key, value]) => {
      const field = value && fields.find((each) => each.key === key);
      return field ? [[key, field.tidy?.(value) ?? value]] : [];
    }),
  );
}
