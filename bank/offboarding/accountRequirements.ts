import type { Account, AccountKind } from '../accounts/accounts.ts';
import { accountsOf } from '../accounts/accounts.ts';
import { type Activity, activitiesOf } from '../activities/activities.ts';
import { balanceOf, heldOn } from '../activities/ledger.ts';
import { billRulesOf } from '../bills/billRules.ts';
import { isHeld, timeDepositsOf } from '../deposits/timeDeposits.ts';
import type { Bank } from '../frame/bank.ts';
import { directDebitsOf } from '../payments/rules/directDebits.ts';
import { instructionsOf } from '../payments/transfers/instructions.ts';
import { nextRunOf, overseasInstructionsOf } from '../remit/instructions.ts';
import type { Requirement } from './DomainClosure.ts';

/** A held amount is out of the balance and still the customer's. */
const holdsMoney = (bank: Bank, { id, currencies }: Account) =>
  currencies.some((currency) => !balanceOf(bank, id, currency).isZero() || !heldOn(bank, id, currency).isZero());

/** Money that is on its way, and would return to an account that is gone. */
const mayComeBack = ({ hold, isNote, status }: Activity) =>
  hold !== undefined || (!isNote && ['PENDING', 'PROCESSING', 'IN_TRANSIT'].includes(status));

/** What is paid by itself, and would stay unpaid. */
const isPayingOthers = (bank: Bank, customerId: string) =>
  instructionsOf(bank, customerId).length > 0 ||
  billRulesOf(bank, customerId).length > 0 ||
  directDebitsOf(bank, customerId).length > 0 ||
  overseasInstructionsOf(bank, customerId).some(nextRunOf);

const PAYMENTS_END: Requirement = {
  key: 'plannedPayments',
  section: 'BEFORE_YOU_GO',
  title: { en: 'Your planned payments end', zh: '你的預設付款將會終止' },
  advice: {
    en: 'Set up elsewhere the transfers, bills and direct debits that you still need.',
    zh: '如仍需要當中的轉賬、繳費或直接扣賬，請以其他戶口設定。',
  },
  destination: 'PAYMENT_RULES',
  isDone: false,
};

export function accountRequirements(bank: Bank, customerId: string): Requirement[] {
  const areEmpty = (...kinds: AccountKind[]) =>
    !accountsOf(bank, customerId).some((account) => kinds.includes(account.kind) && holdsMoney(bank, account));

  return [
    {
      key: 'mainAccount',
      section: 'MONEY',
      title: { en: 'Empty your main account', zh: '清空主要戶口' },
      advice: {
        en: 'Cancel open exchange orders, and transfer your money to another bank. Renminbi and larger sums in US dollars can go as they are. Sell other foreign money first (top up what’s too small to sell).',
        zh: '先取消未成交的兌換指示，再將款項轉至其他銀行。人民幣及較大額美元可直接轉賬，其他外幣須先賣出（太少可先補足）。',
      },
      destination: 'ACCOUNTS',
      isDone: areEmpty('main'),
    },
    {
      key: 'savings',
      section: 'MONEY',
      title: { en: 'Empty your other accounts', zh: '清空其他戶口' },
      advice: {
        en: 'Move goals, locked money, bonus savings and investment cash to your main account.',
        zh: '將儲蓄目標、已鎖定的款項、獎賞儲蓄及投資現金轉回主要戶口。',
      },
      destination: 'ACCOUNTS',
      isDone: areEmpty('goal', 'locked', 'bonusInterest', 'investmentCash'),
    },
    {
      key: 'pendingTransactions',
      section: 'MONEY',
      title: { en: 'Let pending transactions finish', zh: '等候待處理的交易完成' },
      advice: { en: 'Most finish within three working days.', zh: '大部分交易會於三個工作天內完成。' },
      destination: 'ACTIVITIES',
      isDone: !activitiesOf(bank, customerId).some(mayComeBack),
    },
    {
      key: 'timeDeposits',
      section: 'PRODUCTS',
      title: { en: 'End your time deposits', zh: '結束定期存款' },
      advice: {
        en: 'Wait until they mature, or withdraw them early for a fee.',
        zh: '等候存款到期，或繳付手續費提早提取。',
      },
      destination: 'ACCOUNTS',
      isDone: !timeDepositsOf(bank, customerId).some(isHeld),
    },
    ...(isPayingOthers(bank, customerId) ? [PAYMENTS_END] : []),
  ];
}
