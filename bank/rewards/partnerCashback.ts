/*
 * Pays a percentage of a purchase as extra cashback when its merchant, compared without regard to
 * case, bears the English name of a catalogue entry with a `cashback` figure. For other purchases
 * it pays nothing.
 */
import { Decimal } from 'decimal.js';
import type { Purchase } from '../cards/spend.ts';
import { MERCHANTS } from '../content/merchants/catalogue.ts';
import type { Bank } from '../frame/bank.ts';
import { payEarning } from './earnings.ts';

/** The extra cashback that a merchant's page names, beside whatever the card earns anyway. */
export function earnAtPartner(bank: Bank, purchase: Purchase): void {
  const name = (purchase.cleansedMerchant ?? purchase.merchant).toLowerCase();
  const partner = MERCHANTS.find((merchant) => merchant.name.en.toLowerCase() === name);
  if (!partner?.cashback) return;
  // The figure is a percentage: 4 on a purchase of 250 gives 250 × 4 / 100 = 10.
  const reward = new Decimal(purchase.amount).times(partner.cashback).div(100);
  payEarning(bank, purchase, 'partner', reward, undefined, {
    en: `${partner.cashback}% extra cashback`,
    zh: `額外 ${partner.cashback}% 現金回贈`,
  });
}
