/*
 * Describes two kinds of investment papers as BankDocument data: the tax form of an account and
 * the statement of a month. w8BenOf fills the form from what was declared on it, or else from the
 * customer's present details. investmentStatementsOf lists the months and gives a function for
 * each document, so statementFor gathers its tables only when a statement is asked for, not when
 * the list is built.
 */
import { accountsOf } from '../../accounts/accounts.ts';
import { countryName } from '../../base/reference/countries.ts';
import type { Customer } from '../../customer/customer.ts';
import { holderFact } from '../../documents/printed.ts';
import type { BankDocument } from '../../documents/writePdf.ts';
import type { Bank } from '../../frame/bank.ts';
import { dayOf, firstOfMonth } from '../../frame/time.ts';
import { askToCheck, DAYS_TO_OBJECT } from '../../statements/checking.ts';
import { tableOf } from '../../statements/lines.ts';
import { type Period, periodsBefore } from '../../statements/periods.ts';
import { lastDayOfTaxForm, taxDeclarationOf, taxFormSignedOn } from '../account/taxForm.ts';
import type { InvestmentAccount } from '../signUp/investmentAccounts.ts';
import { investmentTables } from './investmentTables.ts';

/** The US certificate of foreign status, as the customer signed it. */
export function w8BenOf(customer: Customer, account: InvestmentAccount): BankDocument {
  // Decides two facts below. Without a date the form reads as not signed yet and shows a dash for
  // its validity, so lastDayOfTaxForm is asked about signed forms only.
  const signedOn = taxFormSignedOn(account);
  // The declaration kept with the form comes first, so a later change to the customer's details
  // does not alter what it says.
  const declared = account.taxForm?.declaration ?? taxDeclarationOf(customer);
  const taxNumbers = declared.taxNumbers.map(
    ({ country, taxId }) => `${countryName(country)} ${taxId ?? '(no number 沒有編號)'}`,
  );
  return {
    title: 'Form W-8BEN 美國 W-8BEN 表格',
    facts: [
      holderFact(declared),
      ['Date of birth 出生日期', declared.dateOfBirth],
      ['Country of citizenship 國籍', declared.nationalities.map(countryName).join(', ')],
      ['Country of residence 居住國家或地區', declared.residence ? countryName(declared.residence) : '–'],
      ['Tax numbers 稅務編號', taxNumbers.join(', ') || '–'],
      ['Signed on 簽署日期', signedOn ?? 'Not signed yet 尚未簽署'],
      ['Valid until 有效期至', signedOn ? lastDayOfTaxForm(account) : '–'],
    ],
    notes: [
      'The account holder certifies that they are the beneficial owner of the income to which this form relates, and not a US person.',
      '戶口持有人證明其為與本表格相關的收入的實益擁有人，並非美國人士。',
      'This form is valid until the end of the third calendar year after it was signed, unless something in it changes before.',
      '本表格有效至簽署後第三個曆年的年底；如所載資料有變，則提前失效。',
    ],
  };
}

function statementFor(bank: Bank, customer: Customer, period: Period): BankDocument {
  // tableOf takes one account and one currency, so an account in HKD and USD can give two tables.
  // Where it gives none, the empty array makes flatMap leave that currency out.
  const tables = accountsOf(bank, customer.id, 'investmentCash').flatMap(({ id, currencies }) =>
    currencies.flatMap(
      (unit) =>
        tableOf(bank, { customerId: customer.id, accountId: id, unit, name: 'Investment cash 投資現金' }, period) ?? [],
    ),
  );
  // The holdings and transactions come first, then the movements of cash.
  return {
    title: 'Investment account statement 投資月結單',
    facts: [holderFact(customer), ['Period 期間', `${period.first} – ${period.last}`]],
    tables: [...investmentTables(bank, customer, period), ...tables],
    notes: askToCheck(DAYS_TO_OBJECT.accounts),
  };
}

/** For each month in which an account was open. */
export function investmentStatementsOf(bank: Bank, customer: Customer) {
  const accounts = accountsOf(bank, customer.id, 'investmentCash');
  // A month counts if at least one account is still open or was closed on or after its first day.
  // An account closed on the 10th still gets a statement for that month, but not for the next.
  const isCovered = ({ first }: Period) => accounts.some(({ closedAt }) => !closedAt || first <= dayOf(closedAt));
  const accountIds = accounts.map(({ id }) => id);
  return [...periodsBefore(bank, firstOfMonth(bank.clock.today()), accountIds)].filter(isCovered).map((period) => ({
    id: `investments-${period.last}`,
    date: period.last,
    // Bank and customer are read when this is called, so the tables reflect the state at that
    // moment.
    document: () => statementFor(bank, customer, period),
  }));
}
