/*
 * Makes the requests behind the playground's data sharing buttons. Creating a consent stands apart
 * as a mutation, while the calls that read go through one table from method to function, each
 * given the same scope and taking from it what it needs. Those reads bypass the cache and throw
 * when the answer is missing, so a call can't pass for a success without data.
 */
import type { Day } from '#/components/dates/hongKongTime';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { PermissionCode } from '#/core/graphql/schema.generated';
import { DAY_IN_MS } from '#/screens/payments/dataSharing/constants';
import { CreateConsumerAccountConsentDocument } from '#/screens/payments/dataSharing/dataSharing.generated';
import {
  TestConsumerAccountsBalanceDocument,
  TestConsumerAccountsDocument,
  TestConsumerAccountTransactionsDocument,
} from './endpointTester.generated';
import type { IadsApiTestingMethod } from './IadsApiTestingMethod';

/**
 * Counted from the device's clock: a consent made on 1 January of a common year ends on 1 April.
 */
const CONSENT_DAYS = 90;
const PERMISSIONS = [
  PermissionCode.ReadAccountAvailability,
  PermissionCode.ReadAccountBalance,
  PermissionCode.ReadAccountStatus,
  PermissionCode.ReadAccountTransaction,
];

export type TestScope = { bankId: string; accountId?: string; from?: Day; to?: Day };

/**
 * Apollo then neither reads nor stores the result, so each press really asks the server.
 */
const fetchPolicy = 'no-cache';

/**
 * An empty list passes, since it is an answer too; null and undefined throw.
 */
function requireAnswer<Answer>(answer: Answer | null | undefined): Answer {
  if (!answer) throw new AppError(FrontendErrorCodes.MissingRequiredData);
  return answer;
}

/**
 * Unlike the reads, this doesn't throw when the answer is empty but returns undefined or null,
 * which the caller has to handle.
 */
export async function createConsent(bankId: string) {
  const expirationDate = new Date(Date.now() + CONSENT_DAYS * DAY_IN_MS).toISOString();
  const { data } = await apolloClient.mutate({
    mutation: CreateConsumerAccountConsentDocument,
    variables: { input: { bankId, permissions: PERMISSIONS, expirationDate } },
  });
  return data?.createConsumerAccountConsent;
}

export async function getAccounts(variables: { bankId: string; accountId?: string; status?: string }) {
  const { data } = await apolloClient.query({ query: TestConsumerAccountsDocument, variables, fetchPolicy });
  return requireAnswer(data?.getConsumerAccounts);
}

async function getBalances(variables: { bankId: string; accountId?: string }) {
  const { data } = await apolloClient.query({ query: TestConsumerAccountsBalanceDocument, variables, fetchPolicy });
  return requireAnswer(data?.consumerAccountsBalance);
}

async function getTransactions(variables: TestScope) {
  const { data } = await apolloClient.query({ query: TestConsumerAccountTransactionsDocument, variables, fetchPolicy });
  return requireAnswer(data?.consumerAccountTransactions);
}

/** What reads a linked bank. Those that do not name an account ask for all of them. */
export const readings: Record<
  Exclude<IadsApiTestingMethod, 'CREATE_CONSENT_ID'>,
  (scope: TestScope) => Promise<unknown>
> = {
  // The scope may carry an account id that this method isn't meant to use, so just the bank is
  // passed on.
  GET_ACCOUNT: ({ bankId }) => getAccounts({ bankId }),
  GET_ACCOUNTS_BY_ACCOUNT_ID: ({ bankId, accountId }) => getAccounts({ bankId, accountId }),
  GET_ACCOUNT_DETAIL_BY_STATUS: ({ bankId }) => getAccounts({ bankId, status: 'Active' }),
  GET_CONSUMER_ACCOUNTS_BALANCE: ({ bankId }) => getBalances({ bankId }),
  GET_CONSUMER_ACCOUNT_BALANCES_BY_ACCOUNT_ID: ({ bankId, accountId }) => getBalances({ bankId, accountId }),
  // Takes the account id out and keeps bank and period. Passing the scope whole, as the entry
  // below does, would narrow the result to one account.
  GET_CONSUMER_ACCOUNT_TRANSACTIONS: ({ accountId: _, ...scope }) => getTransactions(scope),
  GET_CONSUMER_ACCOUNT_TRANSACTIONS_BY_ACCOUNT_ID: getTransactions,
};
