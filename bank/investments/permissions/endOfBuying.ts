import type { Wording } from '../../content/DomainContent.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { type Dependent, dependentsOf, type Ending, settleDependents } from '../../offboarding/endings.ts';
import { findInstrument } from '../instruments/catalogue.ts';
import type { InvestmentAccount } from '../signUp/investmentAccounts.ts';
import { barriersToBuying } from './permissions.ts';

export const ACCOUNT_CLOSED: Wording = { en: 'Your investment account is closed.', zh: '你的投資戶口已結束。' };

const REASONS: Record<ReturnType<typeof barriersToBuying>[number] | 'CLOSED', Wording> = {
  CONSENT_WITHDRAWN: {
    en: 'You’ve withdrawn the consent that buying investments needs.',
    zh: '你已撤回買入投資產品所需的同意。',
  },
  US_TAXPAYER: {
    en: 'We can’t sell investments to US taxpayers. What you hold stays yours, and you can sell it at any time.',
    zh: '我們不能向美國納稅人出售投資產品。你仍可保留現有投資，並隨時賣出。',
  },
  CLOSED: ACCOUNT_CLOSED,
};

/** Its dependents go by the customer. */
const endingOf = ({ id, customerId }: InvestmentAccount, reason: keyof typeof REASONS): Ending => ({
  kind: 'buying',
  id,
  customerId,
  reason: REASONS[reason],
});

/** Takes back what would still buy for the customer: orders, applications and plans. */
export const endBuying = (bank: Bank, account: InvestmentAccount, reason: keyof typeof REASONS): void =>
  settleDependents(bank, endingOf(account, reason));

/** A purchase, application or plan that rests on the right to buy. */
export function purchase(customerId: string, en: string, zh: string, settle: () => void): Dependent {
  return { customerId, title: { en, zh }, outcome: 'ENDS', settle };
}

export function purchaseOf(customerId: string, ric: string, settle: () => void): Dependent {
  const { nameEn = ric, nameZh } = findInstrument(ric) ?? {};
  return purchase(customerId, `Order to buy ${nameEn}`, `買入${nameZh ?? ` ${nameEn} `}的指示`, settle);
}

/** Whoever may buy nothing more keeps no open purchase either, whatever has brought that about. */
export function* dueEndsOfBuying(bank: Bank): Iterable<DueWork> {
  for (const account of bank.state.investmentAccounts) {
    const customer = bank.state.customers[account.customerId];
    if (account.status !== 'ACTIVE' || !customer) continue;
    const [barrier] = barriersToBuying(customer, account);
    // Before anything that these purchases would do at the same moment.
    if (barrier && dependentsOf(bank, endingOf(account, barrier)).length)
      yield { at: account.openedAt, run: () => endBuying(bank, account, barrier) };
  }
}
