/*
 * Makes up the accounts, balances and transactions that another bank shows, and stores none of
 * them. readLinkedAccounts checks the consent and derives accounts from fixed products and a
 * number taken from the customer and bank ids, so the same pair gets the same accounts at each
 * call. The other two functions work on such an account and rely on that check having been made.
 * Transaction dates are counted back from the bank's today, so they move along with its clock.
 */
import { Decimal } from 'decimal.js';
import { currentCustomer } from '../customer/customer.ts';
import { BankError } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context } from '../frame/domain.ts';
import type { PermissionCode } from '../frame/schema.generated.ts';
import { addDays, HOUR, later, startOfDay } from '../frame/time.ts';
import { hasPassed } from './accountConsents.ts';
import { consumerConsentsOf } from './consents.ts';

/** Every other bank holds these for every customer, in amounts of its own. */
const PRODUCTS = [
  { accountSubType: 'Savings', currency: 'HKD', en: 'HKD savings', zh: '港元儲蓄戶口', opening: '42180.55' },
  { accountSubType: 'Current', currency: 'HKD', en: 'HKD current', zh: '港元往來戶口', opening: '9310.20' },
  { accountSubType: 'Savings', currency: 'USD', en: 'USD savings', zh: '美元儲蓄戶口', opening: '2650.00' },
] as const;

/**
 * Must stay oldest first, because the running balance adds the entries up in this order.
 */
const MOVEMENTS = [
  { daysAgo: 26, amount: '1200.00', en: 'Transfer in', zh: '轉入款項' },
  { daysAgo: 12, amount: '-438.60', en: 'Autopay', zh: '自動轉賬' },
  { daysAgo: 3, amount: '-86.50', en: 'Card purchase', zh: '簽賬消費' },
];

export type Language = 'en' | 'zh';

/** The accounts that another bank shows under a consent that is in force and has the permission. */
export function readLinkedAccounts(
  context: Context,
  { bankId, accountId }: { bankId: string; accountId?: string | null },
  permission: PermissionCode,
) {
  const { bank } = context;
  const customer = currentCustomer(context);
  const consent = consumerConsentsOf(bank, customer.id).find((held) => held.bankId === bankId);
  // No consent, a lacking permission and a passed date all give the same error. The caller names
  // the permission, so one consent can allow balances and refuse transactions.
  if (!consent?.permissions.includes(permission) || hasPassed(bank, consent.expirationDate)) {
    throw new BankError('FORBIDDEN', 'No consent of the customer covers this.');
  }

  // Adds up character codes. Ids that joined to "a1" would give 97 + 49 = 146: each opening amount
  // rises by 146, and the first account number is 310000000 + 146 × 7919 = 311156174.
  const spread = [...`${customer.id}${bankId}`].reduce((total, letter) => total + letter.charCodeAt(0), 0);
  // The filter comes last so that ids and scales keep following the product's place:
  // harbour-bank-2 is the HKD current account with scale 2. An unknown account id gives an empty
  // list, not an error.
  return PRODUCTS.map((product, index) => ({
    ...product,
    accountId: `${bankId}-${index + 1}`,
    accountNumber: String(310_000_000 + spread * 7_919 + index),
    accountType: 'Personal',
    accountStatus: consent.permissions.includes('ReadAccountStatus') ? 'Active' : null,
    opening: new Decimal(product.opening).plus(spread),
    scale: index + 1,
  })).filter((account) => !accountId || account.accountId === accountId);
}

type LinkedAccount = ReturnType<typeof readLinkedAccounts>[number];

/**
 * With scale 2 the movements come to 2400.00 − 877.20 − 173.00 = 1349.80 on top of the opening
 * amount. A shorter list gives the balance at an earlier point.
 */
export const linkedBalanceOf = ({ opening, scale }: LinkedAccount, movements = MOVEMENTS): Decimal =>
  movements.reduce((total, { amount }) => total.plus(new Decimal(amount).times(scale)), opening);

/**
 * The scale stretches time as well as amounts: the third account's movements lie 78, 36 and 9 days
 * back. Amounts lose their sign, which the indicator carries, and the last running balance equals
 * linkedBalanceOf for the whole account.
 */
export const linkedTransactionsOf = (bank: Bank, account: LinkedAccount, language: Language) =>
  MOVEMENTS.map((movement, index) => {
    const amount = new Decimal(movement.amount).times(account.scale);
    return {
      transactionId: `${account.accountId}-${index + 1}`,
      accountId: account.accountId,
      accountNumber: account.accountNumber,
      currency: account.currency,
      amount: amount.abs(),
      creditDebitIndicator: amount.isNegative() ? ('Debit' as const) : ('Credit' as const),
      balance: linkedBalanceOf(account, MOVEMENTS.slice(0, index + 1)),
      currencyExchange: null,
      datetime: later(startOfDay(addDays(bank.clock.today(), -movement.daysAgo * account.scale)), 12 * HOUR),
      status: 'Booked',
      transactionDescription: movement[language],
    };
  });
