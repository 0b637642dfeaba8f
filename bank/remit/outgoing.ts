import { randomUUID } from 'node:crypto';
import { type Activity, amend, book, type Description, EVENT_DELAY, restate } from '../activities/activities.ts';
import type { Execution } from '../activities/executePayment.ts';
import { BankAccounts, canAfford, post } from '../activities/ledger.ts';
import { printedMoney } from '../documents/printed.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import type { ActivityStatus } from '../frame/schema.generated.ts';
import { waitingIn } from '../frame/tallies.ts';
import { later } from '../frame/time.ts';
import { type Currency, toHkd } from '../fx/rates.ts';
import { notify } from '../notifications/notify.ts';
import { NONE_FOLLOW, withReason } from '../notifications/reasons.ts';
import {
  checkLimits,
  checkLimitsOn,
  type LimitCategory,
  releaseLimits,
  spendLimits,
} from '../payments/limits/limits.ts';
import { refusal } from '../payments/refusal.ts';
import { checkSameNameOutward, isOwnName } from '../payments/sameName/sameNameLimit.ts';
import type { RemitPrice } from './pricing.ts';
import type { Values } from './recipients/forms.ts';
import type { OverseasRecipient } from './recipients/recipients.ts';

export interface RemittanceDetails {
  readonly recipient: OverseasRecipient;
  readonly price: RemitPrice;
  readonly options: Values;
}

type Stage = { status: ActivityStatus; at: string };

/** Money that leaves Hong Kong: a remittance, or a payment to the mainland. */
interface Outgoing {
  /** The transaction's id, and the `originalId` of its activity. */
  readonly id: string;
  readonly customerId: string;
  readonly activityId: string;
  readonly payeeName: string;
  readonly history: Stage[];
  /** What is still to come, in order. */
  readonly ahead: Stage[];
  readonly remittance?: RemittanceDetails;
  /** Of several, which end with it if it comes back. */
  isFirst?: boolean;
}

export interface Departure {
  customerId: string;
  fromAccountId: string;
  currency: Currency;
  amount: string;
  payeeName: string;
  limits: readonly LimitCategory[];
  describe(transactionId: string): Description;
  /** Its stages once it is accepted, of which the first is reached at once. */
  route: readonly Stage[];
  remittance?: RemittanceDetails;
}

declare module '../frame/domain.ts' {
  interface BankState {
    outgoing: Outgoing[];
  }
}

declare module '../notifications/notify.ts' {
  interface NotificationData {
    REMIT_TRANSACTION: { transactionId: string };
    REMIT_RULE: { instructionId: string };
  }
}

export const RETURNED_CODE = 'ERR_PAY_107';

export const isReturned = (status: ActivityStatus) =>
  status === 'FAILED' || status === 'REFUNDED' || status === 'CANCELLED';

export const activityOfTransaction = (bank: Bank, transactionId: string) =>
  bank.state.activities.findLast(({ originalId }) => originalId === transactionId);

export const transferAbroad = ({ fromAccountId, currency, amount }: Departure) => ({
  from: fromAccountId,
  to: BankAccounts.otherBanks,
  unit: currency,
  amount,
});

const eventOf = ({ id, activityId }: Outgoing) => ({
  transactionId: id,
  activitiesInfo: [{ id: activityId, originalId: id }],
});

const limitUseOf = (bank: Bank, { customerId, limits, amount, currency, payeeName }: Departure) => ({
  customerId,
  categories: limits,
  amountInHkd: toHkd(amount, currency).toFixed(),
  isToOwnName: isOwnName(bank, customerId, payeeName),
});

export function checkLaterDeparture(bank: Bank, departure: Departure, day: string): void {
  const use = limitUseOf(bank, departure);
  checkLimitsOn(bank, day, use);
  checkSameNameOutward(bank, use, day);
}

/** What must hold for the money to leave at this moment. */
export function checkDeparture(bank: Bank, departure: Departure): void {
  const use = limitUseOf(bank, departure);
  if (!canAfford(bank, departure.fromAccountId, departure.currency, departure.amount)) {
    throw refusal('InsufficientBalance');
  }
  checkLimits(bank, use);
  checkSameNameOutward(bank, use);
}

/** Checks balance and limits, takes the money with its fees, and sends it on its way. */
export function sendAbroad(bank: Bank, departure: Departure, pending?: Execution['pending']): Outgoing {
  const { customerId, currency, payeeName, remittance, route } = departure;
  checkDeparture(bank, departure);

  const id = randomUUID();
  const now = bank.clock.now().toISOString();
  const start = pending?.until ?? now;
  const onward: Stage[] = pending?.isRejected
    ? [{ status: 'FAILED', at: start }]
    : route.map(({ status, at }) => ({ status, at: later(at, Math.max(Date.parse(start) - Date.parse(at), 0)) }));
  const first = (!pending && onward.shift()) || ({ status: 'PENDING', at: now } as const);
  const activity = book(bank, transferAbroad(departure), departure.describe(id), first.status);
  if (remittance)
    post(bank, {
      from: BankAccounts.otherBanks,
      to: BankAccounts.fees,
      unit: currency,
      amount: remittance.price.feeAmount,
    });
  spendLimits(bank, { id, ...limitUseOf(bank, departure) });

  const outgoing = { id, customerId, activityId: activity.id, payeeName, history: [first], ahead: onward, remittance };
  bank.state.outgoing.push(outgoing);
  if (!pending) bank.publish(customerId, 'TransactionCompletedEvent', eventOf(outgoing), EVENT_DELAY);
  return outgoing;
}

function giveBack(bank: Bank, { id, remittance }: Outgoing, activity: Activity) {
  const { currencyCode: unit, amount } = activity;
  if (remittance)
    post(bank, { from: BankAccounts.fees, to: BankAccounts.otherBanks, unit, amount: remittance.price.feeAmount });
  post(bank, { from: BankAccounts.otherBanks, to: activity.fromAccountId, unit, amount }, activity.id);
  releaseLimits(bank, id);
  if (activity.__typename === 'ActivityUnifiedTransaction' && !activity.errors) {
    amend(bank, activity, { errors: [{ code: RETURNED_CODE }] });
  }
}

export function tellOfEnd(bank: Bank, { id, customerId, payeeName, remittance, isFirst }: Outgoing): void {
  const activity = activityOfTransaction(bank, id);
  if (!activity) return;
  const paid = printedMoney(activity.amount, activity.currencyCode);
  const received = remittance ? printedMoney(remittance.price.targetAmount, remittance.price.targetCurrency) : paid;
  const wording = isReturned(activity.status)
    ? {
        title: { en: 'Your money came back', zh: '匯款已退回' },
        body: withReason(
          {
            en: `Your transfer to ${payeeName} didn’t go through. ${paid} is back in your account.`,
            zh: `未能匯款至 ${payeeName}，${paid} 已退回你的戶口。`,
          },
          isFirst ? NONE_FOLLOW : undefined,
        ),
      }
    : {
        title: { en: 'Your money has arrived', zh: '匯款已到賬' },
        body: { en: `${payeeName} has received ${received}.`, zh: `${payeeName} 已收到 ${received}。` },
      };
  notify(bank, customerId, 'REMIT_TRANSACTION', { ...wording, data: { transactionId: id } });
}

export function reachNextStage(bank: Bank, outgoing: Outgoing): void {
  const stage = outgoing.ahead.shift();
  const activity = activityOfTransaction(bank, outgoing.id);
  if (!stage || !activity) return;
  const wasPending = activity.status === 'PENDING';
  outgoing.history.push(stage);
  bank.changed(outgoing);
  if (isReturned(stage.status)) giveBack(bank, outgoing, activity);
  restate(bank, activity, stage.status);

  const event = eventOf(outgoing);
  if (wasPending && isReturned(stage.status))
    bank.publish(outgoing.customerId, 'TransactionRejectedEvent', { ...event, errorCode: RETURNED_CODE }, EVENT_DELAY);
  else if (wasPending) bank.publish(outgoing.customerId, 'TransactionCompletedEvent', event, EVENT_DELAY);
  if (outgoing.ahead.length === 0) tellOfEnd(bank, outgoing);
}

const underWayIn = waitingIn<Outgoing>(({ ahead }) => ahead[0]?.at);

export function* dueStages(bank: Bank): Iterable<DueWork> {
  for (const [outgoing, at] of underWayIn(bank.state.outgoing)) yield { at, run: () => reachNextStage(bank, outgoing) };
}
