/*
 * Holds a fixed table of people and companies at other banks, and tells whether a bank account
 * belongs to a company or to one that is topped up. Both questions go through one search, which
 * compares keys from keyOf, so an account is matched by bank code and number, whatever holder name
 * comes with it. What makes an entry a company is that it has a merchant.
 */
import { type BankAccount, type Identifier, keyOf } from './identifiers.ts';

export interface Merchant {
  readonly type: string;
  readonly validatesBillNumbers: boolean;
  readonly isTopUp: boolean;
}

interface Outsider {
  readonly name: string;
  readonly bankCode: string;
  readonly accountNumber: string;
  readonly proxies: readonly Identifier[];
  readonly merchant?: Merchant;
}

export const hongKongPhone = (number: string): Identifier => ({ phoneNumber: { countryCode: '+852', number } });

/** Everybody whom FPS knows at other banks. */
export const OUTSIDERS = {
  mum: {
    name: 'Chan Mei Ling',
    bankCode: '801',
    accountNumber: '412907753',
    proxies: [hongKongPhone('55500201'), { email: 'meiling.chan@example.com' }],
  },
  atBatchBank: { name: 'Lau Ka Ho', bankCode: '802', accountNumber: '620481137', proxies: [hongKongPhone('55500202')] },
  scammer: {
    name: 'Tam Chi Keung',
    bankCode: '803',
    accountNumber: '338120666',
    proxies: [hongKongPhone('55500203'), { email: 'prize@example.com' }],
  },
  biller: {
    name: 'Brightway Power Limited',
    bankCode: '801',
    accountNumber: '400118254',
    proxies: [hongKongPhone('55500204'), { fpsId: '1000204' }],
    merchant: { type: 'BILLER', validatesBillNumbers: true, isTopUp: false },
  },
  wallet: {
    name: 'Pebble Wallet',
    bankCode: '811',
    accountNumber: '900217731',
    proxies: [hongKongPhone('55500205'), { fpsId: '1000205' }],
    merchant: { type: 'TOP_UP', validatesBillNumbers: false, isTopUp: true },
  },
  shop: {
    name: 'Morning Tide Coffee',
    bankCode: '806',
    accountNumber: '271559042',
    proxies: [{ fpsId: '1000206' }],
    merchant: { type: 'MERCHANT', validatesBillNumbers: false, isTopUp: false },
  },
  teacher: { name: 'Yip Wing Sze', bankCode: '806', accountNumber: '275310468', proxies: [{ fpsId: '163820457' }] },
  friend: {
    name: 'Tsang Hoi Yan',
    bankCode: '804',
    accountNumber: '731864029',
    proxies: [{ email: 'hoiyan@example.com' }],
  },
} satisfies Record<string, Outsider>;

/**
 * Widened to Outsider, since satisfies keeps the exact shape of the entries above, and some of
 * them have no merchant to read.
 */
export const ALL_OUTSIDERS: readonly Outsider[] = Object.values(OUTSIDERS);

/**
 * An outsider fits as a BankAccount, having the two fields that keyOf reads: 811 and 900217731
 * become “account 811 900217731”.
 */
const merchantAt = (account: BankAccount): Merchant | undefined =>
  ALL_OUTSIDERS.find((outsider) => keyOf({ account: outsider }) === keyOf({ account }))?.merchant;

/** By whatever address a company is paid. */
export const isCompany = (account: BankAccount): boolean => merchantAt(account) !== undefined;
/**
 * False for a person and for a company without top-ups: the account at 811 gives true, the
 * biller's at 801 false.
 */
export const isWalletCompany = (account: BankAccount): boolean => merchantAt(account)?.isTopUp ?? false;
