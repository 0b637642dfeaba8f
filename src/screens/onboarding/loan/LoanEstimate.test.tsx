/*
 * Checks that `LoanEstimate` announces the monthly repayment to screen reader users when the
 * figures arrive.
 */
import { AccessibilityInfo } from 'react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { LoanEstimate } from './LoanEstimate';

test('whoever listens hears what a month costs as soon as the estimate is there', async () => {
  const said: string[] = [];
  jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation((text) => said.push(text));
  const estimate = {
    __typename: 'CashLoanOnboardingEstimate' as const,
    monthlyRepaymentAmount: 889.33,
    interestRate: 0.0028,
    apr: 0.0651,
    totalRepaymentAmount: 21344,
  };

  // Starts without an estimate, because the change from loading to loaded is what is tested. The
  // exact list also rules out an announcement while loading, or a second one.
  const { rerender } = await renderWithApp(<LoanEstimate estimate={undefined} />);
  await rerender(<LoanEstimate estimate={estimate} />);
  expect(said).toEqual(['Monthly repayment 889.33\u00a0HKD']);
});
