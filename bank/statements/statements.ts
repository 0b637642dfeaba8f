import { type Account, type Goal, savingsOf } from '../accounts/accounts.ts';
import { billOf, creditStatementId } from '../credit/billing.ts';
import { type CreditAccount, creditAccountsOf } from '../credit/creditAccounts.ts';
import type { Customer } from '../customer/customer.ts';
import { referenceNumberOf } from '../deposits/advice.ts';
import type { Enrolment } from '../deposits/ramplet.ts';
import { holderFact, printedMoney } from '../documents/printed.ts';
import type { BankDocument } from '../documents/writePdf.ts';
import type { Bank } from '../frame/bank.ts';
import type { AccountType } from '../frame/schema.generated.ts';
import { dayOf, firstOfMonth } from '../frame/time.ts';
import { askToCheck, DAYS_TO_OBJECT } from './checking.ts';
import { tableOf } from './lines.ts';
import { creditPeriodsOf, endOf, type Period, periodsBefore } from './periods.ts';

const ACCOUNT_NAMES: Record<string, string> = {
  goal: 'Savings goal 儲蓄目標',
  main: 'Main account 主要戶口',
  bonusInterest: 'Ramplet',
  locked: 'Zuzuv Ovuv',
  timeDeposit: 'Time deposit 定期存款',
};

const periodOf = ({ enrolledAt, expiresAt }: Enrolment) => `${dayOf(enrolledAt)} – ${dayOf(expiresAt)}`;

/** A customer can have several at once. Those of the same days are numbered. */
function rampletPeriodOf(bank: Bank, accountId: string) {
  const enrolment = bank.state.enrolments.find((each) => each.accountId === accountId);
  if (!enrolment) return undefined;
  const period = periodOf(enrolment);
  const alike = bank.state.enrolments.filter(
    (each) => each.customerId === enrolment.customerId && periodOf(each) === period,
  );
  return alike.length > 1 ? `${period} (${alike.indexOf(enrolment) + 1})` : period;
}

/** As its customer called it when the period ended. */
const goalNameIn = ({ name, formerNames = [] }: Goal, period: Period) =>
  formerNames.find(({ until }) => until >= endOf(period))?.name ?? name;

const nameOf = (bank: Bank, account: Account, period: Period) =>
  [
    ACCOUNT_NAMES[account.kind],
    rampletPeriodOf(bank, account.id),
    account.kind === 'goal' && goalNameIn(account, period),
    'accountNumber' in account && account.accountNumber,
    account.kind === 'timeDeposit' && referenceNumberOf(account),
  ]
    .filter(Boolean)
    .join(' ');

const periodFact = ({ first, last }: Period) => ['Period 月結期', `${first} – ${last}`] as const;

function depositDocument(bank: Bank, customer: Customer, period: Period): BankDocument {
  const tables = savingsOf(bank, customer.id).flatMap((account) =>
    account.currencies.flatMap(
      (unit) =>
        tableOf(bank, { ...account, accountId: account.id, unit, name: nameOf(bank, account, period) }, period) ?? [],
    ),
  );
  return {
    title: 'Statement 月結單',
    facts: [holderFact(customer), periodFact(period)],
    tables,
    notes: askToCheck(DAYS_TO_OBJECT.accounts),
  };
}

function creditDocument(bank: Bank, customer: Customer, account: CreditAccount, period: Period): BankDocument {
  const { balance, minimum, dueDay } = billOf(bank, account, period);
  const table = tableOf(
    bank,
    { customerId: customer.id, accountId: account.id, unit: 'HKD', name: 'Kiv Credit' },
    period,
  );
  return {
    title: 'Kiv Credit statement 月結單',
    facts: [
      holderFact(customer),
      periodFact(period),
      ['Statement balance 月結單結欠', printedMoney(balance, 'HKD')],
      ['Minimum payment 最低還款額', printedMoney(minimum, 'HKD')],
      ['Payment due date 到期還款日', dueDay],
    ],
    tables: table ? [table] : [],
    notes: askToCheck(DAYS_TO_OBJECT.credit),
  };
}

/** "December 2026". With a day of the month, that too. */
export const monthIn = (locale: string, date: string, day?: 'numeric') =>
  new Date(date).toLocaleDateString(locale, { year: 'numeric', month: 'long', day, timeZone: 'UTC' });

function statementOf(
  customer: Customer,
  accountType: AccountType,
  period: Period,
  document: () => BankDocument,
  id = `${customer.id}-${accountType}-${period.last}`,
) {
  const date = new Date(period.last);
  const locale = customer.preferences.locale === 'zh-Hant' ? 'zh-HK' : 'en-GB';
  const day = accountType === 'CREDIT' ? 'numeric' : undefined;
  return {
    id,
    accountType,
    title: monthIn(locale, period.last, day),
    year: date.getUTCFullYear(),
    month: date.getUTCMonth() + 1,
    day: day && date.getUTCDate(),
    document,
  };
}

/** None is stored: the ledger is never edited, so a month that has ended always reads the same. */
export function statementsOf(bank: Bank, customer: Customer, accountType: AccountType) {
  if (accountType === 'CASA') {
    const accountIds = savingsOf(bank, customer.id).map(({ id }) => id);
    return [...periodsBefore(bank, firstOfMonth(bank.clock.today()), accountIds)].map((period) =>
      statementOf(customer, accountType, period, () => depositDocument(bank, customer, period)),
    );
  }
  return creditAccountsOf(bank, customer.id).flatMap((account) =>
    [...creditPeriodsOf(bank, account)].map((period) => {
      const document = () => creditDocument(bank, customer, account, period);
      return statementOf(customer, accountType, period, document, creditStatementId(account, period));
    }),
  );
}
