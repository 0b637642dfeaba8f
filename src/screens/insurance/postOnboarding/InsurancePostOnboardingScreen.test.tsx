/*
 * Renders the post-onboarding offer with its purchase parts replaced, and checks the opt-in switch
 * and the refusal.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Tagger } from '#/core/analytics/Tagger';
import { PostOnboardingContext } from '#/domain/onboarding/success/PostOnboardingContext';
import { renderWithApp } from '#testing/renderWithApp';
import { InsurancePostOnboardingScreen } from './InsurancePostOnboardingScreen';

jest.mock('../accident/application/AccidentInsuranceDrawers', () => ({ AccidentInsuranceDrawers: () => null }));
jest.mock('../common/purchase/PurchaseFrame', () => ({
  PurchaseFrame: (props: { children: unknown }) => props.children,
}));
// With a price in place, the switch is the only thing left that can disable the main button.
jest.mock('../accident/application/useAccidentApplication', () => ({
  useAccidentApplication: () => ({ isPriced: true, purchase: {} }),
}));
jest.mock('../accident/quotes/usePersonalAccidentInsuranceQuoteQuery', () => ({
  usePersonalAccidentInsuranceQuoteQuery: () => ({ data: { quote: 20 } }),
}));

test('the switch holds the offer back, and a double tap on the refusal moves on once', async () => {
  // Tracked events and the move to the next step share one list, so their order is checked too.
  const steps: string[] = [];
  jest.spyOn(Tagger, 'track').mockImplementation(({ eventName }) => void steps.push(eventName));
  await renderWithApp(
    <PostOnboardingContext value={{ postOnboardingStep: 2, onNextPostOnboardingStep: () => void steps.push('next') }}>
      <InsurancePostOnboardingScreen />
    </PostOnboardingContext>,
  );

  // The first press turns the switch off, as the offer starts opted in.
  await fireEvent.press(screen.getByText('Add this cover'));
  expect(screen.getByRole('button', { name: 'Get covered' })).toBeDisabled();
  await fireEvent.press(screen.getByText('No, thanks'));
  await fireEvent.press(screen.getByText('No, thanks'));
  // next comes before give_up_offer_pacc because the screen moves on before it tracks. The second
  // tap adds nothing.
  expect(steps).toEqual(['disable_opt_in_toggle_pacc', 'next', 'give_up_offer_pacc']);
});
