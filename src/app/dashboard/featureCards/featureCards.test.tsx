/*
 * Tests the dashboard cards together: how rewards add up, whether amounts vanish when balances are
 * hidden, and what the insurance card says for various policies. The hiding test runs one check
 * over a table of cards, whose sample amounts are chosen to be recognised by a single pattern. The
 * insurance tests cover both the rendered wording and the helpers that sort and count policies.
 */
import { act, screen } from '@testing-library/react-native';
import { setHasHiddenBalance } from '#/domain/accounts/depositsSlice';
import { PolicyStatus } from '#/domain/insurance/insuranceEnums';
import { renderHookWithApp, renderWithApp } from '#testing/renderWithApp';
import { CreditFeatureCardDetail } from './credit/CreditFeatureCardDetail';
import { InsuranceFeatureCardDetail } from './insurance/InsuranceFeatureCardDetail';
import { InsuranceFeatureCardTagline } from './insurance/InsuranceFeatureCardTagline';
import { getCoveredProducts, sortPoliciesByCreationDate } from './insurance/policySummary';
import { InvestFeatureCardDetail } from './invest/InvestFeatureCardDetail';
import { LoanCardDisplayEntry } from './loan/LoanCardDisplayEntry';
import { LoanFeatureCardDetail } from './loan/LoanFeatureCardDetail';
import { LoanFeatureCardTagline } from './loan/LoanFeatureCardTagline';
import { PayrollFeatureCardDetail } from './payroll/PayrollFeatureCardDetail';
import { RewardFeatureCardDetail } from './rewards/RewardFeatureCardDetail';
import { RewardFeatureCardTagline } from './rewards/RewardFeatureCardTagline';
import { useRewardCard } from './rewards/useRewardCard';

/**
 * Called without an amount it gives an empty list, which is a known zero. A summary left out
 * altogether means unknown.
 */
const earned = (hkdEquivalent?: number) => ({ items: hkdEquivalent === undefined ? [] : [{ hkdEquivalent }] });
const INTEREST = { interestSummaryCasa: earned(0.1), interestSummaryTimeDeposit: earned() };

describe('the rewards card', () => {
  // In the first case, adding 0.1, 0.2 and 0.3 in turn as plain numbers gives 0.6000000000000001,
  // which would not match 0.6. In the second the promotions are missing, so the total is unknown
  // while the interest stays 0.1. In the third the time deposit half is missing, and not even the
  // 5 that is known may be shown as interest.
  test.each([
    ['exact to the cent', { ...INTEREST, cashbackSummary: earned(0.2), promotionsSummary: earned(0.3) }, 0.1, 0.6],
    ['one part unknown', { ...INTEREST, cashbackSummary: earned(0.2) }, 0.1, undefined],
    ['half of the interest unknown', { interestSummaryCasa: earned(5) }, undefined, undefined],
  ])('%s', async (_name, customer, interestEarning, totalReward) => {
    const { result } = await renderHookWithApp(() => useRewardCard({ customer }));
    expect(result.current).toMatchObject({
      show: true,
      detailProps: { interestEarning },
      taglineProps: { totalReward },
    });
  });
});

const isKivPlus = false;
const ready = { isLoading: false, hasError: false, onRetry() {} };
/**
 * The amounts in these samples lie between 9000 and 9003, so that with a thousands separator they
 * match `/9,00\d/`. An amount outside that range would escape the check.
 */
const credit = { ...ready, hasCredit: true, available: 9001, used: 9002, limit: 9003 };
const investments = { ...ready, hasAccount: true, value: 9001, profitLoss: 9002, profitLossPercentage: 0.1 };
const topUp = { ...ready, entry: LoanCardDisplayEntry.Topup, amount: 9001, monthlyRepayment: 9002 };
const cover = { policies: [{ policyStatus: PolicyStatus.IN_FORCE, productId: 'HOME' }], premium: '9,001.00' };

/**
 * The keys become part of the test names. A new card that shows amounts is covered by adding it
 * here.
 */
const CARDS = {
  'reward total': <RewardFeatureCardTagline totalReward={9001} isKivPlus={isKivPlus} />,
  rewards: <RewardFeatureCardDetail interestEarning={9001} cashBackEarning={9002} cashRewardEarning={9003} />,
  credit: <CreditFeatureCardDetail {...credit} isKivPlus={isKivPlus} />,
  investments: <InvestFeatureCardDetail {...investments} />,
  loans: <LoanFeatureCardDetail {...topUp} />,
  'loan offer': <LoanFeatureCardTagline {...topUp} isKivPlus={isKivPlus} />,
  insurance: <InsuranceFeatureCardDetail {...cover} hub={{ maxSumInsured: 9000 }} />,
  salary: <PayrollFeatureCardDetail totalSalary={9001} isPrevMonth={false} />,
};

test.each(Object.entries(CARDS))('the amounts of %s are hidden with the balances', async (_name, card) => {
  const { store } = await renderWithApp(card);
  // `getAllByText` throws when nothing matches, so a card that shows no amount at all fails here
  // instead of passing unnoticed.
  const shown = screen.getAllByText(/9,00\d/).length;
  await act(() => store.dispatch(setHasHiddenBalance(true)));
  // The `query` form is needed, as it returns an empty list where `getAllByText` would throw.
  expect(screen.queryAllByText(/9,00\d/)).toHaveLength(0);
  // As many masks as there were amounts: each is replaced, not dropped.
  expect(screen.getAllByText(/\*\*\*/)).toHaveLength(shown);
});

const { IN_FORCE, IN_GRACE, CANCELED, FAILED, PENDING_APPROVAL } = PolicyStatus;

describe('the insurance card', () => {
  // A policy in its grace period counts as active, one awaiting approval does not. A cancelled
  // policy turns the text to "Cover ended" even beside a failed one, while a failed one alone
  // leaves the invitation.
  test.each([
    ['1 active policy', [PENDING_APPROVAL, IN_GRACE]],
    ['2 active policies', [IN_FORCE, IN_FORCE, CANCELED]],
    ['Cover ended', [CANCELED, FAILED]],
    ['Explore cover', [FAILED]],
    ['Explore cover', []],
  ])('says "%s" for %j', async (text, statuses) => {
    const policies = statuses.map((policyStatus) => ({ policyStatus }));
    await renderWithApp(<InsuranceFeatureCardTagline policies={policies} isKivPlus={false} />);
    expect(screen.getByText(text)).toBeOnTheScreen();
  });

  // The year 2999 keeps these dates in the future whenever the test runs. With two future starts
  // the earlier is named, whatever their order; once one policy has begun, the later start is no
  // longer announced.
  test.each([
    ['Covered from 1 Mar 2999', ['2999-04-01', '2999-03-01']],
    ['Covered on your trips', ['2999-04-01', '2020-03-01']],
  ])('says "%s" for cover from %j', async (text, days) => {
    const policies = days.map((coverageStartDate) => ({
      coverageStartDate,
      policyStatus: IN_FORCE,
      productId: 'TRAVEL',
    }));
    await renderWithApp(<InsuranceFeatureCardDetail policies={policies} premium="0.00" hub={{}} />);
    expect(screen.getByText(text)).toBeOnTheScreen();
  });

  test('orders policies by their date, undated ones last, and products by their place', () => {
    const dated = (productId: string, creationDate?: string) => ({ productId, creationDate, policyStatus: IN_FORCE });
    // Covers the awkward input: a null entry, which both helpers drop, undated policies, and one
    // product held twice.
    const policies = [dated('LIFE', '2024-03-01'), dated('HOME'), null, dated('TRAVEL', '2024-05-01'), dated('HOME')];
    expect(sortPoliciesByCreationDate(policies).map(({ productId }) => productId)).toEqual([
      'TRAVEL',
      'LIFE',
      'HOME',
      'HOME',
    ]);
    // This order differs from the one by date above, where LIFE comes before HOME. The two HOME
    // policies are merged into one entry with a count of 2.
    expect(getCoveredProducts(policies)).toEqual([
      { product: 'TRAVEL', count: 1 },
      { product: 'HOME', count: 2 },
      { product: 'LIFE', count: 1 },
    ]);
  });
});
