/*
 * Walks each kind of order through refusal, lost answer and resending against a local bank, and
 * checks that no kind has been forgotten. One customer is signed in for the whole run, and the
 * rows share the bank, the store and the account ids in `own`. A second test reads the source code
 * itself and compares the orders declared there with the rows and with the list of those that need
 * none.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { logoutCustomer } from '#/auth/session/logoutCustomer';
import { apolloClient } from '#/core/graphql/apolloClient';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { STATUSES_FOR_LISTING } from '#/domain/accounts/accountRules';
import { AccountsDocument } from '#/domain/accounts/accounts.generated';
import { CreditAccountDocument } from '#/domain/credit/credit.generated';
import { InvestmentBalancesDocument } from '#/domain/investments/investmentBalances.generated';
import { TransferBetweenOwnAccountsDocument } from '#/domain/payments/ownAccounts/ownAccounts.generated';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { BORROWING } from '#testing/orders/borrowing';
import { CARDS_AND_COVER } from '#testing/orders/cardsAndCover';
import { EVERYDAY } from '#testing/orders/everyday';
import { INVESTMENTS } from '#testing/orders/investments';
import { own } from '#testing/orders/row';

const SOURCES = join(__dirname, '..');

const bank = withLocalBank();
let store: Awaited<ReturnType<typeof bindAs>>;

// Runs after the rows have been imported, so a row must read the ids in `own` when it walks, not
// when it is defined. The same goes for the store.
beforeAll(async () => {
  store = await bindAs(bank, 'ada');
  const variables = { subAccountsFilter: { statuses: STATUSES_FOR_LISTING } };
  const { data } = await apolloClient.query({ query: AccountsDocument, variables });
  own.main = data?.customer.mainAccount?.id ?? '';
  own.goal = data?.customer.subAccounts[0]?.id ?? '';
  own.cash =
    (await apolloClient.query({ query: InvestmentBalancesDocument })).data?.investmentBalance?.tmAccountId ?? '';
  own.credit = (await apolloClient.query({ query: CreditAccountDocument })).data?.creditAccount?.id ?? '';
  // Moves 50,000 HKD from the main account to the investment cash account before the first row
  // runs. It needs both ids, so it comes after the queries.
  const input = { requestId: 'for shares', fromAccountId: own.main, toAccountId: own.cash, amount: 50_000 };
  await apolloClient.mutate({
    mutation: TransferBetweenOwnAccountsDocument,
    variables: { input: { ...input, currency: CurrencyCode.HKD } },
  });
});
// What is still pending would be asked after for minutes.
afterAll(() => store.dispatch(logoutCustomer()));

/**
 * Each key is a reason and each value lists the orders it holds for. The last test reads the names
 * alone; the reasons are for people.
 */
const NEED_NO_ROW = {
  'what it ends, answers or uses up is gone at a second go': [
    'AcceptPersonalLoanOffer',
    'AnswerPortfolioReview',
    'AnswerRdxRequest',
    'CancelInsurancePolicy',
    'CancelInvestmentOrder',
    'CancelMutualFundOrder',
    'CloseCreditAccount',
    'CloseGoal',
    'PerformPersonalLoanEarlyRepayment',
    'RedeemKivPlusLoyaltyVoucher',
    'RedeemScratchCard',
    'SubmitApplicationForSplitStatementLoan',
    'SubmitOffboarding',
    'SubmitPersonalLoanApplication',
  ],
  'a customer has one': [
    'ApplyForCredit',
    'ApplyForLimitIncrease',
    'ApplyForPersonalAccident',
    'CreateInvestmentAccountV3',
    'CreateLumenMembership',
    'EnrolKivPicks',
    'LinkLumenMembership',
    'SubmitOnboarding',
  ],
  'the same again changes nothing': [
    'ActivateMastercardOffer',
    'EditInvestmentRule',
    'EnrolZephyrCampaign',
    'EnrollPromoCampaign',
    'RegisterInvitationCodes',
    'SaveZephyrMembership',
    'SetCvpPreference',
    'SubmitCardOnFile',
  ],
  'the bank refuses the same loan for another request': ['CreatePersonalLoanApplication'],
  'it goes the way of a cash loan': ['SubmitTopUpLoanApplication'],
};

const ORDERS = [...EVERYDAY, ...INVESTMENTS, ...BORROWING, ...CARDS_AND_COVER];

// The position keeps titles apart when one operation has several rows.
test.each(ORDERS.map((each, position) => [`${each.operation} (${position})`, each] as const))(
  '%s: refused, it is sent anew; unanswered, only once; and anew with one field changed or after a later rejection',
  (_, { walk }) => walk({ url: bank.url, store }),
);

test('each kind of order has a row, or a reason why it needs none', () => {
  // Finds declared orders by text: .ts and .tsx files outside core that mention tellsApart,
  // leaving out tests, so the BuyPolicy of a neighbouring test doesn't count. From the rest of a
  // line after a name or a describe call it takes each quoted word: name: 'CloseGoal' gives
  // CloseGoal. An order written in another form wouldn't be found, so the spelling of these
  // declarations matters.
  const declared = readdirSync(SOURCES, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file) && !file.startsWith('core'))
    .map((file) => readFileSync(join(SOURCES, file), 'utf8'))
    .filter((source) => source.includes('tellsApart: '))
    .flatMap((source) => [...source.matchAll(/(?:\bname: |= describe\()(.*)/g)].map(([, name = '']) => name))
    .flatMap((name) => [...name.matchAll(/['`](\w+)['`| ]/g)].map(([, each = '']) => each));
  // A row's name may go on after the operation, as in "CloseGoal early"; the first word is what
  // the sources are compared with.
  const walked = ORDERS.map(({ name }) => name.split(' ')[0]);
  // Equality works both ways: a new order without row or reason fails, and so does a row or reason
  // whose order is gone. The sets drop names that occur more than once.
  expect([...new Set(declared)].sort()).toEqual([...new Set([...walked, ...Object.values(NEED_NO_ROW).flat()])].sort());
});
