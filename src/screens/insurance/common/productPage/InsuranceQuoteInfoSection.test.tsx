/*
 * Checks what InsuranceQuoteInfoSection announces to a screen reader as its price changes, by
 * collecting the announcements in a list.
 */
import { AccessibilityInfo } from 'react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { InsuranceQuoteInfoSection } from './InsuranceQuoteInfoSection';

test('whoever listens hears the price that comes after each change, and not the one that stood there', async () => {
  const said: string[] = [];
  jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation((text) => said.push(text));
  const draw = (quoteAmount: number, loading = false) => (
    <InsuranceQuoteInfoSection
      iconName="home"
      quote="Premium"
      paymentFrequency="a year"
      quoteAmount={quoteAmount}
      loading={loading}
    />
  );

  const { rerender } = await renderWithApp(draw(480));
  // The price present at mounting is not announced.
  expect(said).toEqual([]);
  // The old amount is still passed while loading, as during a new quote; it must not be announced
  // again.
  await rerender(draw(480, true));
  await rerender(draw(620));
  expect(said).toEqual(['620.00\u00a0HKD']);
});
