import { Decimal } from 'decimal.js';
import { type Activity, findActivity, recordsOf } from '../activities/activities.ts';
import { BankAccounts, type Entry, type Posting, type Unit } from '../activities/ledger.ts';
import { cardholderNameOf } from '../cards/nameOnCard.ts';
import { printedAmount } from '../documents/printed.ts';
import type { Column, Table } from '../documents/writePdf.ts';
import type { Bank } from '../frame/bank.ts';
import { dayOf, later, SECOND, startOfDay } from '../frame/time.ts';
import { investmentIn, SIDES } from '../investments/documents/printedNames.ts';
import { balanceBefore, endOf, type Period } from './periods.ts';

const COLUMNS: Column[] = [
  { heading: 'Date 日期', share: 13 },
  { heading: 'Details 摘要', share: 45 },
  { heading: 'Amount 金額', share: 20, align: 'right' },
  { heading: 'Balance 結餘', share: 22, align: 'right' },
];

const BY_ACTIVITY: Record<string, string> = {
  ActivityLocalCashWithdrawal: 'Cash 提款',
  ActivityOverseasCashWithdrawal: 'Cash 提款',
  ActivityRefundCardTransaction: 'Refund 退款',
  ActivityBillPaymentTransaction: 'Bill 繳費',
  ActivityInsurance: 'Insurance 保險',
  ActivityInvestmentCashDividend: 'Dividend 股息',
  ActivityInvestmentChoiceDividendIssue: 'Dividend 股息',
  ActivityMutualFundDividend: 'Dividend 派息',
  ActivityInvestmentRightsIssue: 'Rights issue 供股',
  ActivityInvestmentTenderIssue: 'Tender offer 收購要約',
  ActivityInvestmentIpoSubscription: 'IPO 新股認購',
  ActivityInvestmentIpoRefund: 'IPO refund 新股退款',
  ActivityInvestmentCorporateAction: 'Corporate action 公司行動',
  ActivityInvestmentCashPatching: 'Correction 更正',
  ActivityLoCInstalmentChargingTransaction: 'Instalment 供款',
  ActivityLoCEarlyRepaymentRemainingTransaction: 'Loan repayment 償還貸款',
  ActivityLoCDelinquencyRemainingTransaction: 'Loan repayment 償還貸款',
  ActivityLoCManualWriteOffRemainingTransaction: 'Loan repayment 償還貸款',
};

const BY_CATEGORY: Record<string, string> = {
  TimeDeposit: 'Time deposit 定期存款',
  CreditPayment: 'Repayment 還款',
  OwnAccountTransfer: 'Own accounts 戶口互轉',
};

const BY_OTHER_SIDE: Record<string, string> = {
  [BankAccounts.merchants]: 'Card 簽賬',
  [BankAccounts.interest]: 'Interest 利息',
  [BankAccounts.fees]: 'Fee 手續費',
  [BankAccounts.rewards]: 'Reward 獎賞',
  [BankAccounts.exchange]: 'Exchange 外幣兌換',
  [BankAccounts.markets]: 'Investments 投資',
};

/** Merchants are paid by card, but for those that collect from the account itself. */
const isDirectDebit = (activity: Activity | undefined) =>
  activity?.__typename === 'ActivityFpsPaymentTransaction' && activity.toAccountId === BankAccounts.merchants;

/** What a loan pays into the credit line takes debt off it that is repaid by instalments from now on. */
function loanKindOf(activity: Activity | undefined): string | undefined {
  if (activity?.__typename !== 'ActivityLoCDisbursementTransaction') return undefined;
  return activity.movement === 'CREDIT' ? 'Loan 貸款' : 'Split into instalments 轉為分期';
}

const INVESTMENT_ORDERS: readonly string[] = ['ActivityInvestmentOrder', 'ActivityMutualFundOrder'];

function tradeKindOf(activity: Activity | undefined): string | undefined {
  if (!activity || !INVESTMENT_ORDERS.includes(activity.__typename)) return undefined;
  return activity.movement === 'DEBIT' ? SIDES.BUY : SIDES.SELL;
}

function nameIn(activity: Activity | undefined): string | undefined {
  if (!activity) return undefined;
  if ('merchant' in activity) return activity.cleansedMerchant ?? activity.merchant;
  if ('merchantName' in activity) return activity.merchantName;
  if ('loanName' in activity) return activity.loanName;
  if (activity.__typename === 'ActivityUnifiedTransaction') {
    return activity.transactionType === 'EXPRESS_REMIT' ? activity.description : undefined;
  }
  return 'counterPartyName' in activity ? activity.counterPartyName : investmentIn(activity);
}

/** For a posting that names no record of this customer: two customers may have one each, recorded just after it. */
const likeliestOf = (activities: readonly Activity[], at: string, from?: Entry, to?: Entry) =>
  activities.findLast(
    ({ fromAccountId, toAccountId, amount, timestamp }) =>
      fromAccountId === from?.accountId &&
      toAccountId === to?.accountId &&
      amount === to?.amount &&
      timestamp <= later(at, SECOND),
  );

function describe(bank: Bank, activities: readonly Activity[], posting: Posting, own: Entry, other?: Entry): string {
  const [from, to] = own.amount.startsWith('-') ? [own, other] : [other, own];
  const named = findActivity(bank, posting.activityId);
  const isOwn = named?.customerId === activities[0]?.customerId;
  const activity = isOwn ? named : likeliestOf(activities, posting.at, from, to);
  const kind =
    (activity && activity.fromAccountId !== from?.accountId ? 'Returned 退回' : undefined) ??
    loanKindOf(activity) ??
    tradeKindOf(activity) ??
    (isDirectDebit(activity) ? 'Direct debit 直接扣賬' : undefined) ??
    BY_ACTIVITY[activity?.__typename ?? ''] ??
    BY_OTHER_SIDE[other?.accountId ?? ''] ??
    BY_CATEGORY[activity?.category ?? ''] ??
    'Transfer 轉賬';
  return [kind, nameIn(activity), activity && cardholderNameOf(bank, activity)].filter(Boolean).join(' · ');
}

type Holding = { customerId: string; accountId: string; unit: Unit; name: string };

/** Every posting of the period, between its opening and closing balance. Nothing for an account that lay empty. */
export function tableOf(bank: Bank, { customerId, accountId, unit, name }: Holding, period: Period): Table | undefined {
  const [start, end] = [startOfDay(period.first), endOf(period)];
  const activities = recordsOf(bank, customerId).filter(({ isNote }) => !isNote);
  const postings = bank.state.ledger.postings
    .filter(({ at }) => at >= start && at < end)
    .sort((a, b) => a.at.localeCompare(b.at));

  let balance = balanceBefore(bank, accountId, unit, start);
  const rows = [[period.first, 'Opening balance 承前結餘', '', printedAmount(balance, unit)]];
  for (const posting of postings) {
    const { at, entries } = posting;
    const own = entries.find((entry) => entry.accountId === accountId && entry.unit === unit);
    if (!own) continue;
    const other = entries.find((entry) => entry !== own && entry.unit === unit);
    balance = Decimal.add(balance, own.amount);
    const details = describe(bank, activities, posting, own, other);
    rows.push([dayOf(at), details, printedAmount(own.amount, unit), printedAmount(balance, unit)]);
  }
  if (rows.length === 1 && balance.isZero()) return undefined;

  const total = [period.last, 'Closing balance 期末結餘', '', printedAmount(balance, unit)];
  return { title: `${name} · ${unit}`, columns: COLUMNS, rows, total };
}
