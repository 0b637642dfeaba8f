/*
 * Gives Ada sample authorisations to collect money from other banks, one in each status, and lists
 * them under the account they pay into. The seed fills the list in the bank's state, and the
 * resolver only reads it.
 */
import { randomUUID } from 'node:crypto';
import { mainAccountOf } from '../accounts/accounts.ts';
import { CAST } from '../customer/cast.ts';
import type { Domain } from '../frame/domain.ts';

/** An authorisation to pull money in from an account at another bank. */
interface Edda {
  id: string;
  status: 'CREATED' | 'CONFIRMED' | 'SUSPENDED';
  toAccountId: string;
  bankName: string;
  bankNameTC: string;
  accountNumber: string;
  currency: 'HKD';
}

declare module '../frame/domain.ts' {
  interface BankState {
    eddas: Edda[];
  }
}

const ADAS_EDDAS = [
  { status: 'CONFIRMED', bankName: 'Harbour Bank', bankNameTC: '海港銀行', accountNumber: '412338906' },
  { status: 'SUSPENDED', bankName: 'Lion Peak Bank', bankNameTC: '獅峰銀行', accountNumber: '730215584' },
  { status: 'CREATED', bankName: 'Bauhinia Savings', bankNameTC: '紫荊儲蓄銀行', accountNumber: '158907342' },
] as const;

export const payments: Domain = {
  name: 'payments',
  schema: new URL('./schema.graphql', import.meta.url),
  // Needs Ada's main account to exist already. It replaces the whole list and draws new ids, so
  // ids from before a new seed no longer fit.
  seed(bank) {
    const toAccountId = mainAccountOf(bank, CAST.ada.id).id;
    bank.state.eddas = ADAS_EDDAS.map((edda) => ({ ...edda, id: randomUUID(), toAccountId, currency: 'HKD' }));
  },
  resolvers: {
    AccountRuleList: {
      // An account that no authorisation pays into gets an empty list.
      eddas: ({ accountId }, _, { bank }) => bank.state.eddas.filter(({ toAccountId }) => toAccountId === accountId),
    },
  },
};
