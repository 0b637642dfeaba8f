import type { Decimal } from 'decimal.js';
import type { Wording } from '../../content/DomainContent.ts';
import { printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import { notify } from '../../notifications/notify.ts';
import { REASONS, withReason } from '../../notifications/reasons.ts';
import { explainObstacle } from '../borrowing/wordObstacle.ts';
import { costOfRepayingEarly } from '../pricing/costOfRepayingEarly.ts';
import { isOnLine, type Loan, loanNameOf, overdueAmountOf } from './loans.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    LOANONCARD_APPLICATION_UPDATED: { locId: string };
    PERSONAL_LOAN_ACTIVATED: { loanId: string };
  }
}

const PAID_BILL: Wording = {
  en: 'You’ve already paid as much towards this bill.',
  zh: '你已先行繳付該賬單的同等金額。',
};

const OVERTAKEN: Partial<Record<Loan['kind'], Wording>> = {
  BALANCE_TRANSFER: PAID_BILL,
  PAYMENT_HOLIDAYS: PAID_BILL,
  TOP_UP: { en: 'A loan that it was to pay off has ended already.', zh: '原定清還的貸款已先行結束。' },
  SPLIT_PURCHASE: {
    en: 'The purchase didn’t go through, or has been returned or repaid.',
    zh: '該項簽賬未有完成、已獲退款或已還清。',
  },
  SPLIT_STATEMENT: {
    en: 'You’ve repaid the statement, or too little of it is left to split.',
    zh: '該月結單已還清，或餘額不足以分期。',
  },
};

const UNPAID_BILL: Wording = { en: 'Your bill hasn’t been paid.', zh: '你的賬單尚未繳付。' };
const SAME_DEBT: Wording = { en: 'Your balance stays as it is.', zh: '你的結欠維持不變。' };

/** What the loan was to pay, the customer still has to. */
const STILL_TO_PAY: Partial<Record<Loan['kind'], Wording>> = {
  BALANCE_TRANSFER: UNPAID_BILL,
  PAYMENT_HOLIDAYS: UNPAID_BILL,
  SPLIT_PURCHASE: SAME_DEBT,
  SPLIT_STATEMENT: SAME_DEBT,
};

const consequenceOf = ({ kind, rejectionReason }: Loan): Wording =>
  (rejectionReason !== 'EXPIRED' && STILL_TO_PAY[kind]) || { en: 'Nothing was borrowed.', zh: '你並無借入任何款項。' };

function reasonOf({ kind, rejectionReason, barredBy }: Loan): Wording {
  if (rejectionReason === 'EXPIRED') return OVERTAKEN[kind] ?? { en: 'It has expired.', zh: '申請已過期。' };
  if (rejectionReason === 'DOCUMENTS') {
    return { en: 'We didn’t get your documents in time.', zh: '我們未有如期收到所需文件。' };
  }
  if (kind === 'CASH' && rejectionReason === 'FICO_SOFT_REJECT') {
    return { en: 'We can offer you a smaller one.', zh: '我們可為你提供較低金額的貸款。' };
  }
  return explainObstacle(barredBy) ?? { en: 'It didn’t pass our credit assessment.', zh: '申請未能通過信貸評估。' };
}

/** Why the bank has turned it down, and what that means. Nothing for one that the customer has cancelled. */
export function explainRejection(loan: Loan): Wording | undefined {
  if (loan.status !== 'REJECTED' || loan.rejectionReason === 'CANCELLED') return undefined;
  const [reason, consequence] = [reasonOf(loan), consequenceOf(loan)];
  return { en: `${reason.en} ${consequence.en}`, zh: reason.zh + consequence.zh };
}

/** For a loan on the credit line that has been granted or turned down. What customers cancel themselves is no news. */
export function tellDecision(bank: Bank, loan: Loan): void {
  const { id: locId, customerId, name, principal, reducedFrom, status } = loan;
  const rejection = explainRejection(loan);
  const amount = printedMoney(principal, 'HKD');
  if (status === 'ACTIVE') {
    notify(bank, customerId, 'LOANONCARD_APPLICATION_UPDATED', {
      title: { en: 'Your loan is approved', zh: '你的貸款已獲批核' },
      body: reducedFrom
        ? {
            en: `“${name}” is ${amount}, as you’ve repaid the rest already. See its repayments.`,
            zh: `你已先行償還部分款項，故「${name}」的貸款額為 ${amount}。查看還款安排。`,
          }
        : { en: `See the repayments of “${name}”, ${amount}.`, zh: `查看「${name}」（${amount}）的還款安排。` },
      data: { locId },
    });
  } else if (rejection) {
    notify(bank, customerId, 'LOANONCARD_APPLICATION_UPDATED', {
      title: { en: 'We couldn’t approve your loan', zh: '你的貸款未獲批核' },
      body: {
        en: `“${name}”, ${amount}: ${rejection.en}`,
        zh: `「${name}」（${amount}）：${rejection.zh}`,
      },
      data: { locId },
    });
  }
}

/** The page of a loan on the credit line differs from that of a personal loan. */
function tellOfLoan(bank: Bank, loan: Loan, message: { title: Wording; body: Wording }) {
  const { id, customerId } = loan;
  if (isOnLine(loan)) notify(bank, customerId, 'LOANONCARD_APPLICATION_UPDATED', { ...message, data: { locId: id } });
  else notify(bank, customerId, 'PERSONAL_LOAN_ACTIVATED', { ...message, data: { loanId: id } });
}

export function tellOfRefusedRepayment(bank: Bank, loan: Loan): void {
  const name = loanNameOf(loan);
  tellOfLoan(bank, loan, {
    title: { en: 'Your early repayment didn’t go through', zh: '提早還款未能完成' },
    body: {
      en: `We took nothing for “${name.en}”, and its instalments go on as before.`,
      zh: `我們並未就「${name.zh}」扣款，分期還款維持不變。`,
    },
  });
}

/** Nobody pays on for what they have given back without knowing it. */
export function tellOfRefundedPurchase(bank: Bank, loan: Loan): void {
  const cost = costOfRepayingEarly(loan.kind);
  tellOfLoan(bank, loan, {
    title: { en: 'Your instalments go on', zh: '分期還款將會繼續' },
    body: {
      en: `A purchase in “${loan.name}” was refunded. That doesn’t end the loan. To repay it early, you pay ${cost.en}.`,
      zh: `「${loan.name}」所包括的簽賬已獲退款，但貸款不會因此終止。如提早還款，你須繳付${cost.zh}。`,
    },
  });
}

/** The bank has closed the loan, and the credit line owes what was left of it. */
export function tellOfCalledInLoan(bank: Bank, loan: Loan, rest: Decimal): void {
  const money = printedMoney(rest, 'HKD');
  tellOfLoan(bank, loan, {
    title: { en: 'We’ve closed your loan', zh: '我們已終止你的貸款' },
    body: {
      en: `The ${money} left of “${loan.name}” is now owed on Kiv Credit.`,
      zh: `「${loan.name}」餘下的 ${money} 已轉為 Kiv 信貸的結欠。`,
    },
  });
}

/** The customer has changed their mind in time, and given the principal back. */
export function tellOfCancelledLoan(bank: Bank, loan: Loan, principal: Decimal): void {
  const money = printedMoney(principal, 'HKD');
  tellOfLoan(bank, loan, {
    title: { en: 'Your loan is cancelled', zh: '你的貸款已取消' },
    body: {
      en: `We’ve taken the principal of ${money} from your main account. There’s no interest and no fee.`,
      zh: `我們已從你的主要戶口收回本金 ${money}，不收取利息及手續費。`,
    },
  });
}

/** An instalment of a personal loan is due, and nothing pays it. It is tried again each day, with earlier ones. */
export function tellOfOverdue(bank: Bank, loan: Loan, total: string): void {
  const { id: loanId, customerId, repayFrom } = loan;
  const money = printedMoney(total, 'HKD');
  const overdue = overdueAmountOf(loan);
  const inAll = printedMoney(overdue, 'HKD');
  const missed = overdue.gt(total)
    ? {
        en: `We couldn’t take the instalment of ${money}, so ${inAll} is now overdue in all.`,
        zh: `我們未能收取 ${money} 的分期還款，逾期款項合共 ${inAll}，`,
      }
    : { en: `We couldn’t take the instalment of ${money}.`, zh: `我們未能收取 ${money} 的分期還款，` };
  // Without an account that pays, trying again helps nobody, however much money there is.
  const next =
    repayFrom === null
      ? { en: 'No account of yours pays it. Please choose one.', zh: '請設定還款戶口。' }
      : withReason({ en: 'We’ll try again each day.', zh: '我們將會每日再次收取。' }, REASONS.funds);
  notify(bank, customerId, 'PERSONAL_LOAN_ACTIVATED', {
    title: { en: 'Your loan repayment is overdue', zh: '你的貸款還款已逾期' },
    body: { en: `${missed.en} ${next.en}`, zh: missed.zh + next.zh },
    data: { loanId },
  });
}

/** Earlier ones may have been taken on another day. */
export function tellOfPaidArrears(bank: Bank, { id: loanId, customerId }: Loan, total: Decimal): void {
  const money = printedMoney(total, 'HKD');
  notify(bank, customerId, 'PERSONAL_LOAN_ACTIVATED', {
    title: { en: 'Your loan is up to date again', zh: '你的貸款已再無逾期款項' },
    body: { en: `We’ve taken the last ${money} that was overdue.`, zh: `我們已收取餘下的逾期款項 ${money}。` },
    data: { loanId },
  });
}
