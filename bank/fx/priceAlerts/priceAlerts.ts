import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { BankError, forbidden, invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import type { CreatePriceAlertInput, FxPriceAlertDirection } from '../../frame/schema.generated.ts';
import { startOfDay } from '../../frame/time.ts';
import { notify } from '../../notifications/notify.ts';
import { momentOfRates, type Pair } from '../market.ts';
import { pairOf, priceOf } from '../pricing.ts';

interface PriceAlert extends Pair, Pick<CreatePriceAlertInput, 'priceAlertType' | 'expirationType' | 'referenceRate'> {
  id: string;
  customerId: string;
  createdAt: string;
  rateAtCreation: string;
  direction: FxPriceAlertDirection;
  targetRate?: string;
  targetPercentageChange?: string;
  /** The Hong Kong day on which it last fired. */
  firedOn?: string;
  isEnded?: boolean;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    fxPriceAlerts: PriceAlert[];
  }
}

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    FX_PRICE_ALERT: Pair;
  }
}

export const MAX_ALERTS = 10;
const MAX_PERCENTAGE = 50;

export const priceAlertsOf = (bank: Bank, customerId: string) =>
  bank.state.fxPriceAlerts.filter((alert) => alert.customerId === customerId && !alert.isEnded).reverse();

function conditionOf(input: CreatePriceAlertInput, rate: string) {
  const { targetRate, referenceRate, targetPercentageChange: change, direction } = input;
  if (input.priceAlertType === 'PRICE_MOVEMENT') {
    if (!targetRate?.gt(0) || targetRate.eq(rate)) throw invalidInput('The target must differ from the live rate.');
    return { targetRate: targetRate.toFixed(), direction: targetRate.gt(rate) ? 'UP' : 'DOWN' } as const;
  }
  if (!referenceRate || !direction || !change?.gt(0) || change.gt(MAX_PERCENTAGE)) {
    throw invalidInput('The change needs a size, a direction and a reference.');
  }
  return { referenceRate, direction, targetPercentageChange: change.toFixed() };
}

export function createPriceAlert(bank: Bank, customerId: string, input: CreatePriceAlertInput): PriceAlert {
  if (priceAlertsOf(bank, customerId).length >= MAX_ALERTS) throw new BankError('ERR_FXTRD_201', 'Too many alerts.');
  const pair = pairOf(input);
  const { rate } = priceOf(bank, customerId, pair);
  const alert = {
    ...pair,
    ...conditionOf(input, rate),
    id: randomUUID(),
    priceAlertType: input.priceAlertType,
    expirationType: input.expirationType,
    createdAt: bank.clock.now().toISOString(),
    rateAtCreation: rate,
    customerId,
  };
  bank.state.fxPriceAlerts.push(alert);
  return alert;
}

/** An alert that has ended in the meantime counts as cancelled. */
export function cancelPriceAlert(bank: Bank, customerId: string, alertId: string): void {
  const alert = bank.state.fxPriceAlerts.find((each) => each.id === alertId && each.customerId === customerId);
  if (!alert) throw forbidden('alert');
  alert.isEnded = true;
}

function thresholdOf(bank: Bank, alert: PriceAlert): Decimal.Value {
  if (alert.targetRate) return alert.targetRate;
  const reference =
    alert.referenceRate === 'ALERT_CREATION'
      ? alert.rateAtCreation
      : priceOf(bank, alert.customerId, alert, { at: startOfDay(bank.clock.today()) }).rate;
  const change = Decimal.div(alert.targetPercentageChange ?? 0, alert.direction === 'UP' ? 100 : -100);
  return change.plus(1).times(reference);
}

function fire(bank: Bank, alert: PriceAlert, rate: string, today: string) {
  const { buyCurrency, sellCurrency } = alert;
  const isUp = alert.direction === 'UP';
  alert.firedOn = today;
  alert.isEnded = alert.expirationType === 'ONCE';
  notify(bank, alert.customerId, 'FX_PRICE_ALERT', {
    title: { en: `${buyCurrency}/${sellCurrency} price alert`, zh: `${buyCurrency}/${sellCurrency} 匯率提示` },
    body: {
      en: `1 ${buyCurrency} has ${isUp ? 'risen' : 'fallen'} to ${rate} ${sellCurrency}.`,
      zh: `1 ${buyCurrency} 已${isUp ? '升' : '跌'}至 ${rate} ${sellCurrency}。`,
    },
    data: { buyCurrency, sellCurrency },
  });
}

export function* duePriceAlerts(bank: Bank): Iterable<DueWork> {
  const today = bank.clock.today();
  for (const alert of bank.state.fxPriceAlerts) {
    if (alert.isEnded || (alert.firedOn ?? '') >= today) continue;

    const { rate } = priceOf(bank, alert.customerId, alert);
    const threshold = thresholdOf(bank, alert);
    if (alert.direction === 'UP' ? new Decimal(rate).gte(threshold) : new Decimal(rate).lte(threshold)) {
      yield { at: momentOfRates(bank, alert.createdAt), run: () => fire(bank, alert, rate, today) };
    }
  }
}
