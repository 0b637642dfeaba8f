import type { ContentTexts } from '../frame/domain.ts';
import type { Currency } from '../fx/rates.ts';

const NAMES: Record<Currency, [en: string, zh: string]> = {
  HKD: ['Hong Kong dollar', '港元'],
  USD: ['US dollar', '美元'],
  CNY: ['Renminbi', '人民幣'],
  JPY: ['Japanese yen', '日圓'],
  AUD: ['Australian dollar', '澳元'],
  EUR: ['Euro', '歐元'],
  GBP: ['Pound sterling', '英鎊'],
  CAD: ['Canadian dollar', '加元'],
  CHF: ['Swiss franc', '瑞士法郎'],
  NZD: ['New Zealand dollar', '紐元'],
  SGD: ['Singapore dollar', '新加坡元'],
  THB: ['Thai baht', '泰銖'],
};

/** The main account's name belongs to its Hong Kong dollars. Every other balance goes by its currency. */
const nameBalance = (code: string) =>
  code === 'HKD' ? { en: 'Main account', zh: '主要戶口' } : { en: `${code} account`, zh: `${code} 戶口` };

export const texts: ContentTexts = Object.fromEntries(
  Object.entries(NAMES).flatMap(([code, [en, zh]]) => [
    [`payment.fx.currency.${code}`, { en, zh }],
    [`accounts.fx.currency.short.${code}`, { en: code, zh: code }],
    [`accounts.fx.kivAccount.label.${code}`, nameBalance(code)],
  ]),
);
