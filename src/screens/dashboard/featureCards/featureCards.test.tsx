/*
 * Checks the wording and the sums on the dashboard's rewards and insurance cards. The rewards
 * tests run the hook for its figures and render the tagline for the hiding of balances. The
 * insurance tests cover the text for each mix of policy statuses, then the two different orders
 * used for policies and for products.
 */
import { act, screen } from '@testing-library/react-native';
import { PolicyStatus } from '#/screens/insurance/common/insuranceEnums';
import { setHasHiddenBalance } from '#/store/deposits/depositsSlice';
import { renderHookWithApp, renderWithApp } from '#testing/renderWithApp';
import { InsuranceFeatureCardTagline } from './insurance/InsuranceFeatureCardTagline';
import { getCoveredProducts, sortPoliciesByCreationDate } from './insurance/policySummary';
import { RewardFeatureCardTagline } from './rewards/RewardFeatureCardTagline';
import { useRewardCard } from './rewards/useRewardCard';

/**
 * Without an argument this is a known summary with no items, which adds zero. That differs from
 * leaving the summary out of the customer, which makes the figure unknown.
 */
const earned = (hkdEquivalent?: number) => ({ items: hkdEquivalent === undefined ? [] : [{ hkdEquivalent }] });
const INTEREST = { interestSummaryCasa: earned(0.1), interestSummaryTimeDeposit: earned() };

describe('the rewards card', () => {
  // The first total is 0.1 + 0 + 0.2 + 0.3. Plain floating point addition gives
  // 0.6000000000000001, which would not match 0.6, so the case fails if the rounding is lost. In
  // the second, missing promotions leave the interest at 0.1 but the total undefined. In the
  // third, missing time deposit interest makes both undefined, although 5 is known.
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

  test('hides its total with the balances', async () => {
    const { store } = await renderWithApp(<RewardFeatureCardTagline totalReward={1234.5} isKivPlus={false} />);
    expect(screen.getByText('1,234.50 HKD earned')).toBeOnTheScreen();
    // act lets the re-render caused by the store finish before the next query. The mounted tagline
    // must follow the change without being rendered anew.
    await act(() => store.dispatch(setHasHiddenBalance(true)));
    expect(screen.getByText('*** HKD earned')).toBeOnTheScreen();
  });
});

const { IN_FORCE, IN_GRACE, CANCELED, FAILED, PENDING_APPROVAL } = PolicyStatus;

describe('the insurance card', () => {
  // A policy in grace counts as active and one pending approval does not, so that pair reads as
  // one. A canceled policy is ignored beside active ones but, with none active, turns the text to
  // ended cover. A failed policy alone reads the same as having no policies.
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

  test('orders policies by their date, undated ones last, and products by their place', () => {
    const dated = (productId: string, creationDate?: string) => ({ productId, creationDate, policyStatus: IN_FORCE });
    // The list mixes a null entry, which must be dropped, with two undated policies, which must
    // both survive the sort and end up last.
    const policies = [dated('LIFE', '2024-03-01'), dated('HOME'), null, dated('TRAVEL', '2024-05-01'), dated('HOME')];
    expect(sortPoliciesByCreationDate(policies).map(({ productId }) => productId)).toEqual([
      'TRAVEL',
      'LIFE',
      'HOME',
      'HOME',
    ]);
    // HOME comes before LIFE here although its policies are undated and sort last above, so
    // product order does not follow the dates. The two HOME policies fold into one entry with a
    // count of 2.
    expect(getCoveredProducts(policies)).toEqual([
      { product: 'TRAVEL', count: 1 },
      { product: 'HOME', count: 2 },
      { product: 'LIFE', count: 1 },
    ]);
  });
});
