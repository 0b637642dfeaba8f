/*
 * Joins open banking to the bank as one domain: resolvers, web routes, seed data and what happens
 * when a customer leaves. It covers two directions with separate records: clients reading accounts
 * here (accountConsents) and this bank reading a customer's accounts elsewhere (consumerConsents).
 * Where a resolver needs a customer, it comes from the context through currentCustomer and not
 * from the input. For a linked bank the order is create the consent, answer it on the other bank's
 * page, redeem the code, then read.
 */
import { currentCustomer } from '../customer/customer.ts';
import { forbidden } from '../frame/BankError.ts';
import type { Context, Domain } from '../frame/domain.ts';
import type { Locale, OAuthAuthorizeInput } from '../frame/schema.generated.ts';
import { dayOf } from '../frame/time.ts';
import { tellOfDeed } from '../identity/stepUp.ts';
import {
  accountConsentsOf,
  authorise,
  checkRequest,
  declineRequest,
  endConsent,
  findRenewed,
  permitAccounts,
  stopSharing,
} from './accountConsents.ts';
import { clientRoutes } from './clientPages.ts';
import { findClient, OAUTH_CLIENTS } from './clients.ts';
import { consumerConsentsOf, endConsumerConsent, OTHER_BANKS, redeemCode, startConsent } from './consents.ts';
import { type Language, linkedBalanceOf, linkedTransactionsOf, readLinkedAccounts } from './linkedAccounts.ts';
import { OTHER_BANK_PATH, otherBankRoutes } from './otherBankPage.ts';
import { seedOpenBanking } from './seed.ts';

/**
 * A missing locale, or one other than ZH_HK, gives English.
 */
const languageOf = (locale?: Locale | null): Language => (locale === 'ZH_HK' ? 'zh' : 'en');

/**
 * Shared by the query that shows a request and the mutation that authorises it, so the request is
 * checked again at the second step.
 */
const requestedIn = (context: Context, input: OAuthAuthorizeInput) =>
  checkRequest(context.bank, currentCustomer(context).id, input, context.origin);

/**
 * Appends its own question mark, so the address must not carry a query yet. With code c1 and state
 * s1 it ends in ?code=c1&state=s1; the state goes back unchanged so that the client can match the
 * answer to its request.
 */
const answerTo = ({ redirectUri, state }: OAuthAuthorizeInput, answer: Record<string, string>) => ({
  redirectUri: `${redirectUri}?${new URLSearchParams({ ...answer, state })}`,
});

export const openbanking: Domain = {
  name: 'openbanking',
  closure: {
    // Ends both directions. consumerConsentsOf returns a new array, so changing a status inside
    // the loop does not disturb the iteration.
    close(bank, customerId) {
      for (const consent of accountConsentsOf(bank, customerId)) endConsent(bank, consent, 'REVOKED');
      for (const consent of consumerConsentsOf(bank, customerId)) endConsumerConsent(consent);
    },
  },
  schema: new URL('./schema.graphql', import.meta.url),
  routes: [...otherBankRoutes, ...clientRoutes],
  seed: seedOpenBanking,
  resolvers: {
    Query: {
      oAuthClients: (_, { locale }) => OAUTH_CLIENTS.map((client) => ({ ...client, name: client[languageOf(locale)] })),
      accountConsents: (_, __, context) => accountConsentsOf(context.bank, currentCustomer(context).id),
      // An unregistered client id stands in for its own name, so the answer has a name to show
      // either way.
      consentRequest(_, { input, locale }, context) {
        const consent = requestedIn(context, input);
        const { clientId } = consent;
        return {
          consent,
          client: { clientId, name: findClient(clientId)?.[languageOf(locale)] ?? clientId },
          isRenewal: Boolean(findRenewed(context.bank, currentCustomer(context).id, consent)),
        };
      },
      getConsumerBanks: (_, { locale }) =>
        OTHER_BANKS.map((other) => ({ ...other, bankName: other[languageOf(locale)] })),
      // The inner list is empty for a consent whose bank is not in OTHER_BANKS, and flatMap then
      // drops it instead of failing on a missing name.
      consumerAccountConsents: (_, { locale }, context) =>
        consumerConsentsOf(context.bank, currentCustomer(context).id).flatMap((consent) => {
          const other = OTHER_BANKS.find(({ bankId }) => bankId === consent.bankId);
          return other ? [{ ...consent, ...other, bankName: other[languageOf(locale)] }] : [];
        }),
      // Without ReadAccountStatus the accountStatus is null, so asking for a particular status
      // then gives an empty list.
      getConsumerAccounts: (_, { status, locale, ...scope }, context) =>
        readLinkedAccounts(context, scope, 'ReadAccountAvailability')
          .filter(({ accountStatus }) => !status || accountStatus === status)
          .map((account) => ({ ...account, productName: account[languageOf(locale)] })),
      consumerAccountsBalance(_, scope, context) {
        // The indicator can be fixed at Credit because these balances stay positive: the three
        // movements add up to 674.90, times the account's scale, on top of a positive opening
        // amount.
        const accounts = readLinkedAccounts(context, scope, 'ReadAccountBalance').map((account) => ({
          accountId: account.accountId,
          balances: [
            {
              type: 'Available',
              creditDebitIndicator: 'Credit' as const,
              amount: linkedBalanceOf(account),
              currency: account.currency,
              datetime: context.bank.clock.now().toISOString(),
            },
          ],
        }));
        return { data: { accounts } };
      },
      // Both days are included and either may be left out. The accounts' transactions are merged
      // before sorting, so the newest comes first across accounts, not within each.
      consumerAccountTransactions: (_, { from, to, locale, ...scope }, context) =>
        readLinkedAccounts(context, scope, 'ReadAccountTransaction')
          .flatMap((account) => linkedTransactionsOf(context.bank, account, languageOf(locale)))
          .filter(({ datetime }) => (!from || dayOf(datetime) >= from) && (!to || dayOf(datetime) <= to))
          .sort((a, b) => b.datetime.localeCompare(a.datetime)),
    },
    Mutation: {
      // The check runs first, as an argument, so authorise works on the consent it returns and not
      // on the raw input.
      oAuthAuthorize: (_, { input }, context) =>
        answerTo(input, { code: authorise(context.bank, currentCustomer(context).id, requestedIn(context, input)) }),
      oAuthDecline(_, { input }, context) {
        declineRequest(context.bank, currentCustomer(context).id, input, context.origin);
        // This is OAuth's standard error for a refusal. It takes the place of the code, so the
        // client gets an answer with nothing to exchange.
        return answerTo(input, { error: 'access_denied' });
      },
      permitAccounts(_, { input }, context) {
        const customer = currentCustomer(context);
        const consent = permitAccounts(context.bank, customer.id, input);
        const { en, zh } = findClient(consent.clientId) ?? { en: consent.clientId, zh: consent.clientId };
        // Comes after permitAccounts has returned, so the customer gets no message about a
        // permission that failed with an error.
        tellOfDeed(context.bank, customer, { en: `Let ${en} read your accounts`, zh: `允許${zh}讀取戶口資料` });
        return consent;
      },
      // One mutation serves both directions, so the id is looked up in both lists. Another
      // customer's consent gives the same error as an unknown id.
      revokeConsent(_, { consentId }, context) {
        const { bank } = context;
        const { id } = currentCustomer(context);
        // The customer is optional because a client requests its consent before any customer has
        // authorised it; until then it matches nobody here.
        const isIt = (held: { consentId: string; customerId?: string }) =>
          held.consentId === consentId && held.customerId === id;
        const given = bank.state.accountConsents.find(isIt);
        const linked = bank.state.consumerConsents.find(isIt);

        if (given) stopSharing(bank, id, given);
        else if (linked) endConsumerConsent(linked);
        else throw forbidden('consent');
        return true;
      },
      // The link carries the state and not the consent id, since the other bank's page finds the
      // consent by its state.
      createConsumerAccountConsent(_, { input }, context) {
        const { consentId, state } = startConsent(context.bank, currentCustomer(context).id, input);
        return { consentId, redirectUri: `${context.origin}${OTHER_BANK_PATH}?state=${state}` };
      },
      createConsentToken: (_, grant, context) => redeemCode(context.bank, currentCustomer(context).id, grant),
    },
  },
};
