/*
 * Builds the texts of sample payment codes for FPS and UnionPay. Each builder lays out a nested
 * list of ids and values and hands it to `writeCode`, which makes one string of it. `sampleCodes`
 * calls both builders and pairs each text with a description. Samples with an expiry count from
 * the bank's clock at the call, so a result that is kept grows old as that clock moves. The
 * damaged samples are altered after the text is finished, which leaves their checksum as it was
 * for the old figure.
 */
import type { Bank } from '../../frame/bank.ts';
import { HOUR, later, MINUTE } from '../../frame/time.ts';
import { type CodeObjects, writeCode } from './emv.ts';
import { UNION_PAY_MERCHANTS } from './unionPayMerchants.ts';

interface FpsCode {
  /** The id of the sub-object, then the FPS id, phone number or e-mail address. */
  proxy: readonly ['02' | '03' | '04', string];
  /** Where the payee wants the money. */
  bankCode?: string;
  /**
   * Its presence also decides object 01: '12' with an amount, '11' without.
   */
  amount?: string;
  /** What the merchant adds, in percent. */
  fee?: string;
  /**
   * An instant, which the code carries as Hong Kong local time.
   */
  expiresAt?: string;
  billNumber?: string;
  reference?: string;
}

/**
 * Without `as const` this would widen to `string[]` and no longer fit `proxy`, which wants a pair
 * with a known first id.
 */
export const COFFEE_SHOP = ['02', '1000206'] as const;

/**
 * A list of one or none, to be spread into a longer list. An empty string counts as absent, just
 * like undefined.
 */
const optional = (id: string, value: string | undefined): CodeObjects => (value ? [[id, value]] : []);

/**
 * Moves the instant eight hours on before stripping all but the digits, so they read as local
 * time: 2030-01-01T20:00:00.000Z gives 20300102040000. The cut at 14 drops the milliseconds.
 */
const hongKongDigits = (instant: string) =>
  later(instant, 8 * HOUR)
    .replace(/\D/g, '')
    .slice(0, 14);

/**
 * A `fee` fills two objects: '3' puts '03' in 55 and the percentage '3' itself in 57.
 */
export function fpsCode({ proxy, bankCode, amount, fee, expiresAt, billNumber, reference }: FpsCode): string {
  // Gathered beforehand so that object 62 can be left out altogether when neither is given.
  const additional = [...optional('01', billNumber), ...optional('05', reference)];
  return writeCode([
    ['00', '01'],
    ['01', amount ? '12' : '11'],
    [
      '26',
      [
        ['00', 'hk.com.hkicl'],
        ...optional('01', bankCode),
        proxy,
        ...optional('05', expiresAt && hongKongDigits(expiresAt)),
      ],
    ],
    ['52', '0000'],
    ['53', '344'],
    ...optional('54', amount),
    ...optional('55', fee && '03'),
    ...optional('57', fee),
    ['58', 'HK'],
    ['59', 'NA'],
    ['60', 'HK'],
    ...(additional.length > 0 ? [['62', additional] as const] : []),
  ]);
}

/** `terms` are the amount and the tip. */
function unionPayCode(at: keyof typeof UNION_PAY_MERCHANTS, terms: CodeObjects): string {
  const { id, categoryCode, name, otherName } = UNION_PAY_MERCHANTS[at];
  // Anything but the restaurant is written as a merchant in Shenzhen paid in renminbi, so a
  // further Hong Kong merchant in the table needs a case here.
  const isLocal = at === 'restaurant';
  // `terms` go in between 53 and 58, which keeps the ids ascending, since the callers pass 54 to
  // 57.
  return writeCode([
    ['00', '01'],
    ['01', '11'],
    ['15', `2600034400520446${id}`],
    ['52', categoryCode],
    ['53', isLocal ? '344' : '156'],
    ...terms,
    ['58', isLocal ? 'HK' : 'CN'],
    ['59', name],
    ['60', isLocal ? 'Hong Kong' : 'Shenzhen'],
    [
      '64',
      [
        ['00', 'ZH'],
        ['01', otherName],
      ],
    ],
  ]);
}

/** By name: what each is for, and its text. */
export function sampleCodes(bank: Bank) {
  const now = bank.clock.now();
  const order = { proxy: COFFEE_SHOP, amount: '48.50', reference: 'TABLE-7' };
  // The tip samples add object 55 to this: '01' leaves the tip open, '02' fixes it in 56, '03'
  // gives a percentage in 57, so 10 % comes to 38.80.
  const bill: CodeObjects = [['54', '388.00']];
  return {
    person: ['A person at another bank; you choose the amount', fpsCode({ proxy: ['03', '+852-55500201'] })],
    lotus: ['Daniel, at Lotus Commercial Bank', fpsCode({ proxy: ['03', '+852-55500104'], bankCode: '803' })],
    merchant: ['A coffee shop, 48.50 HKD', fpsCode(order)],
    expiring: ['The same, good for three minutes', fpsCode({ ...order, expiresAt: later(now, 3 * MINUTE) })],
    expired: ['The same, expired yesterday', fpsCode({ ...order, expiresAt: later(now, -24 * HOUR) })],
    counter: [
      'The shop’s general code; you enter amount and reference, and it adds 3 %',
      fpsCode({ proxy: COFFEE_SHOP, fee: '3', reference: '***' }),
    ],
    bill: ['A power bill, 742.00 HKD', fpsCode({ proxy: ['02', '1000204'], amount: '742', billNumber: '44021187350' })],
    biller: ['The power company; you enter bill number and amount', fpsCode({ proxy: ['02', '1000204'] })],
    suspicious: ['Somebody on the watch list', fpsCode({ proxy: ['04', 'prize@example.com'], amount: '900' })],
    damaged: ['An amount that was changed afterwards', fpsCode(order).replace('48.50', '98.50')],
    foreign: ['Not a payment code', 'https://www.example.com/menu'],
    'unionpay-open': ['UnionPay in renminbi; you enter the amount', unionPayCode('bookshop', [])],
    'unionpay-tip': ['UnionPay, 388.00 HKD; you choose the tip', unionPayCode('restaurant', [...bill, ['55', '01']])],
    'unionpay-fee': [
      'UnionPay with a fixed tip of 20',
      unionPayCode('restaurant', [...bill, ['55', '02'], ['56', '20']]),
    ],
    'unionpay-percent': [
      'UnionPay with a tip of 10 %',
      unionPayCode('restaurant', [...bill, ['55', '03'], ['57', '10']]),
    ],
    'unionpay-damaged': ['UnionPay with a wrong checksum', unionPayCode('restaurant', bill).replace('388', '988')],
  } satisfies Record<string, [description: string, code: string]>;
}
