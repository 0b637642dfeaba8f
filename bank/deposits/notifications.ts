import type { Decimal } from 'decimal.js';
import { findActivity } from '../activities/activities.ts';
import { printedAmount, printedDay, printedMoney } from '../documents/printed.ts';
import type { Bank } from '../frame/bank.ts';
import type { Currency } from '../fx/rates.ts';
import { notify } from '../notifications/notify.ts';

declare module '../notifications/notify.ts' {
  interface NotificationData {
    TD_ACCOUNT_OPEN: { id: string };
    TD_AUTO_RENEW_OPEN: { id: string };
  }
}

interface Deposit {
  id: string;
  customerId: string;
  currencyCode: Currency;
  principalAmount: string;
  interestAmount: string;
  zephyrReward: number | null;
}

const principalOf = ({ principalAmount, currencyCode }: Deposit) => printedMoney(principalAmount, currencyCode);

export function notifyOpened(bank: Bank, deposit: Deposit): void {
  const { id, customerId } = deposit;
  const money = principalOf(deposit);
  notify(bank, customerId, 'TD_ACCOUNT_OPEN', {
    title: { en: 'Time deposit opened', zh: '定期存款已開立' },
    body: {
      en: `Your time deposit of ${money} has started to earn.`,
      zh: `你的定期存款 ${money} 已開始賺取回報。`,
    },
    data: { id },
  });
}

export function notifyRenewsSoon(bank: Bank, deposit: Deposit & { maturityDay: string }): void {
  const { id, customerId, maturityDay } = deposit;
  const [money, day] = [principalOf(deposit), printedDay(maturityDay)];
  notify(bank, customerId, 'TD_AUTO_RENEW_OPEN', {
    title: { en: 'Your time deposit renews soon', zh: '定期存款即將續期' },
    body: {
      en: `Your time deposit of ${money} renews on ${day.en}. You can change that until the day before.`,
      zh: `你的定期存款 ${money} 將於 ${day.zh}自動續期，你可在前一日或之前更改指示。`,
    },
    data: { id },
  });
}

export function notifyRenewed(bank: Bank, deposit: Deposit): void {
  const { id, customerId } = deposit;
  const money = principalOf(deposit);
  notify(bank, customerId, 'TD_AUTO_RENEW_OPEN', {
    title: { en: 'Time deposit renewed', zh: '定期存款已續期' },
    body: {
      en: `Your time deposit of ${money} has begun a new term.`,
      zh: `你的定期存款 ${money} 已自動續期。`,
    },
    data: { id },
  });
}

function earningsOf({ interestAmount, zephyrReward, currencyCode }: Deposit) {
  if (!zephyrReward)
    return { en: printedMoney(interestAmount, currencyCode), zh: printedMoney(interestAmount, currencyCode) };
  const miles = printedAmount(zephyrReward, 'ZEPHYR');
  return { en: `${miles} Zephyr miles`, zh: `${miles} Zephyr 里數` };
}

export function notifyMatured(bank: Bank, deposit: Deposit, transactionId: string): void {
  const [money, earnings] = [principalOf(deposit), earningsOf(deposit)];
  notify(bank, deposit.customerId, 'PAYMENT_TRANSACTION', {
    title: { en: 'Time deposit paid out', zh: '定期存款已發還' },
    body: {
      en: `Your deposit of ${money} has earned ${earnings.en}, and is back in your main account.`,
      zh: `你的定期存款 ${money} 已賺取 ${earnings.zh}，本金已存入主要戶口。`,
    },
    data: { transactionId },
  });
}

/** Earlier than agreed, for a fee. `activityId` is the record of it. */
export function notifyClosedEarly(bank: Bank, deposit: Deposit, activityId?: string, fee?: string): void {
  const money = principalOf(deposit);
  const charge = fee && printedMoney(fee, deposit.currencyCode);
  const activity = findActivity(bank, activityId);
  notify(bank, deposit.customerId, 'PAYMENT_TRANSACTION', {
    title: { en: 'Time deposit paid out', zh: '定期存款已發還' },
    body: {
      en: `We’ve paid your deposit of ${money} into your main account${charge ? `, and taken the fee of ${charge} for withdrawing it early` : ''}.`,
      zh: `你的定期存款 ${money} 已存入主要戶口${charge ? `，並已扣除提早提取手續費 ${charge}` : ''}。`,
    },
    data: { transactionId: activity?.originalId ?? deposit.id },
  });
}

export function notifyNotOpened(bank: Bank, deposit: Deposit): void {
  const money = principalOf(deposit);
  notify(bank, deposit.customerId, 'PAYMENT_TRANSACTION', {
    title: { en: 'Time deposit not opened', zh: '未能開立定期存款' },
    body: { en: `Your ${money} is back in your account.`, zh: `${money} 已退回你的戶口。` },
    data: { transactionId: deposit.id },
  });
}

export function notifyKept(bank: Bank, deposit: Deposit): void {
  const { id, customerId } = deposit;
  const money = principalOf(deposit);
  notify(bank, customerId, 'TD_ACCOUNT_OPEN', {
    title: { en: 'Time deposit not closed', zh: '未能提前結束定期存款' },
    body: {
      en: `Your time deposit of ${money} runs on, and no fee was taken.`,
      zh: `你的定期存款 ${money} 維持不變，並無收取費用。`,
    },
    data: { id },
  });
}

interface Ramplet {
  id: string;
  customerId: string;
  denomination: Currency;
  balance: string;
}

export function notifyEnrolled(
  bank: Bank,
  { id, customerId, denomination, balance }: Ramplet,
  isRefused: boolean,
): void {
  const money = printedMoney(balance, denomination);
  notify(bank, customerId, 'PAYMENT_TRANSACTION', {
    ...(isRefused
      ? {
          title: { en: 'Ramplet not started', zh: '未能登記 Ramplet' },
          body: { en: `Your ${money} is back in your account.`, zh: `${money} 已退回你的戶口。` },
        }
      : {
          title: { en: 'Ramplet started', zh: 'Ramplet 登記成功' },
          body: { en: `Your ${money} has started to earn its bonus.`, zh: `你的 ${money} 已開始賺取獎賞。` },
        }),
    data: { transactionId: id },
  });
}

/** `transactionId` is the record of the reward, or of the money when that was too little to earn one. */
export function notifyFinished(
  bank: Bank,
  { customerId, denomination, balance }: Ramplet,
  { amount, unit, transactionId }: { amount: Decimal; unit: Currency | 'ZEPHYR'; transactionId: string },
): void {
  const money = printedMoney(balance, denomination);
  const miles = printedAmount(amount, 'ZEPHYR');
  const reward =
    unit === 'ZEPHYR'
      ? { en: `you’ve earned ${miles} Zephyr miles`, zh: `並已賺取 ${miles} Zephyr 里數` }
      : { en: `so is its bonus of ${printedMoney(amount, unit)}`, zh: `並已獲發獎賞 ${printedMoney(amount, unit)}` };
  const body = amount.gt(0)
    ? {
        en: `Your ${money} is back in your main account, and ${reward.en}.`,
        zh: `你的 ${money} 已退回主要戶口，${reward.zh}。`,
      }
    : {
        en: `Your ${money} is back in your main account. It was too little to earn a bonus.`,
        zh: `你的 ${money} 已退回主要戶口。由於金額太少，並無獎賞。`,
      };
  notify(bank, customerId, 'PAYMENT_TRANSACTION', {
    title: { en: 'Your Ramplet has finished', zh: '你的 Ramplet 已完成' },
    body,
    data: { transactionId },
  });
}
