import { Decimal } from 'decimal.js';
import { CAST } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import type { CreatePriceAlertInput } from '../../frame/schema.generated.ts';
import { CURRENCIES, type Currency } from '../rates.ts';
import { createPriceAlert, MAX_ALERTS } from './priceAlerts.ts';

const fall = (buyCurrency: Currency, percent: number): CreatePriceAlertInput => ({
  buyCurrency,
  sellCurrency: 'HKD',
  priceAlertType: 'PERCENTAGE_CHANGE',
  referenceRate: 'ALERT_CREATION',
  direction: 'DOWN',
  targetPercentageChange: new Decimal(percent),
  expirationType: 'ONCE',
});

const ADA: readonly CreatePriceAlertInput[] = [
  { ...fall('GBP', 3), referenceRate: 'PREVIOUS_CLOSE', direction: 'UP', expirationType: 'NEVER' },
  fall('JPY', 3),
  {
    buyCurrency: 'USD',
    sellCurrency: 'HKD',
    priceAlertType: 'PRICE_MOVEMENT',
    targetRate: new Decimal('7.75'),
    expirationType: 'ONCE',
  },
];

export function seed(bank: Bank): void {
  bank.state.fxPriceAlerts = [];
  for (const alert of ADA) createPriceAlert(bank, CAST.ada.id, alert);
  for (const currency of CURRENCIES.slice(-MAX_ALERTS)) createPriceAlert(bank, CAST.carmen.id, fall(currency, 8));
}
