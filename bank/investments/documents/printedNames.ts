import type { Activity } from '../../activities/activities.ts';
import { findInstrument } from '../instruments/catalogue.ts';

export const SIDES = { BUY: 'Buy 買入', SELL: 'Sell 賣出' };

export function securityName(ric: string): string {
  const { ticker, nameEn, nameZh } = findInstrument(ric) ?? { ticker: ric };
  return [ticker, nameEn, nameZh].filter(Boolean).join(' ');
}

/** What a record of investing is about. It is found by that: a security by its RIC first of all, a fund by its names. */
export function investmentIn({ category, keywords = [] }: Activity): string | undefined {
  const [ric = ''] = keywords;
  if (!category.startsWith('Invest') || !ric) return undefined;
  return findInstrument(ric) ? securityName(ric) : keywords.join(' ');
}
