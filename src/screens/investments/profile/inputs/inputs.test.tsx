/*
 * Checks when the profile inputs let the customer go on, and what they show without a limit. The
 * views are rendered through InvestmentProfileQuestionInputView, so its choice of view for a
 * question is exercised too. The state of the "Next" button stands for whether an answer counts.
 */
import { act, screen } from '@testing-library/react-native';
import { AcknowledgementContentfulSectionIdType } from '#/components/legalDocument/sectionIds';
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { renderWithApp } from '#testing/renderWithApp';
import { setMaxLossEducationAcknowledged } from '../../state/investmentsSlice';
import { InvestmentProfileQuestionInputView } from './InvestmentProfileQuestionInputView';

const common = { onValueChange() {}, ctaButtonProps: { label: 'Next', onPress() {} } };
const isNextDisabled = () => screen.getByRole('button', { name: 'Next' }).props.accessibilityState?.disabled;

test('0 is an answer, and an empty field is none', async () => {
  // Both 0 and 100 lie below the income of 20,000, so these cases also show that the warning about
  // a low amount does not block the button.
  for (const [value, isDisabled] of [
    [undefined, true],
    [0, false],
    [100, false],
  ] as const) {
    await renderWithApp(
      <InvestmentProfileQuestionInputView
        question={Q.TotalNetWorth}
        value={value}
        monthlyIncome={20_000}
        {...common}
      />,
    );
    // The value is compared with itself so that a failure names the case.
    expect([value, isNextDisabled()]).toEqual([value, isDisabled]);
    await screen.unmount();
  }

  const { store } = await renderWithApp(
    <InvestmentProfileQuestionInputView
      question={Q.MaximumLossPerYear}
      value={0}
      acknowledgementContentfulSectionIdType={AcknowledgementContentfulSectionIdType.cryptoAndFund}
      {...common}
    />,
  );
  // The answer 0 is there from the start, so the missing tick alone disables the button.
  expect(isNextDisabled()).toBe(true);
  // Wrapped in act so that the view has rendered with the new state before the next check.
  await act(async () => void store.dispatch(setMaxLossEducationAcknowledged(true)));
  expect(isNextDisabled()).toBe(false);
});

test('a limit that could not be read is a dash, not an endless wait', async () => {
  await renderWithApp(
    <InvestmentProfileQuestionInputView
      question={Q.InvestmentPercentageInDigitalAssets}
      value={20}
      exposureLimit={{ isInputTooHigh: false, isLoading: false }}
      {...common}
    />,
  );
  expect(screen.getByText('–')).toBeOnTheScreen();
});
