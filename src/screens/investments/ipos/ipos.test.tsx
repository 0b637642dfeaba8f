/*
 * Checks the rules behind the offerings, mostly with items from the shared makers, whose number
 * fixes status, lots and prices. Pure functions are called directly, while hooks and components
 * are rendered through the app helpers. The tables pair an input with the English text or the flag
 * it must lead to, so a change of wording or of a maker's arithmetic shows up here.
 */
import { screen } from '@testing-library/react-native';
import { InvestmentIpoStatus } from '#/core/graphql/schema.generated';
import { setConfig } from '#testing/localBank';
import { renderHookWithApp, renderWithApp } from '#testing/renderWithApp';
import { useBasicInformationCalculations } from './detail/useBasicInformationCalculations';
import { useProspectusUrl } from './detail/useProspectusUrl';
import { DetailRows } from './hub/DetailRows';
import { isCompletedByStatus } from './ipoStatuses';
import { MOCK_IPO_ITEMS, makeAppliedItem, makeAvailableItem, makeCompletedItem } from './mockIpoItems';
import { useInsufficientBalance } from './subscription/useInsufficientBalance';
import { useIPOSubscriptionState } from './subscription/useIPOSubscriptionState';
import { showsExpected } from './useFollowIpos';
import { useIpoIssuePriceRangeFormatter } from './useIpoIssuePriceRangeFormatter';

test('a status has reached itself and all before it, and an unknown one none', () => {
  expect(isCompletedByStatus(InvestmentIpoStatus.ClosedProcessing, InvestmentIpoStatus.Applied)).toBe(true);
  expect(isCompletedByStatus(InvestmentIpoStatus.Applied, InvestmentIpoStatus.ClosedProcessing)).toBe(false);
  expect(isCompletedByStatus(InvestmentIpoStatus.Listed, InvestmentIpoStatus.Listed)).toBe(true);
  // The cast brings in a status that the sequence does not hold. Its indexOf is -1, which is below
  // 0, the place of Available.
  expect(isCompletedByStatus('WITHDRAWN' as InvestmentIpoStatus, InvestmentIpoStatus.Available)).toBe(false);
});

// Equal ends fold into one price, and a missing lower end leaves the upper one. With neither, the
// plain text and the template both read Unknown.
test.each([
  [{ min: 10, max: 12.5 }, '$10 – $12.5 HKD', '{min} – {max} {currency}'],
  [{ min: 10, max: 10 }, '$10 HKD', '{min} {currency}'],
  [{ min: null, max: 12.5 }, '$12.5 HKD', '{max} {currency}'],
  [{ min: null, max: null }, 'Unknown', 'Unknown'],
])('the range %j reads %j', async (range, text, template) => {
  const format = (price: number) => `$${price}`;
  const plain = await renderHookWithApp(() => useIpoIssuePriceRangeFormatter(format));
  // With true the formatter returns placeholders where the values would stand, so the wording can
  // be checked apart from them.
  const styled = await renderHookWithApp(() => useIpoIssuePriceRangeFormatter(format, true));
  expect(plain.result.current({ ...range, currency: 'HKD' })).toBe(text);
  expect(styled.result.current({ ...range, currency: 'HKD' })).toBe(template);
});

// Applied item 1 asks for 2 lots of 500 at 11.6, which is 1,000 shares for 11,600. Applied item 2
// asked for 3 lots and was allotted one, so 500 shares and 5,800 are expected. Completed item 3
// was allotted 0 shares, which must read as a result and not as a missing one.
test.each([
  ['open', makeAvailableItem(1), ['9.000 – 10.500 HKD', '1,000']],
  ['applied, without its application', { ...makeAppliedItem(3), application: null }, ['Applied', '0 shares (lots: 0)']],
  ['processing', makeAppliedItem(1), ['Being allotted', '1,000 shares (lots: 2)', '11,600.00\u00a0HKD']],
  ['allotted', makeAppliedItem(2), ['Allotted', '500 shares (lots: 1)', '5,800.00\u00a0HKD']],
  ['listed without luck', makeCompletedItem(3), ['Not allotted', '0 shares (lots: 0)']],
])('the rows of an offering that is %s', async (_, item, texts) => {
  await renderWithApp(<DetailRows item={item} />);
  // getAllByText throws when nothing matches, and unlike getByText it accepts a text that stands
  // in several places.
  for (const text of texts) expect(screen.getAllByText(text).length).toBeGreaterThan(0);
});

// The Chinese document stands in when there is no English one. An address that is not https is
// still returned, but marked as not valid.
test.each([
  [null, null, undefined, false],
  ['https://example.com/a.pdf', null, 'https://example.com/a.pdf', true],
  [null, 'https://example.com/b.pdf', 'https://example.com/b.pdf', true],
  ['javascript:alert(1)', null, 'javascript:alert(1)', false],
  ['http://example.com/a.pdf', null, 'http://example.com/a.pdf', false],
])('of the prospectuses %j and %j, a customer in English gets %j', async (narrativeEn, narrativeZh, url, isValid) => {
  // Silences console warnings for these cases.
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  const { result } = await renderHookWithApp(() => useProspectusUrl({ narrativeEn, narrativeZh }));
  // toEqual treats a key set to undefined like a missing key, so the first case accepts either.
  expect(result.current).toEqual({ prospectusUrl: url, isProspectusUrlValid: isValid });
});

test.each([
  [12_500_000, '12.5 million'],
  [0, 'Unknown'],
  [null, 'Unknown'],
])('%j shares on offer read %j', async (globalShares, text) => {
  // The lot size is overridden but the minimum stays at 1,000 shares, which makes 2 lots of 500.
  // The amount is that minimum at the upper price: 1,000 × 10.5 = 10,500.
  const ipo = { ...makeAvailableItem(1).ipo, boardLotSize: 500, globalShares };
  const { result } = await renderHookWithApp(() => useBasicInformationCalculations(ipo));
  expect(result.current).toEqual({
    minQuantityValue: '1,000 shares (lots: 2)',
    minAmountValue: '10,500.00\u00a0HKD',
    sharesOfferedFormatted: text,
  });
});

test('a change starts from what was applied for, and only where changes are allowed', async () => {
  const item = makeAppliedItem(1);
  // Mounts the hook anew on each call, so its first choice is made under the config set just
  // before.
  const chosen = async () => {
    const { result } = await renderHookWithApp(() => useIPOSubscriptionState({ ipoApplicationDetail: item }));
    return [result.current.isEditMode, result.current.selectedSubscriptionOption?.offerShares];
  };
  // The item was applied for with 2 lots of 500, hence 1,000 shares. With changes switched off,
  // the choice starts at one lot, 500.
  setConfig({ investments: { isIpoEditOrderEnabled: true } });
  expect(await chosen()).toEqual([true, 1000]);
  setConfig({ investments: { isIpoEditOrderEnabled: false } });
  expect(await chosen()).toEqual([false, 500]);
});

// An order equal to the cash passes, and a hundredth more does not. While the balance loads, even
// 100 against 0 is not called too much, nor is an amount that is still undefined.
test.each([
  [100, 100, false, false],
  [100, 100.01, false, true],
  [0, 100, true, false],
  [100, undefined, false, false],
])(
  'with %j in cash, an order of %j is too much: %#',
  async (transferableOut, estimatedAmount, isLoading, isTooMuch) => {
    const { result } = await renderHookWithApp(() =>
      useInsufficientBalance({ transferableOut, estimatedAmount, isLoading }),
    );
    expect(result.current.isInsufficientBalance).toBe(isTooMuch);
  },
);

test('the processing mark goes once the bank shows what was submitted', () => {
  // This item is in ClosedProcessing with 2 lots, so it has already gone past Applied.
  const item = makeAppliedItem(1);
  const { id } = item.ipo;
  expect(showsExpected(item, { ipoId: id, expectedStatus: InvestmentIpoStatus.Applied })).toBe(true);
  expect(showsExpected(item, { ipoId: id, expectedAppliedLots: 2 })).toBe(true);
  // A different number of lots means that the submitted change is not shown yet, even though the
  // item has an application.
  expect(showsExpected(item, { ipoId: id, expectedAppliedLots: 1 })).toBe(false);
  expect(
    showsExpected(makeAvailableItem(1), { ipoId: 'ipo-avail-1', expectedStatus: InvestmentIpoStatus.Applied }),
  ).toBe(false);
});

test('the sample offerings have every status', () => {
  // Object.values follows the order in which the enum declares its statuses, so the counts below
  // do too.
  const counts = Object.values(InvestmentIpoStatus).map(
    (status) => MOCK_IPO_ITEMS.filter((item) => item.status === status).length,
  );
  // 45 plain available items and one with a longer id make 46, 60 applied ones split by n % 3 into
  // 20 each, and 25 are completed.
  expect(counts).toEqual([46, 20, 20, 20, 25]);
  // Index 45 comes right after the 45 plain available items.
  expect(MOCK_IPO_ITEMS[45]?.ipo.id).toBe('2026HKEX000000000500');
});
