import type { Wording } from '../content/DomainContent.ts';
import { mayMoveMoney } from '../customer/mayMoveMoney.ts';
import type { BankError } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';

/** Why an order that runs by itself could not be carried out: the last sentence of its message, and kept with its record. */
export const REASONS = {
  funds: { en: 'There wasn’t enough money in the account.', zh: '戶口結餘不足。' },
  limit: { en: 'It was over one of your daily limits.', zh: '金額超出你的其中一項每日限額。' },
  nonRegistered: {
    en: 'It was over your limit for non-registered payees.',
    zh: '金額超出你的未登記收款人限額。',
  },
  sameName: { en: 'It was over your same-name transfer limit.', zh: '金額超出你的同名轉賬限額。' },
  locked: { en: 'Your transfer limit was still locked.', zh: '你的轉賬限額尚未解鎖。' },
  details: { en: 'You hadn’t confirmed your details in the app yet.', zh: '你尚未在應用程式確認個人資料。' },
  account: { en: 'One of its accounts couldn’t be used.', zh: '其中一個戶口未能使用。' },
  creditLine: { en: 'Kiv Credit couldn’t pay for this.', zh: 'Kiv 信貸未能支付此項目。' },
  unavailable: { en: 'The service was unavailable at that time.', zh: '當時服務暫停。' },
  newHolder: {
    en: 'The number, email or account belongs to someone else now. Make a transfer there if you mean them, or set up a new one with your payee’s new details.',
    zh: '該電話號碼、電郵或戶口已屬於其他人。如你確實要付款給對方，請先向其轉賬一次；否則請以收款人的新資料另設轉賬。',
  },
  market: { en: 'This product can’t be traded at the moment.', zh: '產品暫停買賣。' },
  amount: { en: 'The amount was no longer accepted.', zh: '金額已不符合要求。' },
  exposure: {
    en: 'It would have taken your virtual assets over your limit.',
    zh: '買入後，你的虛擬資產將超出你的上限。',
  },
  taxForm: {
    en: 'US trading is off until you sign Form W-8BEN again.',
    zh: '重新簽署 W-8BEN 表格後，方可恢復美股交易。',
  },
  email: {
    en: 'You need a verified email address for this product.',
    zh: '你須先驗證電郵地址，方可買入此產品。',
  },
  residence: {
    en: 'This product isn’t available with a home address outside Hong Kong.',
    zh: '如住址不在香港，便不能買入此產品。',
  },
  suitability: {
    en: 'This product no longer suits your investment profile. See what is missing in the app.',
    zh: '產品已不符合你的投資概況，請在應用程式查看所需資料。',
  },
} as const satisfies Record<string, Wording>;

/** Added where an order for a number of payments gives up. */
export const GIVEN_UP: Wording = {
  en: 'This was the third time in a row, so the order has ended.',
  zh: '由於已連續三次未能執行，此指示已終止。',
};
export const MISSES_UNTIL_GIVEN_UP = 3;

/** Added where the first of several payments comes back, and the order ends with it. */
export const NONE_FOLLOW: Wording = { en: 'The later payments are cancelled.', zh: '其後各期已取消。' };

/** Added where it goes on: whoever makes the missed payment by hand would otherwise make one too many. */
export const MADE_UP_FOR: Wording = {
  en: 'To make up for it, the order will run once more at the end.',
  zh: '此指示將於最後補回一次。',
};

/** What keeps somebody who is dormant, or must retake their application, from paying for anything. */
export const unconfirmedDetails = (bank: Bank, customerId: string): Wording | undefined =>
  mayMoveMoney(bank, customerId) ? undefined : REASONS.details;

const CONFIRM_DETAILS = { en: 'Please confirm your details in the app first.', zh: '請先在應用程式確認個人資料。' };

/** The same, for a message about what is still to be paid. */
export const detailsToConfirm = (bank: Bank, customerId: string): Wording | undefined =>
  mayMoveMoney(bank, customerId) ? undefined : CONFIRM_DETAILS;

const BY_CODE: Record<string, keyof typeof REASONS> = {
  DETAILS_UNCONFIRMED: 'details',
  FORBIDDEN: 'account',
  ERR_PAY_101: 'funds',
  ERR_MF_109: 'funds',
  ERR_INVEST_OMS_104: 'funds',
  ERR_PAY_102: 'limit',
  ERR_PAY_103: 'nonRegistered',
  ERR_PAY_804: 'sameName',
  ERR_PAY_106: 'unavailable',
  ERR_PAY_504: 'unavailable',
  ERR_PAY_508: 'unavailable',
  ERR_REMIT_001: 'unavailable',
  ERR_REMIT_005: 'unavailable',
  ERR_PAY_114: 'newHolder',
  ERR_REMIT_004: 'locked',
  ERR_PAY_111: 'creditLine',
  ERR_PAY_503: 'creditLine',
  ERR_PAY_502: 'amount',
  ERR_REMIT_003: 'amount',
  ERR_MF_108: 'amount',
  ERR_INVEST_OMS_101: 'amount',
  ERR_INVEST_OMS_102: 'amount',
  ERR_INVEST_OMS_113: 'amount',
  ERR_INVEST_OMS_121: 'amount',
  ERR_INVEST_OMS_123: 'exposure',
  ERR_IAMS_140: 'account',
  ERR_IAMS_141: 'taxForm',
  ERR_IAMS_142: 'suitability',
  ERR_IAMS_143: 'suitability',
  ERR_IAMS_144: 'email',
  ERR_IAMS_145: 'residence',
  ERR_IAMS_146: 'suitability',
  ERR_IAMS_147: 'suitability',
  ERR_IAMS_150: 'suitability',
  ERR_INVEST_OMS_122: 'suitability',
  ERR_MF_105: 'suitability',
  ERR_MF_106: 'suitability',
  ERR_MF_101: 'market',
  ERR_MF_102: 'market',
  ERR_MF_103: 'market',
  ERR_MF_107: 'market',
  ERR_INVEST_OMS_106: 'market',
  ERR_INVEST_OMS_107: 'market',
};

/** Refusals while the bank itself has switched a service off. */
const CLOSURES = ['ERR_PAY_106', 'ERR_PAY_508', 'ERR_REMIT_001'];
export const isClosure = ({ errorCode }: BankError) => CLOSURES.includes(errorCode);

/** Nothing for a refusal that means nothing to a customer. What a credit line lacks, no account has too little of. */
export function reasonOf({ errorCode }: BankError, isOnCredit = false): Wording | undefined {
  const reason = BY_CODE[errorCode];
  return reason && REASONS[isOnCredit && reason === 'funds' ? 'creditLine' : reason];
}

/** For a message that names no amount: whoever has plenty elsewhere, or in another currency, learns what was short where. */
export function reasonIn(currency: string, error: BankError, isInvestmentCash = false): Wording | undefined {
  const reason = reasonOf(error);
  if (reason !== REASONS.funds) return reason;
  return isInvestmentCash
    ? { en: `There wasn’t enough ${currency} in your investment cash.`, zh: `投資現金的 ${currency} 結餘不足。` }
    : { en: `There wasn’t enough ${currency} in your main account.`, zh: `主要戶口的 ${currency} 結餘不足。` };
}

/** The message with its reason, and what follows from it, as far as there is something to tell. */
export const withReason = (body: Wording, ...reasons: readonly (Wording | undefined)[]): Wording =>
  reasons.reduce<Wording>(
    (told, reason) => (reason ? { en: `${told.en} ${reason.en}`, zh: told.zh + reason.zh } : told),
    body,
  );
